/*
 * Shows the popup for the tamer's rise from level 4 to 5.
 */
namespace Gallery;

public class TamerLevelupPage : PopupPage<UITamerLevelupPopup>
{
    protected override object Param => new UITamerLevelupPopupParam(4, 5);
}
