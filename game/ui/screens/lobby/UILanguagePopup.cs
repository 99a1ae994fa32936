/// <summary>
/// Lists the supported languages and marks the current one. A click on a row raises the language
/// event, which returns here and refreshes all rows. Release must undo the subscription made in
/// Initialize, or a closed popup would go on listening.
/// </summary>
public class UILanguagePopupParam;

/// <summary>Lets the player choose the language of the game.</summary>
public partial class UILanguagePopup : BaseUIPopup<UILanguagePopupParam>
{
    public UILanguageElement[] uiElements;

    public override void Initialize()
    {
        base.Initialize();
        GameEvent.OnLocalizeChanged += OnLocalizeChanged;
        Refresh();
    }

    public override void Release()
    {
        GameEvent.OnLocalizeChanged -= OnLocalizeChanged;
        base.Release();
    }

    public override void Refresh()
    {
        base.Refresh();
        UIUtility.ActivateElements(uiElements, Localize.SupportedLanguages, (_, element, language) => element.Initialize(language));
    }

    void OnLocalizeChanged(SystemLanguage language) => Refresh();
}
