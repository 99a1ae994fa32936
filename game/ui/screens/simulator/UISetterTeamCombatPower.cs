/*
 * Shows a team's combat power as a number with two decimals.
 */
namespace UI;

public class UISetterTeamCombatPower : UISetter
{
    public Label txtCp;

    public void Set(float cp) => SetText(txtCp, cp.ToString("F2"));
}
