/// <summary>What is on the screen in the lobby and on the field.</summary>
public partial class UILobby : SceneUI
{
    public CanvasGroup canvasGroup;
    public UITopBar uiTopBar;
    [MayBeMissing] public UIStageInfo uiStageInfo;
    [MayBeMissing] public UIMission uiMission;

    bool isInitialized;

    /// <summary>Also after each change of field, when it is there already.</summary>
    public override void Initialize()
    {
        base.Initialize();
        uiTopBar.Initialize();
        // Once more from the start, so that nobody listens twice.
        if (isInitialized) ReleasePanels();
        isInitialized = true;
        if (uiStageInfo != null) uiStageInfo.Initialize();
        if (uiMission != null) uiMission.Initialize();
    }

    public override void Release()
    {
        base.Release();
        uiTopBar.Release();
        ReleasePanels();
        isInitialized = false;
    }

    public void Show() => canvasGroup.Alpha = 1;

    /// <summary>While a story is told. Everything goes on unseen.</summary>
    public void Hide() => canvasGroup.Alpha = 0;

    void ReleasePanels()
    {
        if (uiStageInfo != null) uiStageInfo.Release();
        if (uiMission != null) uiMission.Release();
    }
}
