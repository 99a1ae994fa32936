/// <summary>Asks beside a stat how much it matters. A press elsewhere closes it.</summary>
public partial class UIFilterPriorityOptionBox : Component
{
    public RectTransform smallPopup;

    /// <summary>The box never leaves it. Both have their pivots in the middle and at the top.</summary>
    public RectTransform largePopup;

    /// <summary>One for each priority.</summary>
    public ActiveToggler[] toggler;

    RectTransform m_TargetRect;
    UIFilterStatToggler m_UIFilterStat;

    public void OnActive(RectTransform target, UIFilterStatToggler filter)
    {
        SceneObject.Active = true;
        (m_TargetRect, m_UIFilterStat) = (target, filter);
        PositionSmallPopup();
        for (var i = 0; i < toggler.Length; i++) toggler[i].SetToggle(i == filter.Priority);
    }

    public void OnBtnPriority(int priority)
    {
        m_UIFilterStat.SetPriority(priority);
        SceneObject.Active = false;
    }

    /// <summary>What is chosen now stands at the height of the stat.</summary>
    void PositionSmallPopup()
    {
        var space = smallPopup.Parent;
        var (stat, top) = (space.WorldToLocal(m_TargetRect.Position).Y, space.WorldToLocal(largePopup.Position).Y);
        var height = smallPopup.Height;
        var row = height / toggler.Length;
        var y = stat + height / 2 - row * (m_UIFilterStat.Priority + 0.5f);
        y = MathF.Max(height / 2 + top - largePopup.Height, MathF.Min(y, top - height / 2));
        smallPopup.LocalPosition = smallPopup.LocalPosition with { Y = y };
    }

    protected override void EachFrame()
    {
        if (!UIUtility.IsPressedBeside(smallPopup)) return;
        if (m_UIFilterStat != null) m_UIFilterStat.DisableToggle();
        SceneObject.Active = false;
    }

    protected override void WhenDisabled()
    {
        m_UIFilterStat = null;
        SceneObject.Active = false;
    }
}
