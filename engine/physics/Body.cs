namespace Engine;

/// <summary>Moves its object in the physics step. Where it has solid colliders, it slides along those of others.</summary>
public sealed class Body : Component
{
    Vector2 target;

    /// <summary>Waits for the next physics step to move.</summary>
    internal bool Moves;

    public Vector2 Position => Transform.Position.XY();

    /// <summary>In the next physics step; of several calls before it the last one counts.</summary>
    public void MoveTo(Vector2 position)
    {
        if (!float.IsFinite(position.X + position.Y)) throw new ArgumentException($"{this} can't move to {position}.");
        if (!IsRunning) return;
        target = position;
        if (Moves) return;
        Moves = true;
        Physics.Moving.Add(this);
    }

    protected internal override void WhenDisabled() => Moves = false;

    internal void Move(Sliding sliding)
    {
        Moves = false;
        var from = Position;
        var to = sliding.Slide(this, from, target);
        if (to != from) Transform.Position = to.WithZ(Transform.Position.Z);
    }
}
