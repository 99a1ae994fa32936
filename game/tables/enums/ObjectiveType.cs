/// <summary>The kinds of objects on the field.</summary>
public enum ObjectiveType
{
    /// <summary>Where the player begins.</summary>
    Start = 0,
    Npc = 1,
    /// <summary>A wild creature. Others follow when it is gone.</summary>
    Wild = 2,
    /// <summary>Takes keys and leads to the next field.</summary>
    Platform = 3,
    /// <summary>A wild creature that can be captured only once.</summary>
    WildForce = 4,
}
