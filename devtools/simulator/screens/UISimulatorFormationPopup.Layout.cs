/*
 * Builds the simulator popup and serves as the source of its creature list. Layout creates the
 * tree and fills the fields that the rest of the class works with, such as scroller, color and
 * uiFormation, so it has to run before they are used. The list then asks for the number of rows,
 * their height and the cell for each row.
 */
namespace Devtools;

public partial class UISimulatorFormationPopup : IListSource
{
    /// <summary>
    /// Used for the width of a row and for the number of rows; if the two differed, creatures would
    /// be left out or rows stay empty.
    /// </summary>
    const int Columns = 6;
    const float RowHeight = 142;

    protected override SceneObject[] Layout()
    {
        // The pattern from which GetCellView takes its rows, with the simulator's own element in
        // each column.
        cellView = Look.Row(static () => new UIFormationCreatureFrame { Columns = Columns, Element = static () => new UIFormationCreatureSimulatorElement() });
        // The actions of the buttons run at the press, not here: "Nobody" looks up the selected
        // side at that time and so clears the one being edited then.
        return
        [
            Look.Shade(),
            new SceneObject("Panel", Place.Center(1230, 696))
            {
                Look.Panel(),
                new SceneObject("Teams", Place.TopStrip(330).Inset(24, 0).Offset(0, -20))
                {
                    new Image { Sprite = Look.Art("Well") }.As(out Image ground),
                    new ColorToggler { images = [ground], colorEnabled = Look.Calm, colorDisabled = Look.Bad }.As(out color),
                    Look.Element(Place.Center(0, 0).Offset(0, -16), out uiFormation),
                    Look.Element(Place.TopStrip(36).Inset(24, 0).Offset(0, -8), out combatPower),
                },
                Look.List(Place.Fill.Inset(24, 358, 330, 26), this).As(out scroller),
                Look.Caption(Place.BottomRight(290, 30).Offset(-26, 306)).As(out textLastFight),
                new SceneObject("Buttons", Place.BottomRight(290, 206).Offset(-26, 98))
                {
                    new GridLayout { CellSize = new Vector2(139, 62), Spacing = new Vector2(12, 10) },
                    Button("Blue team", () => OnClickTeam(1)),
                    Button("Red team", () => OnClickTeam(2)),
                    Button("Strongest", OnClickAuto),
                    Button("Nobody", () => OnButtonClear(SelectedTeam == Team.Player1 ? 1 : 2)),
                    Button("Last teams", OnClickLastTeams),
                    Button("Copy", OnClickCopy),
                },
                Look.MainButton(Place.BottomRight(290, 62).Offset(-26, 28), "Fight", OnClickBattleStart).Named("Fight"),
                Look.Close(OnClickQuit),
            },
        ];
    }

    /// <summary>
    /// Rounds up, so a row that isn't full counts: 13 creatures give (13 + 5) / 6 = 3 rows, 12 give
    /// 2 and none give 0.
    /// </summary>
    public int GetNumberOfCells(ListView scroller) => (m_CreatureDatas.Count + Columns - 1) / Columns;

    public float GetCellViewSize(ListView scroller, int dataIndex) => RowHeight;

    public ListCell GetCellView(ListView scroller, int dataIndex, int cellIndex)
    {
        var row = scroller.TakeCell(cellView);
        // The row gets the whole list and its own index to pick from it. It is also handed the
        // formation of the side edited now, which is why a change of side must reload the list.
        row.Initialize(dataIndex, m_CreatureDatas, OnClickElement, edited.CurTeamFormation);
        return row;
    }

    /// <summary>
    /// The caption is also the name of the object, so a new caption renames it.
    /// </summary>
    static SceneObject Button(string text, Action clicked) => Look.QuietButton(Place.Fill, text, clicked).Named(text);
}
