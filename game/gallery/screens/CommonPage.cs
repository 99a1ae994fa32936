/*
 * Shows the common popup as the question whether to quit a battle, with both buttons; confirming
 * only raises a toast, as there is no battle to end.
 */
namespace Gallery;

public class CommonPage : PopupPage<UICommonPopup>
{
    protected override object Param => new UICommonPopupParam()
        .SetTitle(Localize.Get(LocalizeKey.Localize_Common_QuitBattle_Name))
        .SetMessage(Localize.Get(LocalizeKey.Localize_Common_QuitBattle_Desc))
        .SetConfirm(Localize.Get(LocalizeKey.Localize_Common_Confirm))
        .SetCancel(Localize.Get(LocalizeKey.Localize_Common_Cancel))
        .SetButton(ButtonFlags.Confirm | ButtonFlags.Cancel)
        .SetOnConfirm(() => UIToast.Show(Localize.Get(LocalizeKey.Localize_Common_EndBattle)));
}
