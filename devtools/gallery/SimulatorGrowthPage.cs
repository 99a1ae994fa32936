/*
 * Shows UISimulatorGrowthPopup in the gallery for the data that GetStartingCreatureData returns.
 */
using Gallery;

namespace Devtools;

public class SimulatorGrowthPage : PopupPage<UISimulatorGrowthPopup>
{
    protected override object Param => new UISimulatorGrowthPopupParam { CreatureData = User.Creature.GetStartingCreatureData() };
}
