/*
 * Lets GroupToggler switch the Enabled flag of single components, leaving their objects active.
 */
namespace UI;

/// <summary>Switches components on and off.</summary>
public class EnableToggler : GroupToggler<Component>
{
    protected override void Show(Component member, bool isOn) => member.Enabled = isOn;
    protected override bool IsShown(Component member) => member.Enabled;
}
