/// <summary>A speech bubble over a unit.</summary>
public class UIActorHudTalk : UIEntity
{
    public Unit Owner { get; private set; }

    public void Initialize(Unit owner)
    {
        Initialize();
        Owner = owner;
        // The bubble starts hidden, until somebody calls Toggle(true).
        Toggle(false);
    }

    public string Text { get; private set; }

    /// <summary>
    /// Doesn't show the bubble by itself; it returns the bubble so that Toggle can follow in the
    /// same expression.
    /// </summary>
    public UIActorHudTalk SetText(string text)
    {
        Text = text;
        return this;
    }

    public UIActorHudTalk Toggle(bool isOn)
    {
        SetActive(isOn);
        return this;
    }
}
