namespace Engine;

/// <summary>The children that a widget moves or shows are found by their names.</summary>
static class Parts
{
    public static RectTransform? Find(SceneObject of, string name)
    {
        foreach (var child in of.ChildList)
        {
            if (child.Name == name) return child.RectTransform;
            if (Find(child, name) is { } deeper) return deeper;
        }
        return null;
    }
}
