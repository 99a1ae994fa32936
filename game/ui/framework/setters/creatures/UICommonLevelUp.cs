/// <summary>Lets something grow for what it costs. The layout's owner gives the button its action.</summary>
public partial class UICommonLevelUp : UIEntity
{
    public SceneObject goRedDot;
    public UIDetailPrice[] uiPrices;
    public ButtonGrayscale button;

    public void Refresh(Price[] prices, bool available, bool isMax)
    {
        UIUtility.ActivateElements(uiPrices, prices, (_, element, price) => element.Refresh(price));
        var isEnabled = available && !isMax;
        button.SetEnable(isEnabled);
        goRedDot.Active = isEnabled;
    }
}
