/*
 * Shows the popup for a creature received, with its new mark off.
 */
namespace Gallery;

public class NewCreatureGetPage : PopupPage<UINewCreatureGetPopup>
{
    protected override object Param => new UINewCreatureGetPopupParam("Creature_10025", isNew: false);
}
