/*
 * Shows UISimulatorFormationPopup in the gallery with a newly made, unfilled parameter.
 */
using Gallery;

namespace Devtools;

public class SimulatorFormationPage : PopupPage<UISimulatorFormationPopup>
{
    protected override object Param => new UISimulatorFormationPopupParam();
}
