/// <summary>Shows the text of a key on the label of its object, in the language of the player.</summary>
public class LocalizedTextComponent : Component
{
    [MayBeMissing] public Label text;
    public string localizeKey = "";

    protected override void WhenEnabled()
    {
        if (text == null) text = Get<Label>();
        Localize.OnLanguageChanged += OnLocalizeChanged;
        // The language may have changed while it was hidden.
        OnLocalizeChanged();
    }

    protected override void WhenDisabled() => Localize.OnLanguageChanged -= OnLocalizeChanged;

    void OnLocalizeChanged() => text.Text = Localize.Get(localizeKey);
}
