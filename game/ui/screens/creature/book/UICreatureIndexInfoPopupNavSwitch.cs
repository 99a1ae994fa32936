/// <summary>What the book knows about a creature.</summary>
public class UICreatureIndexInfoPopupNavSwitch : UINavSwitch<UICreatureIndexInfoPopupNavSwitch.State>
{
    public enum State { Basic, Special, Mission }
}
