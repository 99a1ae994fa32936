namespace Engine;

/// <summary>Beside a path agent: it makes room for others with this component, and they for it.</summary>
public sealed class Avoidance : Component
{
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

    protected internal override void WhenEnabled()
    {
        Get<PathAgent>()?.Join(this);
        Paths.Crowd.Add(this);
    }

    protected internal override void WhenDisabled() => Paths.Crowd.Remove(this);
}
