namespace Vantor.UI;

/// <summary>Tabs that share the width of their bar. The selected one gets the most of it, and may have a highlight that follows it.</summary>
public class UISelectorGroupMenuTab : UISelectorGroup
{
    const float SecondsToMove = 0.3f;

    /// <summary>How much of an equal share each of the others keeps.</summary>
    public float minAnchorXRate = 1;
    [MayBeMissing] public RectTransform rtForgroundImage;

    /// <summary>Where the next tab begins, as a part of the bar.</summary>
    float lastAnchorX;

    public override void OnSelect(IUISelector selected) => OnSelect(selected, isAnimation: true);

    public virtual void OnSelectForce(IUISelector selected) => OnSelect(selected, isAnimation: false);

    public virtual void OnSelect(IUISelector selected, bool isAnimation)
    {
        selector = selected;
        lastAnchorX = 0;
        foreach (var member in selectorList)
        {
            OnResize(member, isAnimation);
            if (member is IUISelectorRectTransform tab) tab.OnSelectChange(member == selected, isAnimation);
            else member.OnSelectChange(member == selected);
        }
        onSelect?.Invoke(selected);
    }

    public virtual void OnResize(IUISelector member, bool isAnimation)
    {
        if (member is not IUISelectorRectTransform tab) return;
        var width = minAnchorXRate / Count;
        if (member == selector) width = 1 - width * (Count - 1);
        var (min, max) = (new Vector2(lastAnchorX, 0), new Vector2(lastAnchorX + width, 1));
        if (member == selector && rtForgroundImage != null)
        {
            rtForgroundImage.Place = rtForgroundImage.Place with { Position = Vector2.Zero, ExtraSize = Vector2.Zero };
            Move(rtForgroundImage, min, max, isAnimation);
        }
        Move(tab.rectTransform, min, max, isAnimation);
        lastAnchorX = max.X;
    }

    static void Move(RectTransform rect, Vector2 min, Vector2 max, bool isAnimation)
    {
        rect.KillTweens();
        if (isAnimation) rect.AnchorsTo(min, max, SecondsToMove).Unscaled();
        else rect.Place = rect.Place with { AnchorMin = min, AnchorMax = max };
    }
}
