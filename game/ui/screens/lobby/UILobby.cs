/// <summary>What is on the screen in the lobby and on the field.</summary>
public partial class UILobby : SceneUI
{
    public CanvasGroup canvasGroup;
    public UITopBar uiTopBar;
    public UIStageInfo uiStageInfo;
    public UIMission uiMission;
    public UIEntity[] uiMenus;

    bool isInitialized;
    int hiders;

    /// <summary>Also after each change of field, when it is there already.</summary>
    public override void Initialize()
    {
        base.Initialize();
        uiTopBar.Initialize();
        // Once more from the start, so that nobody listens twice.
        if (isInitialized) ReleasePanels();
        isInitialized = true;
        uiStageInfo.Initialize();
        uiMission.Initialize();
        foreach (var menu in uiMenus) menu.Initialize();
    }

    public override void Release()
    {
        base.Release();
        uiTopBar.Release();
        ReleasePanels();
        isInitialized = false;
    }

    /// <summary>While a story is told. Everything goes on unseen, until all who hid it have shown it again.</summary>
    public void Hide()
    {
        hiders++;
        canvasGroup.Alpha = 0;
    }

    public void Show()
    {
        hiders = Math.Max(0, hiders - 1);
        if (hiders == 0) canvasGroup.Alpha = 1;
    }

    /// <summary>The scene may go while the lobby is shown.</summary>
    protected override void WhenDestroyed()
    {
        if (isInitialized) ReleasePanels();
    }

    void ReleasePanels()
    {
        uiStageInfo.Release();
        uiMission.Release();
        foreach (var menu in uiMenus) menu.Release();
    }
}
