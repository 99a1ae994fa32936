public static class ScrollRectLayoutExtensions
{
    /// <summary>What arranges the elements, or null.</summary>
    public static LayoutGroup GetLayoutGroup(this RectTransform content) => content.SceneObject.Get<LayoutGroup>();
}
