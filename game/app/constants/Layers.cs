/// <summary>The layers of objects, by which touches and queries select them.</summary>
public static class Layers
{
    /// <summary>
    /// Has reads its arguments as sets of bits, and this is the empty one: Has(x, Nothing) is true
    /// for every x.
    /// </summary>
    public const int Nothing = 0;
    /// <summary>
    /// The first call into LayerNames runs its static constructor, which names the layers before
    /// Find looks one up, so no call to Set has to come first here. The texts have to match those
    /// given there, including the space in "Ignore Raycast".
    /// </summary>
    public static readonly int Default = LayerNames.OfObjects("Default");
    public static readonly int TransparentFX = LayerNames.OfObjects("TransparentFX");
    public static readonly int IgnoreRaycast = LayerNames.OfObjects("Ignore Raycast");
    public static readonly int Water = LayerNames.OfObjects("Water");
    public static readonly int UI = LayerNames.OfObjects("UI");
    public static readonly int Entity = LayerNames.OfObjects("Entity");
    public static readonly int Wall = LayerNames.OfObjects("Wall");

    /// <summary>Whether the first has all bits of the second.</summary>
    public static bool Has(int layer1, int layer2) => (layer1 & layer2) == layer2;
}

/// <summary>
/// Turns each layer number into a set with one bit, so that sets can be joined with | and tested
/// with Layers.Has: number 5 gives 1 &lt;&lt; 5, which is 32. A number from Layers is not such a
/// set and must not be passed where a mask is wanted. An int has 32 bits, so the numbers have to
/// lie between 0 and 31.
/// </summary>
public static class LayerMasks
{
    public static readonly int Default = 1 << Layers.Default;
    public static readonly int TransparentFX = 1 << Layers.TransparentFX;
    public static readonly int IgnoreRaycast = 1 << Layers.IgnoreRaycast;
    public static readonly int Water = 1 << Layers.Water;
    public static readonly int UI = 1 << Layers.UI;
    public static readonly int Entity = 1 << Layers.Entity;
    public static readonly int Wall = 1 << Layers.Wall;
}

/// <summary>The layers of the picture from back to front.</summary>
public static class SortingLayers
{
    public static readonly int Default = LayerNames.OfPicture("Default");
    public static readonly int Ground = LayerNames.OfPicture("Ground");
    public static readonly int UpperGround = LayerNames.OfPicture("UpperGround");
    public static readonly int Object = LayerNames.OfPicture("Object");
    public static readonly int Effect = LayerNames.OfPicture("Effect");
    public static readonly int FloatingObject = LayerNames.OfPicture("FloatingObject");
    public static readonly int SkillActivationSequence = LayerNames.OfPicture("SkillActivationSequence");
    public static readonly int UI = LayerNames.OfPicture("UI");
}

/// <summary>The kinds of ground on which units find their way.</summary>
public static class AreaLayers
{
    /// <summary>
    /// These numbers come from PathAreas, not from ObjectLayers, so they must not be mixed with
    /// those in Layers.
    /// </summary>
    public static readonly int Walkable = LayerNames.OfGround("Walkable");
    public static readonly int NotWalkable = LayerNames.OfGround("Not Walkable");
    public static readonly int Jump = LayerNames.OfGround("Jump");
    public static readonly int Player = LayerNames.OfGround("Player");
}

public static class AreaMasks
{
    public const int Nothing = 0;
    /// <summary>
    /// In two's complement -1 has all 32 bits set, so it includes areas without a constant here.
    /// One area is taken out with Everything &amp; ~Jump.
    /// </summary>
    public const int Everything = -1;
    public static readonly int Walkable = 1 << AreaLayers.Walkable;
    public static readonly int NotWalkable = 1 << AreaLayers.NotWalkable;
    public static readonly int Jump = 1 << AreaLayers.Jump;
    public static readonly int Player = 1 << AreaLayers.Player;
}
