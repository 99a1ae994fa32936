/*
 * Opens the small creature popup for "Creature_10010".
 */
namespace Gallery;

public class CreatureInfoMiniBasePage : PopupPage<UICreatureInfoMiniBasePopup>
{
    protected override object Param => new UICreatureInfoMiniBasePopupParam("Creature_10010");
}
