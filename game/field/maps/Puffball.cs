/// <summary>Gives way to whoever steps on it, and swings back.</summary>
class Puffball : Component
{
    /// <summary>Squared.</summary>
    const float Reach = 0.3f;
    /// <summary>
    /// A spring with little damping: a pull of 240 would need about 31 to come to rest without
    /// swinging (twice its root), so with 9 it bounces a few times.
    /// </summary>
    const float Pressed = 0.65f, Stiffness = 240, Damping = 9;

    float height = 1, speed;

    protected override void EachFrame()
    {
        var isPressed = FieldActorManager.Instance.LocalPlayer is { } tamer && tamer != null && Vector2.DistanceSquared(tamer.Position.XY(), Transform.Position.XY()) < Reach;
        // From rest, a step onto it pulls with (0.65 - 1) * 240 = -84. The new speed is used for
        // the height at once, which keeps the swing from building up.
        speed += (((isPressed ? Pressed : 1) - height) * Stiffness - speed * Damping) * Time.Step;
        height = Math.Clamp(height + speed * Time.Step, 0.5f, 1.4f);
        // Width makes up for height: at 0.65 it is 1.35 wide.
        Transform.LocalScale = new Vector3(2 - height, height, 1);
    }
}
