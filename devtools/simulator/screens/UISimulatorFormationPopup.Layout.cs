namespace Devtools;

public partial class UISimulatorFormationPopup : IListSource
{
    const float RowHeight = 160;

    protected override SceneObject[] Layout() =>
    [
        Look.Shade(),
        new SceneObject("Panel", Place.Center(1230, 696))
        {
            Look.Panel(),
            Side(Place.TopLeft(580, 132).Offset(24, -20), out blueSlots),
            Side(Place.TopRight(580, 132).Offset(-24, -20), out redSlots),
            Look.Element(Place.TopStrip(36).Inset(24, 0, 24, 0).Offset(0, -154), out combatPower),
            new SceneObject("Edited", Place.Fill.Inset(18, 196, 266, 22)) { new Image { Sprite = Look.Art("Strip") }.As(out Image ground), new ColorToggler { images = [ground], colorEnabled = Look.Calm, colorDisabled = Look.Bad }.As(out color) },
            Look.List(Place.Fill.Inset(24, 202, 272, 28), this).As(out scroller),
            new SceneObject("Buttons", Place.RightStrip(230).Inset(0, 200, 0, 30).Offset(-24, 0))
            {
                new ColumnLayout { Spacing = 12 },
                Button("Blue team", () => OnClickTeam(1)),
                Button("Red team", () => OnClickTeam(2)),
                Button("Strongest", OnClickAuto),
                Button("Last teams", OnClickLastTeams),
                Button("Copy", OnClickCopy),
                Look.MainButton(Place.TopStrip(72), "Fight", OnClickBattleStart).Named("Fight"),
            },
            Look.Close(OnClickQuit),
        },
    ];

    public int GetNumberOfCells(ListView scroller) => (m_CreatureDatas.Count + UISimulatorCreatureFrame.Columns - 1) / UISimulatorCreatureFrame.Columns;

    public float GetCellViewSize(ListView scroller, int dataIndex) => RowHeight;

    public ListCell GetCellView(ListView scroller, int dataIndex, int cellIndex)
    {
        var row = scroller.TakeRow<UISimulatorCreatureFrame>();
        row.Initialize(dataIndex, m_CreatureDatas, this);
        return row;
    }

    static SceneObject Side(Place place, out UISimulatorSlot[] slots) => new("Side", place)
    {
        Look.Well(),
        new RowLayout { Padding = new Edges(6, 4, 6, 6), Spacing = 4, Widths = Sizing.Fill },
        Look.Elements(FormationData.MAX_SLOT, out slots),
    };

    static SceneObject Button(string text, Action clicked) => Look.QuietButton(Place.TopStrip(60), text, clicked).Named(text);
}
