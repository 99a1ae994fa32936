/// <summary>One of the main things in a package, with its name.</summary>
public partial class UIShopMainRewardElement : UIDataElement<RewardData>
{
    public UISetterItemElement setter;

    public override void Initialize(RewardData reward)
    {
        base.Initialize(reward);
        setter.Set(reward);
    }
}
