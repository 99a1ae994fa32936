/*
 * Checks the order in which loading a scene reports progress and completion, and that an unknown
 * name fails.
 */
namespace Tests;

public class SceneLoadingTests : WorldTests
{
    [Fact]
    public void ProgressReachesOneAndThenTheSceneIsThere()
    {
        // Holds the loading open until the test completes it.
        var assets = new TaskCompletionSource();
        Scenes.Register("Slow", () => [new SceneObject("Floor")], () => assets.Task);
        var told = new List<string>();
        var run = UtilScene.RunAsync("Slow", () => told.Add(Scenes.Active.Name), progress => told.Add(progress.ToString("0.0")));
        Loop.Run(0.05f);
        assets.SetResult();
        Loop.Run(0.2f);
        Assert.True(run.IsCompletedSuccessfully);
        // Progress may repeat from frame to frame, so only distinct entries are compared.
        Assert.Equal(["0.0", "1.0", "Slow"], told.Distinct());
    }

    [Fact]
    public async Task AnUnknownSceneIsAnError() => await Assert.ThrowsAsync<ArgumentException>(() => UtilScene.RunAsync("Nowhere"));
}
