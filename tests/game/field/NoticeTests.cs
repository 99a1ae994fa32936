/*
 * Checks what the lobby tells the player about creatures: the alert for the best wild one, the
 * queue of new captures, the short list of encounters and the arrow at the edge of the screen. The
 * tests set up the creatures or send the game's events themselves, then read the state of the UI
 * components directly. Where wild creatures matter, the loop runs for 0.6 seconds first, because
 * they arrive a little after the field.
 */
namespace Tests;

public class NoticeTests : FieldWorld
{
    const string Near = "FieldObject_000006", Far = "FieldObject_000008";

    [Theory]
    [InlineData("Creature_10034", "Creature_10033", UIWildCreatureAlert.Alert.Default, Near)]
    [InlineData("Creature_10006", "Creature_10041", UIWildCreatureAlert.Alert.Legendary, Far)]
    [InlineData("Creature_10006", "Creature_10043", UIWildCreatureAlert.Alert.Default, Far)]
    [InlineData("Creature_10006", "Creature_10010", UIWildCreatureAlert.Alert.Rare, Near)]
    public void TheBestCreatureIsAnnouncedAndShown(string near, string far, UIWildCreatureAlert.Alert expected, string target)
    {
        Loop.Run(0.6f);
        // Only these two may stay, or another creature on the map could win the comparison.
        foreach (var creature in World.FindAll<CreatureFieldActor>())
            if (creature.Data.Key is not (Near or Far)) Map.RemoveFieldActor(creature);
        Actor<CreatureFieldActor>(Near).FieldObjectData.CreatureKey = near;
        Actor<CreatureFieldActor>(Far).FieldObjectData.CreatureKey = far;
        // The player stands right on the near creature, so when the far one is chosen, it cannot
        // be because of its distance.
        Tamer.SetPosition(Actor<CreatureFieldActor>(Near).Position);

        var alert = World.Find<UIWildCreatureAlert>();
        // The creature keys were swapped in place, so the alert is told by hand to choose again.
        alert.OnFieldActorChanged(null);
        // The object for Default is named Common, while the others carry the name of their enum
        // value. Single also fails if none or several are active.
        Assert.Equal(expected.ToString() is var name && name == "Default" ? "Common" : name, alert.goAlertStates.Single(state => state.Active).Name);
        Assert.Equal(target, alert.Target.Data.Key);
        var shown = alert.Target;
        alert.OnSearchClick();
        Loop.Run(1);
        Assert.InRange(Vector3.Distance(CameraManager.Instance.Transform.Position, shown.Position), 0, 1);
    }

    [Fact]
    public void NobodyThereIsNoNews()
    {
        Loop.Run(0.6f);
        foreach (var creature in World.FindAll<CreatureFieldActor>()) Map.RemoveFieldActor(creature);
        Assert.False(World.Find<UIWildCreatureAlert>().goSearch.Active);
    }

    [Fact]
    public void NewCreaturesArePresentedOneByOne()
    {
        Loop.RunFrame();
        var alert = World.Find<UICaptureAlert>();
        GameEvent.CreatureCaptureSucceed("Creature_10034", true);
        // The flag tells whether the creature is new: true leaves the duplicate mark off, false
        // shows it. The second capture has to wait until the popup of the first is closed.
        GameEvent.CreatureCaptureSucceed("Creature_10006", false);
        Loop.Run(1);
        Press("ViewCreature");
        Assert.False(UIPopupManager.Instance.GetPopup<UINewCreatureGetPopup>().goDuplication.Active);
        UIPopupManager.Instance.ClosePopup();
        Loop.Run(1);
        Assert.True(alert.rectOffset.SceneObject.Active);
        Press("ViewCreature");
        Assert.True(UIPopupManager.Instance.GetPopup<UINewCreatureGetPopup>().goDuplication.Active);
        Assert.False(alert.rectOffset.SceneObject.Active);
    }

    [Fact]
    public void TheOldestEncounterMakesWay()
    {
        var encounters = World.Find<UICreatureEncounter>();
        var keys = new[] { "Creature_10034", "Creature_10033", "Creature_10032", "Creature_10006" };
        foreach (var key in keys) EventManager.Send(EventName.CreatureEncounter.Add, EncounteringType.Rare, Table.Creature.GetData(key));
        EventManager.Send(EventName.CreatureEncounter.Add, Table.Creature.GetData(keys[0]), EncounteringType.Rare);
        // There are three places. The fourth creature of the loop takes the first one, where
        // Creature_10034 was, and the other two keep theirs.
        Assert.Equal(["Creature_10006", "Creature_10033", "Creature_10032"], encounters.uiElements.Select(static element => element.Data.Key));
        Loop.Run(4);
        Assert.DoesNotContain(encounters.uiElements, static element => element.SceneObject.Active);
    }

    [Theory]
    [InlineData(2000, 0, 480, 0)]
    [InlineData(100, 1000, 28, 280)]
    [InlineData(-3000, -1, -480, -0.16f)]
    public void AnArrowStandsOnTheEdge(float x, float y, float edgeX, float edgeY)
    {
        // The margin of 20 leaves 480 by 280 around the centre, and the point is scaled down along
        // its own direction. For (100, 1000) the height decides: 280 / 1000 = 0.28, which gives
        // (28, 280).
        var edge = UIDirectionIndicator.EdgePoint(new Rect(-500, -300, 1000, 600), new Vector2(x, y), 20);
        Assert.Equal((edgeX, edgeY), (edge.X, edge.Y), (a, b) => MathF.Abs(a.Item1 - b.Item1) < 0.01f && MathF.Abs(a.Item2 - b.Item2) < 0.01f);
    }
}
