/// <summary>A reward in the smallest form. Pressed, it tells its name.</summary>
public partial class UISetterReward : UISetter
{
    public Image imageIcon;
    public Label textAmount;
    public RewardData Data;

    public void Set(RewardData data)
    {
        Data = data;
        imageIcon.Sprite = data.GetSprite();
        textAmount.Text = TextFormat.REWARD_AMOUNT_FORMAT + UtilNumber.ToString(data.Amount, 2);
    }

    public void OnClick() => UIPopoverManager.Instance.Show(Localize.Get(Data.GetName()), Transform.Position);
}
