/*
 * Hands a bound bool to the button's Interactable as it is.
 */
namespace QW.Binding;

public class ButtonInteractableSetter : ValueSetter<Button, bool>
{
    public override void UpdateTargetValue(Button target, bool value) => target.Interactable = value;
}
