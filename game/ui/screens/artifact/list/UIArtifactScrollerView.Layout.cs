public partial class UIArtifactScrollerView : IWidget
{
    /// <summary>
    /// The filter starts 10 to the right of ListWidth, and the rows start HeadHeight below the top.
    /// </summary>
    public const float ListWidth = 470, HeadHeight = 62;
    const float SaleHeight = 62;

    /// <summary>The list, and beside it room for the filter.</summary>
    public SceneObject Layout()
    {
        // These two are the patterns that GetCellView takes its cells from, one for stones and one
        // for headers.
        cellView = Look.Row<UIArtifactScrollFrame>();
        headerCellView = Look.Row<UIArtifactSetHeaderCell>();
        // Made before the rest, because FilterButton, called through Head, writes into m_Filter.
        var filter = Look.Element(Place.Fill.Inset(ListWidth + 10, 0, 0, 0), out m_Filter);
        return new(nameof(UIArtifactScrollerView), Place.Fill)
        {
            new SceneObject("Stones", Place.LeftStrip(ListWidth))
            {
                new SceneObject("Rows", Place.Fill.Inset(0, HeadHeight, 0, 0)) { Rows() },
                new SceneObject("Nothing", Place.Center(360, 80)) { Look.Body(Place.Fill, LocalizeKey.Localize_ArtifactEquipment_29) }.ShownBy(out toggleEmpty),
                Head(),
                Sale(),
            },
            filter.SwitchedOff(),
        };
    }

    /// <summary>The last row can be scrolled to above the sale.</summary>
    SceneObject Rows()
    {
        // The list is shown smaller, so it is laid out larger by the same factor. At a scale of
        // 0.8 this is 1.25: the anchors run from (0, -0.25) to (1.25, 1), and scaled about the top
        // left corner the list fills its parent exactly.
        const float Larger = 1 / UIArtifactScrollFrame.ShownAt;
        var fillsParentWhenScaled = Place.Fill with { AnchorMin = new Vector2(0, 1 - Larger), AnchorMax = new Vector2(Larger, 1), Pivot = new Vector2(0, 1) };
        var list = Look.List(fillsParentWhenScaled, this, spacing: 0).Scaled(UIArtifactScrollFrame.ShownAt);
        // Padding is measured before scaling. At 0.8 it is 62 × 1.25 = 77.5, which is seen as 62,
        // the height of the sale.
        scroller.Padding = scroller.Padding with { Bottom = SaleHeight * Larger };
        return list;
    }

    /// <summary>
    /// It is 62 - 8 = 54 high, which leaves a gap of 8 above the rows.
    /// </summary>
    SceneObject Head() => new("Head", Place.TopStrip(HeadHeight - 8).Inset(64, 0, 0, 0))
    {
        new SceneObject("Count", Place.Left(124, 40)) { Look.Number(Place.Fill, align: Align.Left).As(out textRuneCount), Look.Badge().As(out objRedDot) },
        FilterButton(Place.Right(126, 54).Offset(-126, 0)),
        Look.QuietButton(Place.Right(118, 54), LocalizeKey.Localize_ArtifactEquipment_19, OnBtnSell).Named("Sell"),
    };

    SceneObject FilterButton(Place place)
    {
        var button = Look.QuietButton(place, clicked: OnBtnFilter).Named("Filter");
        // The picture is off at first and is handed to the filter as its objFilterOn. It takes no
        // pointer, so presses reach the button.
        button.Add(new SceneObject("Open", Place.Fill) { new Image { Sprite = Look.Art("ButtonMain"), TakesPointer = false } }.SwitchedOff().As(out m_Filter.objFilterOn));
        button.Add(Look.Number(Place.Fill.Inset(12, 4, 12, 11), LocalizeKey.Localize_RunestoneFilter_1));
        return button;
    }

    SceneObject Sale()
    {
        var sale = Look.Element(Place.BottomStrip(SaleHeight), out uiRuneSell);
        // The button goes into the object of togglerDim, so it comes and goes with the sale. It
        // takes up 4 to 56 from the right, just beside the sell button, which starts at 60.
        uiRuneSell.togglerDim.SceneObject.Add(Look.IconButton(Place.Right(52, 52).Offset(-4, 0), "Cross", OnBtnCancelSell).Named("CancelSell"));
        return sale;
    }
}
