using Vantor;

namespace Tests;

public class GameStateManagerTests : WorldTests
{
    static readonly List<string> heard = [];

    class Flow : BaseGameState
    {
        public override void OnEvent(EventMessage msg) => heard.Add("main " + msg.Msg);
    }

    class Title : Flow { }

    class Side : BaseGameSubState
    {
        public override void OnEvent(EventMessage msg)
        {
            heard.Add("side " + (msg.InParams.TryCast(out int number) ? number : msg.InParams is null ? "nothing" : "?"));
            msg.Response(EventParam.Create("answer"));
        }
    }

    class Model : GameModel
    {
        public int Entered;

        public override void OnEnter() => Entered++;
    }

    class View : IMonoView<Model>
    {
        public Model Shown;

        public override void OnEnter(Model model) => Shown = model;

        public override void OnExit() => Shown = null;
    }

    class Viewed : BaseGameSubState<Model, View> { }

    public GameStateManagerTests() => heard.Clear();

    [Fact]
    public void MessagesWithoutAManagerReachNobody()
    {
        GameStateManager.Send("Hello");
        Assert.Null(GameStateManager.SendEventMessageDontRemove("Hello", null));
        Assert.False(GameStateManager.IsValid());
    }

    [Fact]
    public void MessagesReachWhatHasBeenEntered()
    {
        var manager = GameStateManager.Instance;
        manager.SetNextStateImmediately<Title>();
        var side = manager.AddSubState<Side>();
        Assert.Same(side, manager.GetSubState<Side>());
        GameStateManager.Send("One");
        Assert.Equal(["main One"], heard);

        Loop.RunFrame();
        heard.Clear();
        GameStateManager.Send("Two", 2);
        GameStateManager.Send("Three", EventParam.Create(3));
        GameStateManager.Send<string>("Four", null);
        Assert.Equal(["main Two", "side 2", "main Three", "side 3", "main Four", "side nothing"], heard);

        var message = GameStateManager.SendEventMessageDontRemove("Five", null);
        Assert.True(message.OutParams.TryCast(out string answer));
        Assert.Equal("answer", answer);
        message.Remove();
    }

    [Fact]
    public void OnlyTheMainStateAlsoCountsAsItsBase()
    {
        var manager = GameStateManager.Instance;
        manager.SetNextState<Title>();
        Assert.Null(manager.GetCurrentState());
        manager.AddSubStateImmediately<Side>();
        Loop.RunFrame();
        Assert.True(manager.IsState<Flow>());
        Assert.True(manager.IsState<Side>());
        Assert.False(manager.IsState<BaseGameSubState>());
    }

    [Fact]
    public void ASubStateKeepsItsModelAndFindsTheViewOfTheScene()
    {
        var manager = GameStateManager.Instance;
        var state = manager.AddSubStateImmediately<Viewed>();
        var model = state.Model;
        manager.RemoveSubStateImmediately(state);

        var view = new View();
        SceneObject.Create("View", view);
        Assert.Same(state, manager.AddSubStateImmediately<Viewed>());
        Assert.Same(model, view.Shown);
        Assert.Equal(2, model.Entered);
        manager.RemoveSubStateImmediately<Viewed>();
        Assert.Null(view.Shown);
    }
}
