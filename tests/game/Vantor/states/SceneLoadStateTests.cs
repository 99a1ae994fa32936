using Vantor;

namespace Tests;

public class SceneLoadStateTests : WorldTests
{
    static void RunUntil(Func<bool> condition)
    {
        for (var i = 0; !condition(); i++)
        {
            Assert.True(i < 5000, "It never came.");
            Loop.RunFrame();
            Thread.Sleep(1);
        }
    }

    public SceneLoadStateTests() => Scenes.Register("Lobby", () => [new SceneObject("Floor")]);

    [Fact]
    public void ASceneLoadedInTheBackgroundWaitsToBeLetIn()
    {
        var state = GameStateManager.Instance.AddSubState<SceneLoadState>(EventParam.Create("Lobby"));
        RunUntil(() => state.IsLoad);
        Loop.Run(0.5f);
        Assert.Null(World.FindObject("/Floor"));
        Assert.False(state.IsActiveScene());

        state.SetAfterLoading();
        RunUntil(() => state.IsCompleted);
        Assert.Equal("Lobby", Scenes.Active.Name);
        Assert.True(state.IsActiveScene());
    }

    [Fact]
    public void AHeldSceneComesInWhenItsStateIsLeft()
    {
        var state = GameStateManager.Instance.AddSubState<SceneLoadState>(EventParam.Create("Lobby"));
        RunUntil(() => state.IsLoad);
        GameStateManager.Instance.RemoveSubStateImmediately(state);
        Assert.False(state.IsLoad);
        RunUntil(() => World.FindObject("/Floor") != null);
    }

    [Fact]
    public void ASceneCanBeLoadedInOneGo()
    {
        var state = GameStateManager.Instance.AddSubState<SceneLoadState>(EventParam.Create("Lobby", false));
        RunUntil(() => state.IsCompleted);
        Assert.True(state.IsLoad);
        Assert.NotNull(World.FindObject("/Floor"));
    }
}
