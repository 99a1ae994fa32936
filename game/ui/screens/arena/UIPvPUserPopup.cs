/// <summary>The arena: whom one can fight there.</summary>
public partial class UIPvPUserPopup : BaseUIPopup
{
    const string ReadFailed = "Exception: the cloud database can't be read.", Uploaded = "Completed to upload.", UploadFailed = "Failed to upload!";

    /// <summary>It stays after a read that failed.</summary>
    public SceneObject goLoading;
    public UIPvPUserElement[] uiElements;

    List<PvPUserData> m_PvPDatas = [];

    public override void Initialize()
    {
        base.Initialize();
        // Nothing is shown before the first read is done. Later reads leave the old opponents in
        // place until new ones arrive.
        foreach (var element in uiElements) element.SceneObject.Active = false;
        Refresh();
    }

    /// <summary>
    /// Nobody can await this or catch what it throws, so a failed read is caught, logged and told
    /// here.
    /// </summary>
    public override async void Refresh()
    {
        base.Refresh();
        goLoading.Active = true;
        try
        {
            m_PvPDatas = await PvPManager.Instance.GetOpponents();
        }
        catch (Exception error)
        {
            EngineLog.Warning($"The opponents can't be read: {error.Message}");
            // The popup may have been closed during the wait; then only the log hears of it.
            if (IsActive) UIToast.Show(ReadFailed);
            return;
        }
        if (!IsActive) return;
        UIUtility.ActivateElements(uiElements, m_PvPDatas, static (_, element, opponent) => element.Initialize(opponent));
        goLoading.Active = false;
    }

    public void OnRefreshClick() => Refresh();

    /// <summary>
    /// Borrows the loading caption while the save is sent. The score is submitted after the upload
    /// whether or not that succeeded, and the toast is shown even if the popup has been closed
    /// meanwhile.
    /// </summary>
    public async void OnWriteClick()
    {
        goLoading.Active = true;
        var isWritten = await PvPManager.Instance.Upload();
        if (IsActive) goLoading.Active = false;
        RankingManager.Instance.SubmitScore();
        UIToast.Show(isWritten ? Uploaded : UploadFailed);
    }

    public void OnRankingClick() => UIPopupManager.Instance.OpenPopup<UIRankingPopup>();

    /// <summary>
    /// The callback does nothing, as this list shows no name that the popup itself would have to
    /// renew.
    /// </summary>
    public void OnRenameClick() => UIPopupManager.Instance.OpenPopup<UINicknamePopup>(new UINicknamePopupParam { onRenameCompleted = static () => { } });
}
