/*
 * Follows KSceneManager through changes of scene: loading screens, conditions that hold a change
 * back, missing or faulty scenes, and scenes opened while another is starting. The constructor
 * starts the small framework program and empties Happened, so the tests see just what their own
 * change causes. OpenScene merely begins a change; the loop has to run before its outcome can be
 * checked. Two tests start the loop and the program afresh, because they act during the very first
 * load.
 */
using qo;
using static Tests.KFramework;

namespace Tests;

public class KSceneManagerTests : WorldTests
{
    public KSceneManagerTests()
    {
        Start();
        Happened.Clear();
    }

    [Fact]
    public void ASceneOpensBehindItsLoadingScreenAndOnlyWhenItMay()
    {
        var manager = KSceneManager.Instance;
        var loading = new KUIScreenSceneLoading();
        var mayContinue = false;
        manager.OpenScene<SecondScene>(new Param { Text = "hello" }, loading, () => mayContinue);
        Loop.Run(0.5f);
        Assert.IsType<FirstScene>(manager.CurrentScene);
        // Progress waits at 0.9 and the old scene stays current while the condition is false,
        // however long the loop runs.
        Assert.Equal((KUIState.enabled, 0.9f), (loading.State, loading.LoadingProgress));
        // A request during a running change is dropped: the list below shows the second scene and
        // no return to the first.
        manager.OpenScene<FirstScene>(null);

        mayContinue = true;
        Loop.Run(0.5f);
        // The old scene's unloaded handler comes last, after the new scene has already begun.
        Assert.Equal(["first ends", "before second", "second hello", "first is gone"], Happened);
        Assert.Equal((KUIState.disabled, 1), (loading.State, loading.LoadingProgress));
        Assert.False(manager.IsTransitionNow);
        Assert.Null(World.Find<KUIScreenSceneLoadingView>());
    }

    /// <summary>In the very frame in which it opens.</summary>
    [Fact]
    public void ALoadingScreenMayBeClosedEarly()
    {
        var loading = new KUIScreenSceneLoading();
        KSceneManager.Instance.OpenScene<SecondScene>(new Param { Text = "hello" }, loading);
        // Closing the screen must not cancel the change behind it: the second scene still opens
        // and the transition ends.
        loading.Close();
        Loop.Run(0.5f);
        Assert.IsType<SecondScene>(KSceneManager.Instance.CurrentScene);
        Assert.Equal((KUIState.disabled, false), (loading.State, KSceneManager.Instance.IsTransitionNow));
    }

    [Fact]
    public void ASceneCanBeStartedAgain()
    {
        // Calls the loaded step again for the active scene, without loading it anew, so "first"
        // appears once in the emptied list.
        KSceneManager.Instance.InvokeOnSceneLoaded(Scenes.Active).Forget();
        Loop.Run(0.1f);
        Assert.Equal(["first"], Happened);
    }

    [Fact]
    public void ASceneThatIsMissingLeavesEverythingAsItIs()
    {
        // No scene is registered for this type, so the request ends without a transition and
        // without unloading the current scene.
        KSceneManager.Instance.OpenScene<KSimpleScene>(null, new KUIScreenSceneLoading());
        Loop.Run(0.1f);
        Assert.False(KSceneManager.Instance.IsTransitionNow);
        Assert.Empty(Happened);
    }

    [Fact]
    public void ASceneOpenedAtTheVeryStartBeginsOnceAndWithItsParameter()
    {
        // Drops the program that the constructor started, so that the callback can open a scene
        // during initialization.
        Loop.Start();
        Start(initialized: () => KSceneManager.Instance.OpenScene<SecondScene>(new Param { Text = "hello" }));
        Loop.Run(0.5f);
        Assert.Equal(["first", "first ends", "before second", "second hello", "first is gone"], Happened);
    }

    /// <summary>Whatever goes wrong, the loading screen goes and others can be opened.</summary>
    [Theory]
    [InlineData("start")]
    [InlineData("load")]
    public void AFaultySceneLocksNothing(string fault)
    {
        GateScene.Starts = _ => throw new InvalidOperationException("a faulty start");
        // Replaces the working registration: in this case the scene's objects can't even be built,
        // while in the other its start throws.
        if (fault == "load") Scenes.Register("Gate", () => throw new InvalidOperationException("a faulty scene"));
        var loading = new KUIScreenSceneLoading();
        KSceneManager.Instance.OpenScene<GateScene>(new Param(), loading);
        Loop.Run(0.5f);
        Assert.False(KSceneManager.Instance.IsTransitionNow);
        Assert.Equal(KUIState.disabled, loading.State);
        // Opening and closing a modal shows that no leftover loading screen or lock holds up the
        // UI.
        var question = Question.OpenUI("still there?", null);
        Loop.Run(0.1f);
        question.Close();
        Loop.Run(0.1f);
        Assert.Equal(KUIState.disabled, question.State);
    }

    [Fact]
    public void ASceneMayOpenTheNextOneWhileItStarts()
    {
        Loop.Start();
        // Set before Start, since the first scene reads the hook while Start is loading it.
        FirstScene.Starts = () => KSceneManager.Instance.OpenScene<SecondScene>(new Param { Text = "onwards" });
        Start();
        Loop.Run(0.5f);
        Assert.Equal(["first", "first ends", "before second", "second onwards", "first is gone"], Happened);
    }
}
