/// <summary>The settings that the options and the profile share. Each change holds at once.</summary>
public static class SettingRows
{
    /// <summary>
    /// Connects the language button itself. The three switches are just handed out, and the caller
    /// has to tie them to the toggle methods below.
    /// </summary>
    public static SceneObject[] Layout(out UIToggleButton music, out UIToggleButton sound, out UIToggleButton vibration, out UIText language) =>
    [
        Row(LocalizeKey.Localize_Setting_1, Switch(out music)),
        Row(LocalizeKey.Localize_Setting_2, Switch(out sound)),
        Row(LocalizeKey.Localize_Setting_3, Switch(out vibration)),
        Row(LocalizeKey.Localize_Setting_4, Look.QuietButton(Place.Right(210, 62).Offset(-16, 0), clicked: OnLanguageClick).As(out language)),
    ];

    /// <summary>
    /// The row takes the preferred width of each text, which is why both captions give 0 as their
    /// width.
    /// </summary>
    public static SceneObject Version(Place place, out UIText version) => new("Version", place)
    {
        new RowLayout { Spacing = 8, Widths = Sizing.Preferred },
        Look.Caption(Place.Left(0, 30), LocalizeKey.Localize_Setting_5),
        Look.Caption(Place.Left(0, 30)).As(out version),
    };

    /// <summary>
    /// Stores the choice, applies it to the running sound and then moves the switch; leaving out a
    /// step would let the three disagree.
    /// </summary>
    public static void OnMusicToggle(UIToggleButton toggle, bool isOn)
    {
        Ini.IsMusicOn = isOn;
        SoundManager.Instance.SetMusicVolume(isOn ? 1 : 0);
        toggle.SetToggle(isOn, instant: false);
    }

    public static void OnSoundToggle(UIToggleButton toggle, bool isOn)
    {
        Ini.IsSoundOn = isOn;
        SoundManager.Instance.SetSoundVolume(isOn ? 1 : 0);
        toggle.SetToggle(isOn, instant: false);
    }

    public static void OnVibrationToggle(UIToggleButton toggle, bool isOn)
    {
        Ini.IsVibrationOn = isOn;
        // Has to come before Vibrate, so that the sample follows the new setting.
        VibrationManager.Instance.SetVibrationActive(isOn);
        // A sample of what is on from now on.
        VibrationManager.Instance.Vibrate();
        toggle.SetToggle(isOn, instant: false);
    }

    public static void OnLanguageClick() => UIPopupManager.Instance.OpenPopup<UILanguagePopup>();

    /// <summary>
    /// The key names the row and is its text as well. The text stops 250 short of the right edge,
    /// which leaves room for the widest control: the language button takes 210 + 16 = 226, a switch
    /// 96 + 26 = 122.
    /// </summary>
    static SceneObject Row(string name, SceneObject control) => new(name, Place.TopStrip(74))
    {
        Look.Cell(),
        Look.Number(Place.Fill.Inset(26, 0, 250, 4), name, Align.Left),
        control,
    };

    static SceneObject Switch(out UIToggleButton toggle) => Look.Switch(Place.Right(96, 44).Offset(-26, 1)).As(out toggle);
}
