/*
 * Loads the lobby scene, brings its managers up and starts the first field; leaving releases them
 * again. The managers are initialised only after the scene has loaded and the root is refreshed,
 * and the field comes after them all. From then on GameManager holds the field or battle.
 */
using Vantor;

/// <summary>Where the game is played: fields and battles take turns in this scene.</summary>
public class LobbySceneState : BaseGameState
{
    public override void OnEnter()
    {
        base.OnEnter();
        // Run isn't awaited, so OnEnter returns while the scene is still loading. StartFailure is
        // given the task to follow.
        StartFailure.ShownFor(Run()).Forget();
    }

    public override void OnExit()
    {
        TutorialManager.Instance.Release();
        UnitManager.Instance.Release();
        InputManager.Instance.Release();
        UnlockManager.Instance.Release();
        SoundManager.Instance.Release();
        PvPManager.Instance.Release();
        CameraManager.Instance.Release();
        UIMenuManager.Instance.Release();
        OfflineManager.Instance.Release();
        RechargeManager.Instance.Release();
        // This leaves the field or battle that is still held, so its OnExit runs before UIManager
        // and BuffManager are released, but after UnitManager and CameraManager.
        GameManager.Instance.Release();
        UIManager.Instance.Release();
        BuffManager.Instance.Release();
        PackageManager.Instance.Release();
        VisualEffectManager.Instance.Release();
        base.OnExit();
    }

    static async Task Run()
    {
        await UtilScene.RunAsync("LobbyScene");
        RootManager.RefreshRoot();
        EventManager.LogEvent.Send(EventName.FTUE.App.LobbySceneStart);
        User.Creature.TrySetDefault();

        TutorialManager.Instance.Initialize();
        UnitManager.Instance.Initialize();
        InputManager.Instance.Initialize();
        UnlockManager.Instance.Initialize();
        PvPManager.Instance.Initialize();
        UIMenuManager.Instance.Initialize();
        OfflineManager.Instance.Initialize();
        RechargeManager.Instance.Initialize();
        // Creates the state machine, without which the Transition below throws.
        GameManager.Instance.Initialize();
        UIManager.Instance.Initialize();
        BuffManager.Instance.Initialize();
        PackageManager.Instance.Initialize();
        VisualEffectManager.Instance.Initialize();
        TaskManager.Instance.Initialize();
        // What was paid for and came late. The product may have left the shop since.
        BillingService.BillingManager.Instance.GrantLatePurchases(static shopKey => Logic.Shop.Purchase(User.Shop.GetShopData(shopKey) ?? new ShopData(shopKey)));

        // The OnEnter of the field runs inside this call, so what it needs must be ready by now.
        GameManager.Instance.Transition(new FieldState(User.Stage.FieldLevel));
        Loop.Hurries = false;
    }
}
