/// <summary>Explains the widget that it stands beside.</summary>
public partial class UIPopover : UIPopoverBase, IPointerClick
{
    /// <summary>Leaves the sign that it explains to be seen.</summary>
    const float Aside = 58;

    public Image imagePanel;
    public Label textContent;
    public float maxWidth = 400;

    /// <summary>Grows away from the edge that it is near to.</summary>
    public void Show(string text, Vector3 worldPosition)
    {
        mRectTransform.Position = worldPosition;
        textContent.Text = text;
        var width = MathF.Min(maxWidth, textContent.PreferredWidth);
        mRectTransform.Size = new Vector2(width, textContent.PreferredHeight(width));

        var at = mRectTransform.AnchoredPosition;
        var half = Canvas.RootOf(SceneObject).Size / 2;
        var isBelow = at.Y + Aside > half.Y - mRectTransform.Height;
        mRectTransform.Pivot = new Vector2(at.X > half.X - width ? 1 : 0, isBelow ? 1 : 0);
        mRectTransform.AnchoredPosition = at with { Y = at.Y + (isBelow ? -Aside : Aside) };
        OnEnterAnimation();
    }

    public override void OnExit() => SceneObject.Active = false;

    public void OnPointerClick(PointerEvent eventData)
    {
        if (textContent.LinkAt(eventData.World) is { } link) HandleLinkClick(link);
    }

    /// <summary>No text has links that lead anywhere yet.</summary>
    public void HandleLinkClick(string linkID) { }
}
