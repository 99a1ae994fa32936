public static class UISnapExtension
{
    /// <summary>Moves the content so that the target comes to where the content began.</summary>
    public static void SnapTo(this ScrollView scrollRect, RectTransform contentPanel, RectTransform target)
    {
        CanvasLayout.Arrange();
        var view = scrollRect.Transform;
        contentPanel.AnchoredPosition = (view.WorldToLocal(contentPanel.Position) - view.WorldToLocal(target.Position)).XY();
    }
}
