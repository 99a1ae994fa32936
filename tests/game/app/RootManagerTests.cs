/*
 * Checks that RefreshRoot finds the root in the scene, or none, and that Title and Game are set
 * only for a root of their kind.
 */
namespace Tests;

public class RootManagerTests : WorldTests
{
    [Theory]
    [InlineData(typeof(TitleRoot), true, false)]
    [InlineData(typeof(PrologueRoot), false, false)]
    [InlineData(typeof(GameRoot), false, true)]
    [InlineData(null, false, false)]
    public void KnowsTheRootOfTheLoadedScene(Type kind, bool isTitle, bool isGame)
    {
        var root = kind is null ? null : SceneObject.Create("Root", (Component)Activator.CreateInstance(kind)).Get<Root>();
        RootManager.RefreshRoot();
        Assert.Same(root, RootManager.Root);
        Assert.Equal((isTitle, isGame), (RootManager.Title != null, RootManager.Game != null));

        if (root != null) World.DestroyNow(root.SceneObject);
        // A destroyed root must count as null without another refresh.
        Assert.Null(RootManager.Root?.UIPopup);
    }
}
