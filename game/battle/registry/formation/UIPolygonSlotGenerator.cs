/// <summary>Places copies of a template around the middle of a screen element, clockwise from the bottom, with a flat lower edge.</summary>
public class UIPolygonSlotGenerator : Component
{
    /// <summary>Part of a template; without it nothing is generated.</summary>
    public SceneObject slotTemplate;
    public int vertices = 6;
    public float radius = 100;

    /// <summary>All former children go.</summary>
    public void GenerateSlots()
    {
        if (slotTemplate == null) return;
        for (var i = SceneObject.Children.Count - 1; i >= 0; i--) Remove(SceneObject.Children[i]);
        var start = vertices % 2 == 0 ? -90 : 180f / vertices - 90;
        for (var i = 0; i < vertices; i++)
        {
            var slot = World.Copy(slotTemplate, Transform);
            var (sin, cos) = MathF.SinCos(float.DegreesToRadians(start - i * 360f / vertices));
            slot.RectTransform.AnchoredPosition = new Vector2(cos, sin) * radius;
            slot.SiblingIndex = i;
        }
    }

    void Remove(SceneObject child)
    {
        if (SceneObject.Lives) World.Destroy(child);
        else World.DestroyNow(child);
    }
}
