namespace Gallery;

/// <summary>What the start of the game prepares and popups, toasts and pooled widgets stand on.</summary>
static class GameParts
{
    /// <param name="faces">Widgets behind the popups.</param>
    public static void Prepare(SceneObject stage, SceneObject canvas, params SceneObject[] faces)
    {
        LayerNames.Set();
        UIResource.Initialize();
        if (!Localize.IsSupport(Localize.Language)) Localize.Initialize();
        if (FixedDateTime.RawTimestamp == -1) FixedDateTime.Timestamp = DateTimeOffset.UtcNow.ToUnixTimeMilliseconds();
        if (DataManager.UserData is null) DataManager.Instance.Initialize();

        var root = new Root();
        canvas.Add(GameScenes.Widgets(root, faces));
        stage.Add(GameScenes.World(root));
        RootManager.RefreshRoot();
        stage.Add(ObjectManager.Layout());
        ObjectManager.Instance.Initialize();
    }
}
