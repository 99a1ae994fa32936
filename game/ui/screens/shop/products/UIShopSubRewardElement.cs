/// <summary>One of the things that come on top.</summary>
public partial class UIShopSubRewardElement : UIDataElement<RewardData>
{
    public UIItemElement itemElement;

    public override void Initialize(RewardData reward)
    {
        base.Initialize(reward);
        itemElement.Initialize(reward);
    }

    public override void Release()
    {
        base.Release();
        itemElement.Release();
    }
}
