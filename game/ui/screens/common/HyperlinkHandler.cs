/// <summary>Opens the links of the text on its object: <c>&lt;link=https://...&gt;</c>.</summary>
public class HyperlinkHandler : Component, IPointerClick
{
    static readonly string surveyHost = new Uri(LinkHelper.URL_Survey).Host;

    [MayBeMissing] public Label tmpText;

    public void OnPointerClick(PointerEvent eventData)
    {
        // Ends here without a label, or when LinkAt gives null because the press hit no link.
        if (tmpText == null || tmpText.LinkAt(eventData.World) is not { } address) return;
        Browser.Open(address);
        // Looks for the host alone, so another page of the survey's host counts as well as
        // URL_Survey itself.
        if (!address.Contains(surveyHost)) return;
        User.Mail.OnClickSurvey();
        EventManager.UI.Send(EventName.Mail.ClickSurvey);
    }

    protected override void WhenCreated()
    {
        // A label that was set beforehand is kept.
        if (tmpText == null) tmpText = Get<Label>();
        if (tmpText != null) tmpText.TakesPointer = true;
    }
}
