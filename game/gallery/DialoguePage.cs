/*
 * Shows the dialogue popup, which Param supplies with two fixed keys.
 */
namespace Gallery;

public class DialoguePage : PopupPage<UIDialoguePopup>
{
    public override string Hint => "A tap shows the whole line, the next one goes on.";

    protected override object Param => new UIDialoguePopupParam("Npc_10002", "01010101");
}
