namespace Tests;

/// <summary>The lobby scene with a new player on the village green.</summary>
public abstract class FieldWorld : PlayerTests
{
    protected FieldWorld()
    {
        GameScenes.Register();
        Scenes.Load("LobbyScene");
        Loop.RunFrame();
        RootManager.RefreshRoot();
        ObjectManager.Layout().Place();
        ObjectManager.Instance.Initialize();
        App.TimeScale = 1;
        User.Creature.TrySetDefault();
        FieldActorManager.Instance.ClearActors();
        InputManager.Instance.Initialize();
        RechargeManager.Instance.Initialize();
        GameManager.Instance.Initialize();
        Enter();
    }

    protected static PlayerFieldActor Tamer => (PlayerFieldActor)FieldActorManager.Instance.LocalPlayer;

    protected static FieldMapActor Map => FieldMapLoader.Instance.GetCurrentMapActor();

    protected static void Enter() => GameManager.Instance.Transition(new FieldState(User.Stage.FieldLevel));

    /// <summary>The field whose people stand in this file of content/MapData.</summary>
    protected static void Enter(string mapData)
    {
        User.Stage.SetCurrentFieldLevel(Table.Field.Values.Find(field => field.mapData == mapData).level);
        Enter();
    }

    protected static T Actor<T>(string key) where T : FieldActor => (T)Map.GetActorByKey(key);

    /// <summary>Puts the tamer next to somebody, and waits for the camera.</summary>
    protected static T Approach<T>(string key) where T : FieldActor
    {
        var actor = Actor<T>(key);
        Tamer.SetPosition(actor.Position + new Vector3(0, -1, 0));
        Loop.Run(1);
        return actor;
    }

    /// <summary>As with the pointer: it must be there and free.</summary>
    protected static void Press(string name)
    {
        var button = World.FindAll<Button>().Find(button => button.SceneObject.Name == name && button.IsRunning)
            ?? throw new InvalidOperationException($"There is no button \"{name}\" to press.");
        Hand.Point(button);
        Assert.True(Hand.IsOver(button), $"{CanvasInput.Over?.Path} lies over {button}.");
        Hand.Tap(button);
        Loop.Run(0.1f);
    }
}
