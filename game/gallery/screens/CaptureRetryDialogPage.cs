/*
 * Shows the dialog for another try at a capture, with fixed numbers.
 */
namespace Gallery;

public class CaptureRetryDialogPage : PopupPage<UICaptureRetryDialogPopup>
{
    /// <summary>
    /// The rate 0.46 is given twice, as a number and as CaptureRateData, and both must agree.
    /// </summary>
    protected override object Param => new UICaptureRetryDialogPopupParam("Creature_10006", 2, 0.4f, 0.46f, CaptureRateData.Create(0.46f), Table.CreatureEvo.GetDataByAscend("Creature_10006", 0), null);
}
