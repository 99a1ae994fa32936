public partial class UICreatureScrollerView : IWidget
{
    /// <summary>
    /// Four texts for the four orders that GetSortingScore accepts. The choice arrives as a number
    /// that is cast to CreatureSortingType.
    /// </summary>
    static readonly string[] orders = [LocalizeKey.Localize_Filter_3, LocalizeKey.Localize_Filter_2, LocalizeKey.Localize_Filter_4, LocalizeKey.Localize_Filter_8];

    /// <summary>
    /// Only defaults: an owner can set other values before it calls Layout, as the creature popup
    /// does with three columns.
    /// </summary>
    public UICreatureScrollerView()
    {
        rowCellCount = 4;
        cellViewSize = 134;
    }

    /// <summary>A row for so many creatures.</summary>
    protected virtual ListCell Row() => Look.Row(() => new UICreatureScrollFrame { Columns = rowCellCount });

    public virtual SceneObject Layout()
    {
        // GetCellView takes its rows from this template and casts them, so whoever overrides Row
        // must override GetCellView to match.
        cellView = Row();
        return new(GetType().Name, Place.Fill)
        {
            Look.List(Place.Fill.Inset(0, HeadHeight, 0, 0), this, spacing: 6),
            new SceneObject("Filter", Place.Fill.Inset(0, HeadHeight, 0, 0)) { Look.Element(Place.Fill, out m_Filter) },
            Head(out textCreatureCount, orders),
        };
    }

    protected SceneObject OrderChoice(Place place) => OrderChoice(place, orders);
}
