namespace UI;

public partial class UIFormationCreatureCollectionView
{
    public UIFormationCreatureCollectionView()
    {
        rowCellCount = 7;
        cellViewSize = 116;
    }

    protected override ListCell Row() => Look.Row(() => new UIFormationCreatureFrame { Columns = rowCellCount });

    /// <summary>Wide and low: what arranges the list stands beside it, and the filter opens over everything.</summary>
    public override SceneObject Layout()
    {
        cellView = Row();
        return new(nameof(UIFormationCreatureCollectionView), Place.Fill)
        {
            // On the upper edge of the panel.
            new SceneObject("Count", Place.TopLeft(124, 42).Offset(10, 44)) { Look.Slot(), Look.Outlined(Place.Fill.Inset(8, 0, 8, 4), size: 21).As(out textCreatureCount) },
            Look.List(Place.Fill.Inset(0, 0, SideWidth + 16, 0), this, spacing: 4),
            new SceneObject("Filter", Place.BottomLeft(620, 570)) { Look.Element(Place.Fill, out m_Filter) },
            new SceneObject("Head", Place.TopRight(SideWidth, 54))
            {
                OrderChoice(Place.Left(150, 52)),
                FilterButton(Place.Right(126, 54)).Named("Filter"),
            },
        };
    }

    /// <summary>Of the column beside the list, whose rest is free for others.</summary>
    public const float SideWidth = 286;
}
