using Vantor;

/// <summary>The first minutes of a new player. The panel of its scene leads through them and on to the lobby.</summary>
public class PrologueSceneState : BaseGameState
{
    public override void OnEnter()
    {
        base.OnEnter();
        StartFailure.ShownFor(Run()).Forget();
    }

    public override void OnExit()
    {
        CameraManager.Instance.Release();
        GameManager.Instance.Release();
        UnitManager.Instance.Release();
        VisualEffectManager.Instance.Release();
        base.OnExit();
    }

    static async Task Run()
    {
        await UtilScene.RunAsync("PrologueScene");
        RootManager.RefreshRoot();
        CameraManager.Instance.Initialize();
        GameManager.Instance.Initialize();
        UnitManager.Instance.Initialize();
        VisualEffectManager.Instance.Initialize();
        EventManager.LogEvent.Send(EventName.FTUE.App.PrologueSceneStart);
        SoundManager.Instance.OnPlay("Sound_Common_BGM_Prologue");
        Loop.Hurries = false;
    }
}
