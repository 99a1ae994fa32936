/// <summary>One language to choose.</summary>
public partial class UILanguageElement : Component
{
    public UIText textName;
    public Image imagePanel;

    public SystemLanguage SystemLanguage { get; private set; }

    public void Initialize(SystemLanguage language)
    {
        SystemLanguage = language;
        Refresh();
    }

    public void Refresh()
    {
        textName.text = Localize.Get(Localize.GetLanguageKey(SystemLanguage));
        imagePanel.Sprite = SystemLanguage == Localize.Language ? spriteSelect : spriteUnselect;
    }

    public void OnLanguageClick()
    {
        // Must be set before the event goes out: UILanguagePopup answers by refreshing its rows,
        // which compare themselves with Localize.Language and would otherwise mark the old one.
        Localize.Language = SystemLanguage;
        GameEvent.LocalizeChange(SystemLanguage);
    }
}
