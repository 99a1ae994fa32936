namespace Engine;

/// <summary>A change that is spread over time. It starts by itself; routines and async methods can wait for its end.</summary>
/// <remarks>
/// <c>panel.ScaleTo(1, 0.3f).Ease(Ease.OutBack).Unscaled().OnComplete(Open);</c>
/// It records where it starts when it first moves, and a restart begins there again, also long after its end: keep the tween
/// to play it often. One whose target has been destroyed ends without calling anybody. An error in it is logged and ends it.
/// </remarks>
public abstract partial class Tween : WaitObject
{
    internal const int Endless = int.MaxValue;

    enum Phase : byte { Running, Paused, InSequence, Over }

    Phase phase = Phase.Running;
    double elapsed;
    int way;
    bool begun;

    private protected Tween() => Tweens.Join(this);

    internal EngineObject? Target;
    internal float Seconds, DelaySeconds;
    internal int Times = 1;
    internal bool TurnsBack, IsUnscaled;
    internal Ease Shape = Ease.OutQuad;
    internal Curve? Curve;
    internal Action? Stepped, Completed, Killed;

    /// <summary>Whether the list of running tweens holds it.</summary>
    internal bool IsListed;

    public bool IsRunning => phase == Phase.Running;

    public override bool KeepsWaiting => phase != Phase.Over;

    public void Pause()
    {
        if (phase == Phase.Running) phase = Phase.Paused;
    }

    /// <summary>Goes on after a pause.</summary>
    public void Play()
    {
        if (phase != Phase.Paused) return;
        phase = Phase.Running;
        Tweens.Join(this);
    }

    /// <summary>Returns to the recorded start at once and plays from there, whether it ran, was paused or is over.</summary>
    public void Restart()
    {
        if (phase == Phase.InSequence) throw new InvalidOperationException($"{this} is part of a sequence: restart that.");
        Rewind();
        phase = Phase.Running;
        Tweens.Join(this);
    }

    /// <summary>Jumps to its end; an endless one to where its first way ends. Quietly: without calling anybody.</summary>
    public void Complete(bool quietly = false)
    {
        if (phase != Phase.Over) Finish(quietly);
    }

    /// <summary>Ends it where it is, or at its end when told to complete.</summary>
    public void Kill(bool complete = false)
    {
        if (phase == Phase.Over) return;
        if (complete) Finish(quietly: false);
        phase = Phase.Over;
        Call(Killed);
    }

    /// <summary>Records where it starts.</summary>
    private protected virtual void Begin() { }

    /// <param name="progress">Of one way, from 0 to 1 and, by the shape of some easings, a little beyond.</param>
    private protected abstract void Show(float progress, bool quietly);

    /// <summary>Another way begins where the first one did.</summary>
    private protected virtual void BeginAgain(bool quietly) { }

    private protected virtual void ShowStart() => Show(Eased(0), quietly: true);

    internal void Step()
    {
        if (phase != Phase.Running) return;
        if (Target is { Destroyed: true })
        {
            phase = Phase.Over;
            return;
        }
        var step = IsUnscaled ? Time.UnscaledStep : Time.Step;
        if (step > 0) MoveTo(elapsed + step, quietly: false);
    }

    /// <summary>Hands it to a sequence, which moves it from now on.</summary>
    internal float JoinSequence()
    {
        if (Times == Endless) throw new InvalidOperationException($"{this} is endless and can't be part of a sequence.");
        if (phase == Phase.InSequence) throw new InvalidOperationException($"{this} is part of a sequence already.");
        phase = Phase.InSequence;
        return DelaySeconds + Seconds * Ways;
    }

    /// <summary>Back to the start; a part of a sequence then waits for its turn.</summary>
    internal void Rewind(bool inSequence = false)
    {
        elapsed = way = 0;
        if (inSequence) phase = Phase.InSequence;
        if (begun && Target is not { Destroyed: true }) Guarded(ShowStart);
    }

    internal void MoveInSequence(double moment, bool quietly)
    {
        if (Target is { Destroyed: true }) phase = Phase.Over;
        else MoveTo(moment, quietly);
    }

    void MoveTo(double moment, bool quietly)
    {
        elapsed = moment;
        if (moment < DelaySeconds) return;
        var ways = Seconds > 0 ? (moment - DelaySeconds) / Seconds : double.PositiveInfinity;
        if (ways < Ways) Show((int)ways, (float)(ways % 1), quietly);
        else Finish(quietly);
    }

    int Ways => Times == Endless ? Endless : TurnsBack ? Times * 2 : Times;

    void Finish(bool quietly)
    {
        phase = Phase.Over;
        var last = Times == Endless ? 0 : Ways - 1;
        if (Show(last, 1, quietly) && !quietly) Call(Completed);
    }

    bool Show(int now, float t, bool quietly)
    {
        try
        {
            if (!begun) Begin();
            begun = true;
            if (now > way && !TurnsBack) BeginAgain(quietly);
            way = now;
            Show(Eased(TurnsBack && now % 2 == 1 ? 1 - t : t), quietly);
            if (!quietly) Stepped?.Invoke();
            return true;
        }
        catch (Exception error)
        {
            phase = Phase.Over;
            EngineLog.Exception(error, ToString());
            return false;
        }
    }

    float Eased(float t) => Curve?.At(t) ?? Shape.At(t);

    private protected void Call(Action? callback)
    {
        if (callback is not null) Guarded(callback);
    }

    void Guarded(Action action)
    {
        try
        {
            action();
        }
        catch (Exception error)
        {
            EngineLog.Exception(error, ToString());
        }
    }

    public override string ToString() => Target is null ? "a tween" : $"a tween of {Target}";
}
