public partial class UILanguagePopup
{
    /// <summary>
    /// Makes five rows, which Refresh then matches with Localize.SupportedLanguages.
    /// </summary>
    protected override SceneObject[] Layout() =>
    [
        Look.Shade(),
        Look.Dialog(480, spacing: 16, content:
        [
            Look.Header(LocalizeKey.Localize_Setting_4),
            .. Look.Elements(5, out uiElements),
            Look.Close(OnClosePopup),
        ]),
    ];
}
