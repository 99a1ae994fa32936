namespace Gallery;

/// <summary>What the start of the game prepares and popups, toasts and pooled widgets stand on.</summary>
static class GameParts
{
    /// <param name="faces">Widgets behind the popups.</param>
    public static void Prepare(SceneObject stage, SceneObject canvas, params SceneObject[] faces)
    {
        PrepareData();
        // Widgets look for it as soon as they are there.
        stage.Add(new SceneObject("Managers") { new UnlockManager() });
        var root = new Root();
        canvas.Add(GameScenes.Widgets(root, faces));
        stage.Add(GameScenes.World(root));
        RootManager.RefreshRoot();
        stage.Add(ObjectManager.Layout());
        ObjectManager.Instance.Initialize();
    }

    /// <summary>Texts, and a player who has something of everything.</summary>
    public static void PrepareData()
    {
        LayerNames.Set();
        UIResource.Initialize();
        if (!Localize.IsSupport(Localize.Language)) Localize.Initialize();
        if (App.TimeScale == 0) App.TimeScale = 1;
        UtilNumber.useShortNumber = true;
        SamplePlayer.Begin();
    }
}
