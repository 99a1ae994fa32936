/*
 * Shows the warning popup with the text on unlocking a creature; either answer just closes a popup
 * through the manager.
 */
namespace Gallery;

public class WarningPage : PopupPage<UIWarningPopup>
{
    protected override object Param => new UIWarningPopupParam
    {
        msg = Localize.Get(LocalizeKey.Localize_Common_CreatureUnlockDesc),
        onOkClick = UIPopupManager.Instance.ClosePopup,
        onNoClick = UIPopupManager.Instance.ClosePopup,
    };
}
