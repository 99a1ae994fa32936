/// <summary>The same settings as in the options.</summary>
public class UIPlayerInfoPopupSettingState : UINavPanel
{
    public UIText textVersion;
    public UIText textLanguage;
    public UIToggleButton uiToggleMusic;
    public UIToggleButton uiToggleSound;
    public UIToggleButton uiToggleVibration;

    public override void OnInitialize(IEventParam eventParam)
    {
        base.OnInitialize(eventParam);
        uiToggleMusic.Initialize(Ini.IsMusicOn, OnMusicToggle);
        uiToggleSound.Initialize(Ini.IsSoundOn, OnSoundToggle);
        uiToggleVibration.Initialize(Ini.IsVibrationOn, OnVibrationToggle);
        Localize.OnLanguageChanged += OnLanguageChanged;
        textVersion.text = App.Version;
        OnLanguageChanged();
    }

    public override void OnRelease()
    {
        base.OnRelease();
        uiToggleMusic.Release();
        uiToggleSound.Release();
        uiToggleVibration.Release();
        Localize.OnLanguageChanged -= OnLanguageChanged;
    }

    public void OnLanguageChanged() => textLanguage.text = Localize.Get(Localize.LanguageKey);

    public void OnMusicToggle(bool isOn) => SettingRows.OnMusicToggle(uiToggleMusic, isOn);

    public void OnSoundToggle(bool isOn) => SettingRows.OnSoundToggle(uiToggleSound, isOn);

    public void OnVibrationToggle(bool isOn) => SettingRows.OnVibrationToggle(uiToggleVibration, isOn);

    public void OnPromotionClick() => UIPopupManager.Instance.OpenPopup<UIPromotionRegisterPopup>();

    public override SceneObject Layout() => new("Setting", Place.Fill)
    {
        this,
        new SceneObject("Settings", Place.Fill.Inset(120, 24, 120, 104))
        {
            new ColumnLayout { Spacing = 10, Heights = Sizing.Fill },
            SettingRows.Layout(out uiToggleMusic, out uiToggleSound, out uiToggleVibration, out textLanguage),
        },
        SettingRows.Version(Place.BottomLeft(360, 30).Offset(130, 44), out textVersion),
        Look.QuietButton(Place.BottomRight(230, 62).Offset(-120, 28), LocalizeKey.Localize_PlayerInfo_Tab_14, OnPromotionClick).Named("Promotion"),
    };
}
