using Vantor;

public class UIPromotionRegisterPopupParam;

/// <summary>Who knows the password joins the list of those with more rights.</summary>
public class UIPromotionRegisterPopup : BaseUIPopup<UIPromotionRegisterPopupParam>
{
    const string PasswordSetting = "PROMOTION_PASSWORD";

    /// <summary>Set from outside; as long as it is empty, nothing that is typed is right.</summary>
    readonly string password = FirebaseManager.Instance.GetRemoteConfigString(PasswordSetting);

    public TextInput inputNickname;

    public override void Initialize()
    {
        base.Initialize();
        CanvasInput.Selected = inputNickname.SceneObject;
    }

    public void OnSubmitClick()
    {
        // The press took the cursor away.
        CanvasInput.Selected = inputNickname.SceneObject;
        if (string.IsNullOrEmpty(inputNickname.Text)) return;
        if (inputNickname.Text == password) RegisterAdmin(User.Account.UserId).Forget();
        else UIToast.Show(Localize.Get(LocalizeKey.Localize_Toast_16));
    }

    async Task RegisterAdmin(string newId)
    {
        if (await FirebaseManager.Instance.AddAdmin(newId))
        {
            UIToast.Show(Localize.Get(LocalizeKey.Localize_Toast_18));
            DataBackupManager.Instance.SyncUserData();
        }
        else UIToast.Show(Localize.Get(LocalizeKey.Localize_Toast_17));
        if (IsActive) OnClosePopup();
    }

    protected override SceneObject[] Layout() =>
    [
        Look.Shade(),
        Look.Dialog(560,
        [
            Look.Header(LocalizeKey.Localize_PlayerInfo_Tab_14),
            Look.Field(Place.TopStrip(56), inputNickname = new TextInput { Submitted = _ => OnSubmitClick() }),
            Look.Buttons(Look.MainButton(Place.Left(230, 72), LocalizeKey.Localize_Common_Confirm, OnSubmitClick).Named("Submit").PaleUntil(inputNickname)),
            Look.Close(OnClosePopup),
        ]),
    ];
}
