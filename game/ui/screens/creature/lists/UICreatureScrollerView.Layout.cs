using KOL.Vantor.Table;

public partial class UICreatureScrollerView : IWidget
{
    protected const float HeadHeight = 62;

    public UICreatureScrollerView()
    {
        rowCellCount = 4;
        cellViewSize = 134;
    }

    /// <summary>A row for so many creatures.</summary>
    protected virtual ListCell Row() => Look.Row(() => new UICreatureScrollFrame { Columns = rowCellCount });

    public virtual SceneObject Layout()
    {
        cellView = Row();
        return new(GetType().Name, Place.Fill)
        {
            Look.List(Place.Fill.Inset(0, HeadHeight, 0, 0), this, spacing: 6),
            new SceneObject("Filter", Place.Fill.Inset(0, HeadHeight, 0, 0)) { Look.Element(Place.Fill, out m_Filter) },
            Head(),
        };
    }

    /// <summary>In front: the list of orders opens over everything else.</summary>
    SceneObject Head() => new("Head", Place.TopStrip(HeadHeight - 8))
    {
        Look.Number(Place.Left(120, 40).Offset(6, 0), align: Align.Left).As(out textCreatureCount),
        OrderChoice(Place.TopRight(170, 52).Offset(-136, 0)),
        FilterButton(Place.TopRight(126, 54)).Named("Filter"),
    };

    protected SceneObject OrderChoice(Place place) => Look.Dropdown(place, EventName.CreatureFilter.OnClickSorting, out dropdown,
        LocalizeKey.Localize_Filter_3, LocalizeKey.Localize_Filter_2, LocalizeKey.Localize_Filter_4, LocalizeKey.Localize_Filter_8);

    protected SceneObject FilterButton(Place place)
    {
        var button = Look.QuietButton(place, LocalizeKey.Localize_RunestoneFilter_1, OnBtnFilter);
        button.Add(new SceneObject("Open", Place.Fill) { new Image { Sprite = Look.Art("ButtonMain"), TakesPointer = false }, Look.Number(Place.Fill.Inset(18, 4, 18, 11), LocalizeKey.Localize_RunestoneFilter_1) }.ShownBy(out togglerFilter));
        button.Add(Look.CountBadge().ShownBy(out m_Filter.togglerCount).As(out m_Filter.textFilterCount));
        return button;
    }
}
