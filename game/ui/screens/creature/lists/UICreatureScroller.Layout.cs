public abstract partial class UICreatureScroller<T>
{
    protected const float HeadHeight = 62;

    /// <summary>Above the list, with how many there are. Lay it out last: the list of orders opens over everything else.</summary>
    /// <param name="orders">The texts of the orders; null for one that this list has no use for.</param>
    protected SceneObject Head(out UIText count, params string[] orders) => new("Head", Place.TopStrip(HeadHeight - 8))
    {
        Look.Number(Place.Left(120, 40).Offset(6, 0), align: Align.Left).As(out count),
        OrderChoice(Place.TopRight(170, 52).Offset(-136, 0), orders),
        FilterButton(Place.TopRight(126, 54)).Named("Filter"),
    };

    protected SceneObject OrderChoice(Place place, string[] orders) => Look.Dropdown(place, EventName.CreatureFilter.OnClickSorting, out dropdown, orders);

    protected SceneObject FilterButton(Place place)
    {
        var button = Look.QuietButton(place, LocalizeKey.Localize_RunestoneFilter_1, OnBtnFilter);
        button.Add(new SceneObject("Open", Place.Fill) { new Image { Sprite = Look.Art("ButtonMain"), TakesPointer = false }, Look.Number(Place.Fill.Inset(18, 4, 18, 11), LocalizeKey.Localize_RunestoneFilter_1) }.ShownBy(out togglerFilter));
        button.Add(Look.CountBadge().ShownBy(out m_Filter.togglerCount).As(out m_Filter.textFilterCount));
        // Forgets what is chosen, while the panel is closed.
        button.Add(Look.Close(Place.TopRight(36, 36).Offset(6, -28), m_Filter.OnBtnExit).Named("ForgetFilter").ShownBy(out m_Filter.togglerExit));
        return button;
    }
}
