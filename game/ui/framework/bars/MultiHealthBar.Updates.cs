// One change after the other, layer by layer. Steps that take no time are done at once.
public partial class MultiHealthBar
{
    const float PauseAfterBreak = 0.05f;

    Routine running;
    /// <summary>
    /// The first turns away further changes; the second keeps a second zero from starting the end
    /// anew.
    /// </summary>
    bool isProcessing, isZeroAnimating;

    /// <summary>While one change is shown others are ignored, except for the end of all health.</summary>
    public void UpdateHealth(float healthRatio, bool instant)
    {
        var isZero = IsNear(healthRatio, 0);
        if (!isInitialized || (isProcessing && !isZero) || IsNear(healthRatio, currentHealthRatio) || (isZero && isZeroAnimating)) return;
        // Only a change to zero gets here while another runs. The stopped routine never clears its
        // flags, so Change sets both again at its start.
        StopRoutine(running);
        running = StartRoutine(Change(Math.Clamp(healthRatio, 0, 1), instant));
    }

    IEnumerator<Wait> Change(float ratio, bool instant)
    {
        isProcessing = true;
        isZeroAnimating = IsNear(ratio, 0);
        // The steps are passed on within this one routine, so stopping it stops them all.
        foreach (var wait in isZeroAnimating ? DestroyAll(instant) : MoveTo(ratio, instant)) yield return wait;
        isProcessing = isZeroAnimating = false;
    }

    IEnumerable<Wait> MoveTo(float ratio, bool instant)
    {
        // Has to be compared before the next line overwrites the old ratio. From then on
        // GetCurrentValue gives the goal, even while the bar still moves.
        var recovers = ratio > currentHealthRatio;
        currentHealthRatio = ratio;
        var layer = LayerOf(ratio);
        while (currentLayerIndex != layer)
            foreach (var wait in recovers ? Recover(instant) : Break(instant)) yield return wait;

        // With four layers, 0.6 lies in layer 2, which begins at 0.5, so 0.1 of 0.25 fills it to
        // 0.4. A ratio of 0.5 fills layer 1 completely.
        var rest = IsNear(ratio, 1) ? 1 : Math.Clamp((ratio - ratioPerLayer * layer) / ratioPerLayer, 0, 1);
        var refills = recovers && IsNear(rest, 1);
        if (refills)
        {
            // A recovery that ends on a full layer starts from an empty bar, so that the filling
            // is seen.
            ShowLayer();
            healthBar.SetValueInstant(0);
        }
        foreach (var wait in Fill(rest, refills ? recoveryDuration : currentLayerIndex != 0 ? duration : lastDuration, instant)) yield return wait;
        if (refills) TellRecovery();
    }

    IEnumerable<Wait> DestroyAll(bool instant)
    {
        // The lowest layer is emptied without Break, which would fill the bar again.
        while (currentLayerIndex >= 1)
            foreach (var wait in Break(instant)) yield return wait;
        foreach (var wait in Fill(0, lastDuration, instant)) yield return wait;
        // Set only now, because GetBrokenLayersCount counts all layers as broken at zero. Breaking
        // four full layers thus tells 1, 2 and 3 broken, and then 4.
        currentHealthRatio = 0;
        OnLayerBroken?.Invoke(totalLayers, 0);
        OnRemainingLayersChanged?.Invoke(0);
    }

    IEnumerable<Wait> Break(bool instant)
    {
        foreach (var wait in Fill(0, duration, instant)) yield return wait;
        // The index moves before the events, so their counts include the layer that just broke.
        currentLayerIndex = Math.Max(0, currentLayerIndex - 1);
        ShowLayer();
        healthBar.SetValueInstant(1);
        OnLayerBroken?.Invoke(brokenLayersCount, GetRemainingLayersCount());
        OnRemainingLayersChanged?.Invoke(GetRemainingLayersCount());
        if (!instant) yield return Wait.Seconds(PauseAfterBreak);
    }

    IEnumerable<Wait> Recover(bool instant)
    {
        currentLayerIndex = Math.Min(currentLayerIndex + 1, totalLayers - 1);
        ShowLayer();
        healthBar.SetValueInstant(0);
        foreach (var wait in Fill(1, duration, instant)) yield return wait;
        TellRecovery();
    }

    IEnumerable<Wait> Fill(float value, float seconds, bool instant)
    {
        // The slider only looks at whether the time is 0; otherwise its tweens take their own 0.25
        // and 0.75 seconds. The seconds here set how long the routine waits, and the next
        // UpdateBar stops what still moves.
        healthBar.UpdateBar(value, instant ? 0 : seconds);
        if (!instant) yield return Wait.Seconds(seconds);
    }

    void TellRecovery()
    {
        OnLayerRecovery?.Invoke(GetRemainingLayersCount());
        OnRemainingLayersChanged?.Invoke(GetRemainingLayersCount());
    }

    /// <summary>A ratio on the border of two layers fills the lower one.</summary>
    int LayerOf(float ratio) => IsNear(ratio, 1) ? totalLayers - 1 : Math.Clamp((int)MathF.Ceiling(ratio / ratioPerLayer) - 1, 0, totalLayers - 1);
}
