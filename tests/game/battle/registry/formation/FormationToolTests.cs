/*
 * Checks two helpers of the formation on their own: the generator that lays slots out in a circle,
 * and the swap of units in the team data.
 */
namespace Tests;

public class FormationToolTests : WorldTests
{
    /// <summary>
    /// Slots go clockwise in steps of 360 / vertices. With 5 the step is 72, so -54 and -126 lie
    /// evenly around the bottom at -90.
    /// </summary>
    [Theory]
    [InlineData(5, -54)]
    [InlineData(6, -90)]
    public void SlotsStandInACircleFromTheBottom(int vertices, float start)
    {
        var template = new Template("Slot", () => new SceneObject("Slot", Place.Center(10, 10)));
        var generator = new UIPolygonSlotGenerator { slotTemplate = template.Prototype, vertices = vertices, radius = 10 };
        var element = new SceneObject("Slots", Place.Center(100, 100)) { generator }.Place();
        generator.GenerateSlots();
        // A second call must replace the first slots: the count below would otherwise double.
        generator.GenerateSlots();
        Loop.RunFrame();
        var expected = Enumerable.Range(0, vertices).Select(i => float.DegreesToRadians(start - i * 360f / vertices)).Select(angle => new Vector2(MathF.Cos(angle), MathF.Sin(angle)) * 10);
        Assert.All(element.Children.Zip(expected), pair => Assert.True(Vector2.Distance(pair.Second, pair.First.RectTransform.AnchoredPosition) < 0.001f));
        Assert.Equal(vertices, element.Children.Count);
    }

    /// <summary>
    /// Slot 2 is empty, so unit 0 simply moves there. Swapping the empty slots 3 and 4 changes
    /// nothing.
    /// </summary>
    [Theory]
    [InlineData(0, 2, "2:0 1:1")]
    [InlineData(1, 0, "0:1 1:0")]
    [InlineData(3, 4, "0:0 1:1")]
    public void UnitsOfATeamChangeSlots(int from, int to, string expected)
    {
        var team = new BattleTeamData().Insert(0, new UnitInfo { key = "0" }).Insert(1, new UnitInfo { key = "1" }).Swap(from, to);
        Assert.Equal(expected.Split(' ').Order(), team.UnitInfos.Select(slot => $"{slot.Key}:{slot.Value.key}").Order());
    }
}
