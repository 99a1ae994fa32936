namespace Gallery;

/// <summary>What the scene of a battle holds besides the battle itself, for pages that show some of it.</summary>
static class BattleGround
{
    public static void Open(SceneObject stage, SceneObject canvas) => Open(stage, canvas, new Root());

    /// <param name="faces">Widgets behind the popups.</param>
    public static void Open(SceneObject stage, SceneObject canvas, Root root, params SceneObject[] faces)
    {
        if (App.TimeScale == 0) App.TimeScale = 1;
        LayerNames.Set();
        UtilRandom.Initialize();
        canvas.Add(GameScenes.Widgets(root, faces));
        stage.Add(GameScenes.World(root));
        RootManager.RefreshRoot();

        stage.Add(ObjectManager.Layout());
        ObjectManager.Instance.Initialize();
        stage.Add(new SceneObject("Managers") { new GameManager(), new UnitManager(), new AIManager(), new CameraManager { m_GameCamera = Camera.Main } });
        stage.Add(AimSystem.Layout());
        GameManager.Instance.Initialize();
        UnitManager.Instance.Initialize();
        VisualEffectManager.Instance.Initialize();
    }

    /// <summary>The pages see the world as it was before again.</summary>
    public static void Close()
    {
        GameManager.Instance.Release();
        VisualEffectManager.Instance.Release();
        TimeScale.Clear();
        Camera.Main.Size = PageSize;
    }

    const float PageSize = 3.6f;
}
