namespace Engine;

/// <summary>Tweens, calls and pauses in their order: <c>Tween.Sequence().Then(grow).With(fadeIn).Wait(1).Then(fadeOut)</c>.</summary>
/// <remarks>Its parts run on its clock. It keeps them, so it can be restarted as a whole.</remarks>
public sealed class TweenSequence : Tween
{
    struct Part
    {
        public float Start;
        public Tween? Tween;
        public Action? Call;
        public bool IsOver;
    }

    readonly List<Part> parts = [];
    float latestStart;

    internal TweenSequence() => Shape = Ease.Linear;

    /// <summary>After everything before it.</summary>
    public TweenSequence Then(Tween tween)
    {
        latestStart = Seconds;
        return With(tween);
    }

    public TweenSequence Then(Action call)
    {
        latestStart = Seconds;
        parts.Add(new Part { Start = latestStart, Call = call });
        return this;
    }

    /// <summary>Together with the latest one that came after the others.</summary>
    public TweenSequence With(Tween tween)
    {
        parts.Add(new Part { Start = latestStart, Tween = tween });
        Seconds = Math.Max(Seconds, latestStart + tween.JoinSequence());
        return this;
    }

    public TweenSequence Wait(float seconds)
    {
        latestStart = Seconds += seconds;
        return this;
    }

    private protected override void Show(float progress, bool quietly)
    {
        var now = progress < 1 ? progress * Seconds : float.PositiveInfinity;
        for (var i = 0; i < parts.Count; i++)
        {
            var part = parts[i];
            if (part.IsOver || part.Start > now) continue;
            if (part.Tween is { } tween) tween.MoveInSequence(now - part.Start, quietly);
            else if (!quietly) Call(part.Call);
            part.IsOver = part.Tween is not { KeepsWaiting: true };
            parts[i] = part;
        }
    }

    private protected override void BeginAgain(bool quietly)
    {
        Show(1, quietly);
        ShowStart();
    }

    /// <summary>Backwards, so that what several parts change ends up as the first of them found it.</summary>
    private protected override void ShowStart()
    {
        for (var i = parts.Count - 1; i >= 0; i--)
        {
            parts[i].Tween?.Rewind(inSequence: true);
            parts[i] = parts[i] with { IsOver = false };
        }
    }
}
