/// <summary>
/// Lets the player type a name, stores it and tells whoever asked for the popup. Enter and the
/// button both lead to OnSubmitClick, which renames the account, redraws the names on show and
/// opens a short wait. When that wait closes, OnLoadingFinished starts the upload, raises
/// OnRenameCompleted and closes this popup.
/// </summary>
public delegate void RenameHandler();

public class UINicknamePopupParam
{
    public RenameHandler onRenameCompleted;
}

/// <summary>What other players call the player.</summary>
public class UINicknamePopup : BaseUIPopup<UINicknamePopupParam>
{
    /// <summary>
    /// Limits what is typed, so spaces that are trimmed off later count too.
    /// </summary>
    public const int LongestName = 16;

    public TextInput inputNickname;

    public event RenameHandler OnRenameCompleted;

    public override void Initialize()
    {
        base.Initialize();
        // Adding null is harmless, so the popup also opens without a parameter or a handler.
        OnRenameCompleted += Param?.onRenameCompleted;
        CanvasInput.Selected = inputNickname.SceneObject;
    }

    public override void Release()
    {
        base.Release();
        // Otherwise a popup that is initialized again would call the earlier handlers as well,
        // since Initialize adds to them.
        OnRenameCompleted = null;
    }

    public void OnSubmitClick()
    {
        if (string.IsNullOrWhiteSpace(inputNickname.Text))
        {
            // The press took the cursor away.
            CanvasInput.Selected = inputNickname.SceneObject;
            return;
        }
        // Another Enter would do it all again.
        CanvasInput.Selected = null;
        // Comes before the loops below, which redraw the names. Outer spaces are dropped: " Ann "
        // is stored as "Ann".
        User.Account.Rename(inputNickname.Text.Trim());
        foreach (var info in World.FindAll<UITamerInfo>()) info.RefreshNickname(PlayerProfile.ShownName);
        foreach (var tamer in World.FindAll<UILocalCharacter>()) tamer.Refresh();
        UIPopupManager.Instance.OpenPopup<UIFakeLoadingPopup>(new UIFakeLoadingPopupParam { OnLoadingFinished = OnLoadingFinished });
    }

    /// <summary>Others learn of it later.</summary>
    public void OnLoadingFinished()
    {
        // Not awaited, so the handlers and the closing don't wait for the upload to end.
        PvPManager.Instance.Upload().Forget();
        // Raised before closing, because Release drops the handlers.
        OnRenameCompleted?.Invoke();
        OnClosePopup();
    }

    protected override SceneObject[] Layout() =>
    [
        Look.Shade(),
        Look.Dialog(560,
        [
            Look.Header(LocalizeKey.Localize_Rename_Tab_1),
            Look.Field(Place.TopStrip(56), inputNickname = new TextInput { MaxLength = LongestName, Submitted = _ => OnSubmitClick() }),
            Look.Buttons(Look.MainButton(Place.Left(230, 72), LocalizeKey.Localize_Common_Confirm, OnSubmitClick).Named("Submit").PaleUntil(inputNickname)),
            Look.Close(OnClosePopup),
        ]),
    ];
}
