/*
 * Shows the growth popup for the player's starting creature.
 */
namespace Gallery;

public class CreatureGrowthPage : PopupPage<UICreatureGrowthPopup>
{
    protected override object Param => new UICreatureGrowthPopupParam(User.Creature.GetStartingCreatureData());
}
