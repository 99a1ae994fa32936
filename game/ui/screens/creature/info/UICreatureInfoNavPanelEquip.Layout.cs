public partial class UICreatureInfoNavPanelEquip
{
    /// <summary>
    /// Two rows of five make ten cells: nine for the slots and the last for the icons of the sets.
    /// Four icons fill a square of 2 * 32 + 4 = 68.
    /// </summary>
    const int MostSets = 4, SlotsInARow = 5;
    /// <summary>
    /// The 14 in RowHeight is the space between rows and has to match the Spacing of the grid
    /// below.
    /// </summary>
    const float Edge = 20, Between = 9, DetailsWidth = 54, RowHeight = UIArtifactSlot.Height + 14;
    /// <summary>
    /// Five slots have four gaps, so the fifth Between is taken off again.
    /// </summary>
    const float Width = SlotsInARow * (UIArtifactSlot.Width + Between) - Between;

    public override SceneObject Layout()
    {
        // Made before the tree, each with its part, because Layout of a slot reads partType. The
        // order of equipParts is the order on the screen.
        slots = [.. Logic.Artifact.equipParts.Select(static part => new UIArtifactSlot { partType = part })];
        return new(nameof(UICreatureInfoNavPanelEquip), Place.Fill)
        {
            this,
            // In the middle of wide windows, where the values still stand beside their names.
            new SceneObject("Middle", Place.Center(Width, 0) with { AnchorMin = new Vector2(0.5f, 0), AnchorMax = new Vector2(0.5f, 1) })
            {
                new SceneObject("Slots", Place.TopStrip(RowHeight * 2).Offset(0, -Edge))
                {
                    // The grid places its children in turn, so Sets has to follow the slots to get
                    // the last cell.
                    new GridLayout { CellSize = new Vector2(UIArtifactSlot.Width, UIArtifactSlot.Height), Spacing = new Vector2(Between, 14), Columns = SlotsInARow },
                    slots.Select(static slot => slot.Layout()),
                    Sets(),
                },
                new SceneObject("Stats", Place.Fill.Inset(0, Edge + RowHeight * 2, DetailsWidth + 6, 26)) { Stats() },
            },
            Look.Element(Place.Fill, out UIRuneSetsPopover),
            (artifactInfoView = new()).Layout(BesideTabs, Look.Element(Place.Fill, out uiArtifactScrollerView), OnBtnCloseArtifactInfoView),
        };
    }

    /// <summary>Over the creature and the list of all.</summary>
    static Place BesideTabs => Place.LeftStrip(UICreatureInfoPopup.WidthBesideTabs - Between).Inset(0, -Look.RoomForTabs, 0, 0).Offset(-UICreatureInfoPopup.WidthBesideTabs, 0);

    SceneObject Stats()
    {
        // Has to exist before the next line, which takes both its layout and its click handler.
        totalStats = new();
        // The button is pushed out to the right by 54 + 6 = 60, into the strip that the inset of
        // Stats keeps free.
        var stats = totalStats.Layout(Sizing.Fill, Look.IconButton(Place.TopRight(DetailsWidth, 52).Offset(DetailsWidth + 6, 0), "Bars", totalStats.OnClickTotalStatDetails));
        // Replaces the place that the layout came with, so that the totals fill what the slots
        // leave.
        stats.RectTransform.Place = Place.Fill;
        return stats;
    }

    /// <summary>In the place that nine stones leave.</summary>
    SceneObject Sets() => new("Sets", Place.TopLeft(0, 0))
    {
        new GridLayout { CellSize = new Vector2(32, 32), Spacing = new Vector2(4, 4), Columns = 2, Align = Align.Center },
        Look.Elements(MostSets, out uiArtifactSetIcons),
    };
}
