/*
 * Checks KSceneManager on the small program of KFramework, which the constructor starts afresh for
 * each test. Scene changes take frames, so each test lets the loop run before it looks at the
 * manager, the loading screen and Happened.
 */
using qo;
using static Tests.KFramework;

namespace Tests;

public class KSceneManagerTests : WorldTests
{
    public KSceneManagerTests() => Start();

    [Fact]
    public void ASceneOpensBehindItsLoadingScreenAndOnlyWhenItMay()
    {
        var manager = KSceneManager.Instance;
        var loading = new KUIScreenSceneLoading();
        var mayContinue = false;
        manager.OpenScene<SecondScene>(new Param { Text = "hello" }, loading, () => mayContinue);
        Loop.Run(0.5f);
        Assert.IsType<FirstScene>(manager.CurrentScene);
        // While the condition is false the old scene stays and the progress waits at 0.9.
        Assert.Equal((KUIState.enabled, 0.9f), (loading.State, loading.LoadingProgress));
        // Asked for during a transition, this must have no effect: Happened below shows only the
        // change to the second scene.
        manager.OpenScene<FirstScene>(null);

        mayContinue = true;
        Loop.Run(0.5f);
        Assert.Equal(["first ends", "before second", "second hello", "first is gone"], Happened);
        Assert.Equal((KUIState.disabled, 1), (loading.State, loading.LoadingProgress));
        Assert.False(manager.IsTransitionNow);
        Assert.Null(World.Find<KUIScreenSceneLoadingView>());
    }

    [Fact]
    public void ASceneThatIsMissingLeavesEverythingAsItIs()
    {
        // KSimpleScene itself was not registered as a scene, so the change must end without
        // unloading the first.
        KSceneManager.Instance.OpenScene<KSimpleScene>(null, new KUIScreenSceneLoading());
        Loop.Run(0.1f);
        Assert.False(KSceneManager.Instance.IsTransitionNow);
        Assert.Empty(Happened);
    }
}
