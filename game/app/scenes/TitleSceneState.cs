using BillingService;
using Vantor;

/// <summary>Brings up everything that goes on for the whole run, then leads to the prologue or the lobby.</summary>
public partial class TitleSceneState : BaseGameState
{
    /// <summary>Shows what is being done, and how far it is.</summary>
    public UITitlePopup UITitlePopup { get; private set; }

    public override void OnEnter()
    {
        base.OnEnter();
        StartFailure.ShownFor(Run()).Forget();
    }

    public override void OnExit()
    {
        UIPopupManager.Instance.ClearPopup();
        base.OnExit();
    }

    async Task Run()
    {
        // Both take a while to answer.
        FirebaseManager.Instance.Initialize();
        var network = AsksTheNetwork();

        await UtilScene.RunAsync("TitleScene");
        RootManager.RefreshRoot();
        UITitlePopup = UIPopupManager.Instance.OpenPopup<UITitlePopup>();

        await CheckNetworkConnection(network);
        await LoadExternalManager();
        await LoadInternalManager();
        await StartAppSession();
        await Read(noNetwork);
        await TellOfDamagedSave();
        EventManager.LogEvent.Send(EventName.FTUE.App.LoadingComplete);

        if (IsPrologueDue) Owner.SetNextStateImmediately<PrologueSceneState>();
        else Owner.SetNextStateImmediately<LobbySceneState>();
    }

    static bool IsPrologueDue => !App.PrologueDisabled && !Ini.HasPrologueFinished && User.Creature.GetOwnCreatureCount() < 1;

    void Progress(float progress) => UITitlePopup.SetProgress(progress);

    /// <param name="text">A key.</param>
    void Progress(string text, float progress)
    {
        UITitlePopup.SetLoading(Localize.Get(text));
        Progress(progress);
    }

    async Task LoadInternalManager()
    {
        Progress(LocalizeKey.Localize_InitializeInternalManager, 1);
        BillingManager.Instance.Initialize();
        ResourceManager.Instance.Initialize();
        DataManager.Instance.Initialize();
        HeadStart.Field(User.Stage.TableFieldData);
        DataBackupManager.Instance.Initialize();
        TimeManager.Instance.Initialize();
        NotificationBadge.Initialize();
        SoundManager.Instance.Initialize();
        ObjectManager.Instance.Initialize();
        LogEventListener.Instance.Initialize();
        VibrationManager.Instance.Initialize();
        await Tasks.NextFrame();
    }

    static async Task StartAppSession()
    {
        LogPrefs.UpdateAppSession();
        Analytics.Initialize();
        EventManager.LogEvent.Send(EventName.LogCheckPoint.SessionStart);
        // Both are past, but only now is it known whether this is the player's first session.
        EventManager.LogEvent.Send(EventName.FTUE.App.TitleSceneStart);
        EventManager.LogEvent.Send(EventName.FTUE.App.LoadingStart);
        await Tasks.NextFrame();
    }

    /// <summary>There is time for each picture as long as a player reads.</summary>
    static async Task Read(Task popup)
    {
        if (popup.IsCompletedSuccessfully) return;
        Loop.Hurries = false;
        await popup;
        Loop.Hurries = true;
    }

    /// <summary>Until the player has read it.</summary>
    static async Task TellOfDamagedSave()
    {
        if (SaveTrouble.Found is not { } text) return;
        var told = new UICommonPopupParam()
            .SetTitle(Localize.Get(LocalizeKey.Localize_Common_Caution))
            .SetMessage(Localize.Get(text))
            .SetConfirm(Localize.Get(LocalizeKey.Localize_Common_Confirm))
            .SetButton(ButtonFlags.Confirm);
        await Read(UIPopupManager.Instance.OpenPopup<UICommonPopup>(told).ToTask());
    }
}
