namespace Engine;

/// <summary>Beside a path agent: it makes room for others with this component, and they for it.</summary>
public sealed class Avoidance : Component
{
    const float Patience = 0.4f, SqueezeSeconds = 0.8f;

    Vector2 heldAt;
    float heldFor;

    /// <summary>It is avoided, but doesn't yield.</summary>
    public bool IsLocked { get; set; }

    /// <summary>Only so many of the nearest count.</summary>
    public int MaxNeighbours { get; set; } = 10;

    /// <summary>How many seconds ahead a clash is seen.</summary>
    public float Horizon { get; set; } = 1;

    internal int Index;
    /// <summary>On which side it is going round somebody: 1 for left, -1 for right, 0 for none.</summary>
    internal int Side;

    internal PathAgent? Agent;

    /// <summary>Goes straight through the others, since they have held it up for too long.</summary>
    internal bool Squeezes => heldFor > Patience;

    protected internal override void WhenEnabled()
    {
        heldFor = 0;
        Get<PathAgent>()?.Join(this);
        Paths.Crowd.Add(this);
    }

    protected internal override void WhenDisabled() => Paths.Crowd.Remove(this);

    /// <summary>Hears in each step where it is and how fast it would like to go.</summary>
    internal void Notice(Vector2 position, float speed, float seconds)
    {
        heldFor += seconds;
        var gotOn = Vector2.Distance(position, heldAt) > speed * Patience * 0.5f;
        if (speed > 0 && (Squeezes ? heldFor < Patience + SqueezeSeconds : !gotOn)) return;
        (heldAt, heldFor) = (position, 0);
    }
}
