/// <summary>Says that a creature has its place already.</summary>
public partial class UISetterEquipped : UISetter
{
    public ActiveToggler toggler;

    public void Set(bool isEquipped) => SetToggle(toggler, isEquipped);
}
