/// <summary>
/// Shows the crystal that was made and its amount, both taken from Param, which has to be set
/// before Initialize refreshes. It borrows the element of the mixer and lends it a title as
/// textName, so that OnRefresh of the element writes the name too.
/// </summary>
public class UICrystalMixerRewardPopupParam(RewardData reward)
{
    public RewardData Reward = reward;
}

/// <summary>What came out of the mixer.</summary>
public class UICrystalMixerRewardPopup : BaseUIPopup<UICrystalMixerRewardPopupParam>
{
    public UIPotionItemElement rewardPotion;

    public override void Initialize()
    {
        base.Initialize();
        Refresh();
    }

    public override void Refresh()
    {
        base.Refresh();
        // The lookup is in the currency table, so TypeKey has to be a currency key.
        rewardPotion.OnRefresh(Table.Currency.GetData(Param.Reward.TypeKey), Param.Reward.Amount);
    }

    /// <summary>
    /// Look.Element has to stay before the title: it sets rewardPotion, and the title then writes
    /// into its textName.
    /// </summary>
    protected override SceneObject[] Layout() =>
    [
        Look.Shade(),
        Look.Dialog(460,
        [
            Look.Header(LocalizeKey.Localize_Common_Claimed),
            new SceneObject("Stage", Place.TopStrip(200))
            {
                // A press would choose the crystal in the mixer below.
                new CanvasGroup { TakesInput = false },
                Look.Rays(Place.Center(260, 260)),
                Look.Stars(Place.Center(0, 0)),
                Look.Element(Place.Center(130, 140), out rewardPotion),
            },
            Look.Title(Place.TopStrip(40)).As(out rewardPotion.textName),
            Look.Buttons(Look.MainButton(Place.Left(230, 72), LocalizeKey.Localize_Common_Confirm, OnClosePopup)),
        ]),
    ];
}
