/// <summary>The clips that states play.</summary>
public static class CreatureAnimations
{
    /// <summary>
    /// Unit.SetForceIdle spells this name out itself, so a rename has to touch both.
    /// </summary>
    public const string Idle = "Idle";
    public const string Walk = "Walk";
    public const string Stun = "Stun";
    public const string Appearance = "Appearance";
}

public static class TamerAnimations
{
    public const string Idle = "Idle";
}
