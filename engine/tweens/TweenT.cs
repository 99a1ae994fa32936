namespace Engine;

/// <summary>Moves one value from where it is, or from a given start, to an end.</summary>
public sealed class Tween<T> : Tween
{
    readonly Func<T>? read;
    readonly Action<T> apply;
    readonly Func<T, T, float, T> between;
    T from;
    T to;
    bool knowsStart;

    internal Tween(T from, T to, float seconds, Action<T> apply, Func<T, T, float, T> between)
    {
        (this.from, this.to, this.apply, this.between) = (from, to, apply, between);
        Seconds = seconds;
        knowsStart = true;
    }

    internal Tween(EngineObject target, Func<T> read, Action<T> apply, T to, float seconds, Func<T, T, float, T> between)
        : this(default!, to, seconds, apply, between)
    {
        this.read = read;
        Target = target;
        knowsStart = false;
    }

    /// <summary>Starts there instead of where the target is.</summary>
    public Tween<T> From(T value)
    {
        from = value;
        knowsStart = true;
        return this;
    }

    /// <summary>Plays again with another start and end.</summary>
    public void Restart(T from, T to)
    {
        From(from);
        this.to = to;
        Restart();
    }

    private protected override void Begin()
    {
        if (!knowsStart) From(read!());
    }

    private protected override void Show(float progress, bool quietly) => apply(between(from, to, progress));
}
