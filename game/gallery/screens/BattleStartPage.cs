/*
 * Shows the battle start popup with the player's own profile and that of an npc.
 */
namespace Gallery;

public class BattleStartPage : PopupPage<UIBattleStartPopup>
{
    protected override object Param => new UIBattleStartPopupParam(PlayerProfile.TamerProfile, Table.Npc.GetData("Npc_10009").TamerProfileData, null);
}
