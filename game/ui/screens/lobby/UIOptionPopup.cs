/// <summary>The player's settings. Each change holds at once.</summary>
public partial class UIOptionPopup : BaseUIPopup
{
    public SceneObject goPromotion;
    public UIText textVersion;
    public UIText textUid;
    public UIText textLanguage;
    public UIToggleButton uiToggleMusic;
    public UIToggleButton uiToggleSound;
    public UIToggleButton uiToggleVibration;

    public override void Initialize()
    {
        base.Initialize();
        // Each toggle starts from the stored setting and gets the handler for its changes. Release
        // lets go of the same three, so a toggle added here belongs there too.
        uiToggleMusic.Initialize(Ini.IsMusicOn, OnMusicToggle);
        uiToggleSound.Initialize(Ini.IsSoundOn, OnSoundToggle);
        uiToggleVibration.Initialize(Ini.IsVibrationOn, OnVibrationToggle);
        Refresh();
        // Called once by hand, so that the promotion button is right from the start.
        EachFrame();
        EventManager.LogEvent.Send(EventName.LogCheckPoint.TouchEvent, TOUCH_EVENT_TYPE.Setting, "");
    }

    public override void Release()
    {
        base.Release();
        uiToggleMusic.Release();
        uiToggleSound.Release();
        uiToggleVibration.Release();
    }

    public override void Refresh()
    {
        base.Refresh();
        textVersion.text = App.Version;
        textUid.text = User.Account.UserId;
        // The language's own name is a text like others, looked up by the key of the current
        // language.
        textLanguage.text = Localize.Get(Localize.LanguageKey);
    }

    /// <summary>
    /// The toggle goes along with the new value because SettingRows does the work for the row, here
    /// as for sound and vibration.
    /// </summary>
    public void OnMusicToggle(bool isOn) => SettingRows.OnMusicToggle(uiToggleMusic, isOn);

    public void OnSoundToggle(bool isOn) => SettingRows.OnSoundToggle(uiToggleSound, isOn);

    public void OnVibrationToggle(bool isOn) => SettingRows.OnVibrationToggle(uiToggleVibration, isOn);

    public void OnLanguageClick() => SettingRows.OnLanguageClick();

    public void OnUidClick()
    {
        // Copies what is on the screen, which Refresh took from the account.
        Clipboard.Text = textUid.text;
        UIToast.Show(Localize.Get(LocalizeKey.Localize_Toast_15));
    }

    public void OnPromotionClick() => UIPopupManager.Instance.OpenPopup<UIPromotionRegisterPopup>();

    /// <summary>
    /// Asked anew on each call and not only in Refresh, so the button goes away once the user is
    /// authorized, without anyone refreshing the popup.
    /// </summary>
    protected override void EachFrame() => goPromotion.Active = !App.IsAuthorizedUser;
}
