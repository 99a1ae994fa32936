/*
 * Plays a formation screen with real pointer input and checks who ends up where. The constructor
 * builds the camera, the pointer handler and the layout, and puts three units on their slots. Then
 * it registers the test as an event listener, so heard holds only what is announced after that.
 * Drag and Drop feed the pointer and run frames, since the handler reacts only while the loop
 * runs. The tests then compare heard with Standing, which reads the slots back from the formation,
 * and with the positions of the units.
 */
namespace Tests;

/// <summary>The player's units stand on the slots 0, 1 and 3, and are dragged with the pointer.</summary>
public class FormationHandlerTests : BattleTests, IEventListener
{
    /// <summary>
    /// Stands for "no slot" in At, so it must stay at least one unit away from the slots, the
    /// distance from which a slot no longer answers.
    /// </summary>
    static readonly Vector2 nowhere = new(0, 5);

    readonly List<string> heard = [];
    readonly FormationHandler formation;
    /// <summary>
    /// Indexed by the slot a unit started on, not by where it stands now. Entries 2 and 4 stay
    /// null.
    /// </summary>
    readonly Creature[] units = new Creature[5];

    public FormationHandlerTests()
    {
        SceneObject.Create("Camera", new Camera { Size = 6.75f });
        SceneObject.Create("Pointer", new FormationInputHandler());
        formation = FormationHandler.Layout().Place().Get<FormationHandler>();
        formation.OnEnter();
        foreach (var slot in new[] { 0, 1, 3 }) units[slot] = Put(Team.Player1, slot);
        EventManager.Add(this);
        Loop.RunFrame();
    }

    void IEventListener.OnEvent(EventMessage msg)
    {
        if (msg.Msg == EventName.Formation.Remove) heard.Add($"-{msg.InParams.Cast<int>().item1}");
        if (msg.Msg == EventName.Formation.Swap && msg.InParams.TryCast(out int from, out int to)) heard.Add($"({from}, {to})");
    }

    public override void Dispose()
    {
        EventManager.Remove(this);
        base.Dispose();
    }

    Creature Put(Team team, int slot)
    {
        var creature = Place(team);
        creature.SetPivotPosition(formation.GetCreaturePosition(team, slot));
        formation.OnPlace(team, creature, slot);
        return creature;
    }

    Vector2 At(int slot) => slot < 0 ? nowhere : formation.GetCreaturePosition(Team.Player1, slot).XY();

    /// <summary>
    /// Presses at the first point and gives each further point a frame of its own. The pointer
    /// stays down, so another Drag without a Drop in between carries on with the same unit.
    /// </summary>
    static void Drag(params Vector2[] way)
    {
        Input.MovePointer(Camera.Main.WorldToScreen(way[0].WithZ()));
        Input.PressPointer();
        Loop.RunFrame();
        foreach (var point in way[1..])
        {
            Input.MovePointer(Camera.Main.WorldToScreen(point.WithZ()));
            Loop.RunFrame();
        }
    }

    static void Drop()
    {
        Input.ReleasePointer();
        Loop.RunFrame();
    }

    /// <summary>
    /// Lists the slots 0 to 4 by the starting slot of whoever stands there: "0 3 . 1 ." means that
    /// the units from 1 and 3 have changed places.
    /// </summary>
    string Standing => string.Join(" ", Enumerable.Range(0, 5).Select(slot => formation.GetUnit(Team.Player1, slot) is { } unit ? Array.IndexOf(units, unit).ToString() : "."));

    /// <summary>
    /// A move to the empty slot 2 is told as a swap too. Nothing is told when the unit is dropped
    /// outside or when the drag starts on an empty slot. A tap (1, 1) only announces the removal:
    /// the unit still stands on its slot afterwards.
    /// </summary>
    [Theory]
    [InlineData(1, 3, "(1, 3)", "0 3 . 1 .")]
    [InlineData(1, 2, "(1, 2)", "0 . 1 3 .")]
    [InlineData(1, -1, "", "0 1 . 3 .")]
    [InlineData(2, 3, "", "0 1 . 3 .")]
    [InlineData(1, 1, "-1", "0 1 . 3 .")]
    public void UnitsGoWhereTheyAreDropped(int from, int to, string told, string standing)
    {
        Drag(At(from), At(to));
        Drop();
        Assert.Equal(told, string.Join(" ", heard));
        Assert.Equal(standing, Standing);
        for (var slot = 0; slot < 5; slot++)
            if (formation.GetUnit(Team.Player1, slot) is { } unit) Assert.Equal(At(slot), unit.Position.XY());
    }

    [Fact]
    public void WhoIsHoveredOverMakesRoomUntilThePointerMovesOn()
    {
        Drag(At(1), At(3));
        Assert.Equal(At(1), units[3].Position.XY());
        // Unit 3 gets its own slot back, and now unit 0 gives way to the place that the dragged
        // unit left.
        Drag(At(0));
        Assert.Equal(At(3), units[3].Position.XY());
        Assert.Equal(At(1), units[0].Position.XY());
        // A way back to where it came from is no tap.
        Drag(At(1));
        Drop();
        Assert.Empty(heard);
        Assert.Equal(At(0), units[0].Position.XY());
    }

    [Fact]
    public void OnlyTheSideThatIsArrangedAnswers()
    {
        var opponent = Put(Team.Player2, 3);
        Drag(opponent.Position.XY(), nowhere);
        Drop();
        Assert.Equal(formation.GetCreaturePosition(Team.Player2, 3), opponent.Position);

        // The team changes in the middle of a drag, so this drop must tell nothing. The only entry
        // in heard comes from the tap on the opponent.
        Drag(At(1), nowhere);
        formation.ChangeTeam(Team.Player2);
        Drop();
        Drag(opponent.Position.XY());
        Drop();
        Assert.Equal(["-3"], heard);
    }

    [Theory]
    [InlineData(0.99f, 0)]
    [InlineData(1, -1)]
    public void ASlotAnswersWithinOneUnit(float distance, int expected)
    {
        // Both slots stand at the same point, so 0.99 is a tie, which the first index wins. At
        // exactly 1 neither answers.
        FormationSlot[] twins = [SceneObject.Create("Slot", new FormationSlot()).Get<FormationSlot>(), SceneObject.Create("Twin", new FormationSlot()).Get<FormationSlot>()];
        var container = new FormationContainer { slots = twins };
        Assert.Equal(expected, new FormationDragHandler(new FormationState(container, container), null).FindNearestSlotIndex(new Vector2(0, distance)));
    }

    [Fact]
    public void AfterTheBattleNobodyCanBeDragged()
    {
        formation.OnExit();
        Drag(At(1), At(3));
        Drop();
        Assert.Empty(heard);
        Assert.Equal(At(1), units[1].Position.XY());
    }
}
