namespace qo;

public partial class KUIAnimation
{
    /// <summary>The running disappearance began here.</summary>
    bool disappearRoot;

    public void Disappear()
    {
        disappearRoot = true;
        DisappearInternal(false);
    }

    /// <summary>Called by the clip.</summary>
    public void OnCloseAniEvent()
    {
        Log.L("[{0}] close animation played", SceneObject.Name);
        OnSelfDisappearPlayed();
    }

    /// <summary>Sets the times of this part and all below it. Answers when it begins or, if asked for, is done.</summary>
    float DisappearInternal(bool afterFinish)
    {
        var latest = 0f;
        foreach (var child in children) latest = MathF.Max(latest, child.DisappearInternal(disappearAfterChildren));
        var start = disappearAniDelay + latest;
        DisappearAsyncInternal(start).Forget();
        return afterFinish ? start + disappearAniLength : start;
    }

    async Task DisappearAsyncInternal(float delay)
    {
        await Wait(delay);
        if (this != null) animator?.Fire("Closed");
    }

    void OnSelfDisappearPlayed()
    {
        if (!disappearRoot) return;
        OnDisappearAniPlayed?.Invoke();
        disappearRoot = false;
    }
}
