/*
 * Shows the popup for newly unlocked contents, here the dungeon.
 */
using KOL.Vantor.Table;

namespace Gallery;

public class UnlockContentsPage : PopupPage<UIUnlockContentsPopup>
{
    protected override object Param => new UIUnlockContentsPopupParam(new UnlockData(UnlockKey.Unlock_Dungeon));
}
