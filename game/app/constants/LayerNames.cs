/// <summary>Names the engine's layers for this game, once, when the first of them is asked for.</summary>
static class LayerNames
{
    static LayerNames()
    {
        ObjectLayers.Set("Default", "TransparentFX", "Ignore Raycast", "Water", "UI", "Entity", "Wall");
        SortingLayerNames.Set("Default", "Ground", "UpperGround", "Object", "Effect", "FloatingObject", "SkillActivationSequence", "UI", "UI_0");
        PathAreas.Set("Walkable", "Not Walkable", "Jump", "Player");
    }

    /// <summary>For the start, before anything is built that names a layer by text.</summary>
    public static void Set() { }

    public static int OfObjects(string name) => ObjectLayers.Find(name);
    public static int OfPicture(string name) => SortingLayerNames.Find(name);
    public static int OfGround(string name) => PathAreas.Find(name);
}
