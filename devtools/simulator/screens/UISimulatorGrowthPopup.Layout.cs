/*
 * Builds the popup's tree of objects: a shaded backdrop and a panel with the creature, a ladder
 * each for level, rank and ascension, the skills and a close button. The out and As calls fill the
 * fields that Initialize and Refresh work with, so the tree has to exist before either runs.
 */
namespace Devtools;

public partial class UISimulatorGrowthPopup
{
    /// <summary>
    /// Three rows and two gaps of 8 take 3 * 62 + 2 * 8 = 202 of the 210 that the Ladders strip is
    /// high.
    /// </summary>
    const float RowHeight = 62;

    protected override SceneObject[] Layout() =>
    [
        Look.Shade(),
        new SceneObject("Panel", Place.Center(720, 600))
        {
            Look.Panel(),
            Look.Element(Place.TopLeft(126, 132).Offset(32, -32), out creatureElement),
            new SceneObject("Ladders", Place.TopStrip(210).Inset(190, 0, 36, 0).Offset(0, -28))
            {
                new ColumnLayout { Spacing = 8 },
                Ladder("Level", OnClickLvDown, OnClickLvUp, Look.Number(Place.Fill).As(out textLevel)),
                Ladder("Rank", OnClickRankDown, OnClickRankUp, Look.Element(Place.Fill, out setterRank)),
                Ladder("Ascension", OnClickAscendDown, OnClickAscendUp, Look.Element(Place.Fill, out setterAscend)),
            },
            Look.Element(Place.BottomStrip(310).Inset(32, 0).Offset(0, 34), out skillContainer),
            Look.Close(OnClosePopup),
        },
    ];

    /// <summary>What it is, and a step down or up beside how far it is.</summary>
    static SceneObject Ladder(string name, Action down, Action up, SceneObject value) => new(name, Place.TopStrip(RowHeight))
    {
        Look.Body(Place.LeftStrip(120), name, Align.Left),
        Look.QuietButton(Place.Left(RowHeight, RowHeight).Offset(130, 0), "-", down).Named(name + "Down"),
        new SceneObject("Value", Place.Fill.Inset(200, 0, 70, 0)) { value },
        Look.QuietButton(Place.Right(RowHeight, RowHeight), "+", up).Named(name + "Up"),
    };
}
