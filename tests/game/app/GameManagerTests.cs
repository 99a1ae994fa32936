/*
 * Checks how GameManager holds and changes its state, and how a battle chooses its mode and
 * handles routines. The states write each call to a shared log together with the state that the
 * manager reports at that moment, so one comparison at the end proves both the calls and their
 * order.
 */
namespace Tests;

public class GameManagerTests : WorldTests
{
    readonly List<string> log = [];
    readonly GameManager manager;

    public GameManagerTests()
    {
        manager = SceneObject.Create("Game", new GameManager()).Get<GameManager>();
        manager.Initialize();
    }

    class State(string name, GameManagerTests test) : IState
    {
        public void OnEnter() => test.log.Add($"+{name} in {test.manager.FSM.State}");
        public void OnExit() => test.log.Add($"-{name} in {test.manager.FSM.State}");
        public void OnUpdate(float deltaTime) => test.log.Add($"{name} {deltaTime}");
        public override string ToString() => name;
    }

    /// <summary>
    /// Exists only to tell an exact type from a base type.
    /// </summary>
    class Special(string name, GameManagerTests test) : State(name, test);

    [Fact]
    public void OneStateIsHeldAndLivesOnGameTime()
    {
        var (a, b) = (new State("a", this), new Special("b", this));
        App.TimeScale = 2;
        manager.Transition(a);
        // Entering the state that is already held does nothing, so the log has a single entry for
        // it.
        manager.Transition(a);
        // States get scaled time: 0.05 * 2 = 0.1.
        Loop.RunFrame(0.05f);
        manager.Transition(b);
        // IsState wants the exact type, while GetState also accepts a base type.
        Assert.True(manager.IsState<Special>() && !manager.IsState<State>());
        Assert.Same(b, manager.GetState<State>());
        manager.Release();
        // The second release must not leave the state again, and the frame after it must update
        // nothing.
        manager.Release();
        Loop.RunFrame();
        Assert.Equal(["+a in a", "a 0.1", "-a in a", "+b in b", "-b in b"], log);
    }

    public static TheoryData<IGameBattleStateParameter, Type> Battles => new()
    {
        { new GameArenaBattleStateParameter(null), typeof(ModeArena) },
        { new GamePrologueStateParameter(), typeof(ModePrologue) },
        { new GameSimulationStateParameter(null), typeof(ModeSimulation) },
    };

    [Theory]
    [MemberData(nameof(Battles))]
    public void TheParameterOfABattleDecidesItsMode(IGameBattleStateParameter parameter, Type mode) =>
        Assert.IsType(mode, new BattleState(parameter).GameMode);

    [Fact]
    public void ABattleStopsAllRoutinesOfTheGameManagerButStartsNew()
    {
        var battle = new BattleState(new GamePrologueStateParameter());
        var other = manager.StartRoutine(Forever());
        var own = battle.StartRoutine(Forever());
        // Stopping through the battle also ends a routine that was started on the manager itself.
        battle.StopRoutine();
        Assert.False(other.IsRunning || own.IsRunning);
        Assert.True(battle.StartRoutine(Forever()).IsRunning);
        Assert.Throws<ArgumentException>(() => new BattleState(null));

        static IEnumerator<Wait> Forever()
        {
            while (true) yield return Wait.Frame;
        }
    }
}
