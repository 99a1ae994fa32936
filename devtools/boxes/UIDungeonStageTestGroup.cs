/*
 * Shows one kind of dungeon as a name beside a row of stage cards that scrolls sideways. Layout
 * creates the label and the cards and keeps them in the fields, so it must run before Refresh,
 * which fills them from the group's data.
 */
namespace Devtools;

/// <summary>The stages of one kind of dungeon in a row.</summary>
public class UIDungeonStageTestGroup : Component, IWidget
{
    /// <summary>
    /// As many as m_Costs has entries; the two numbers have to change together.
    /// </summary>
    const int MostStages = 20;

    public Label txtDungeonType;
    public UIDungeonStageTestElement[] elements;

    public SceneObject Layout() => new("Group", Place.TopStrip(150))
    {
        this,
        Look.Well(),
        new SceneObject("Name", Place.LeftStrip(140).Inset(16, 0, 0, 0)) { new Label { Size = 22, Bold = true, Tint = Look.Text, Align = Align.Left }.As(out txtDungeonType) },
        new SceneObject("View", Place.Fill.Inset(150, 6, 10, 8))
        {
            new ScrollView { Horizontal = true, Vertical = false },
            new SceneObject("Content", Place.LeftStrip(0)) { new FitContent(), new RowLayout { Spacing = 8, Padding = new Edges(0, 0, 0, 6) }, Look.Elements(MostStages, out elements) },
        },
    };

    public void Refresh(DungeonTestGroupData data)
    {
        txtDungeonType.Text = $"Dungeon_{data.dungeonType}";
        UIUtility.ActivateElements(elements, data.datas, static (_, element, stage) => element.Initialize(stage));
    }
}
