/*
 * Hands over a creature by way of a purchase that costs nothing. Initialize turns the creature's
 * key into a reward of one item and shows the free price; OnGetClick starts the purchase, and its
 * callback grants the reward and closes the popup. The close button keeps the inherited
 * OnCloseClick, which closes without granting anything.
 */
using KOL.Vantor.Table;

public class UICreatureInfoMiniCapturePopupParam(string creatureKey) : UICreatureInfoMiniBasePopupParam(creatureKey);

/// <summary>Offers the creature: it is the player's as soon as they take it.</summary>
public class UICreatureInfoMiniCapturePopup : UICreatureInfoMiniBasePopup
{
    public UIPrice uiPrice;

    public TableCreatureData TableCreatureData => tableCreatureData;
    public TableRarityData TableRarityData => tableCreatureData.TableRarityData;
    public RewardData RewardData { get; private set; }

    public override void Initialize()
    {
        base.Initialize();
        RewardData = RewardData.Create(Table.Item.Convert(Param.CreatureKey), 1);
        uiPrice.Refresh(Price.Free);
    }

    public void OnGetClick() => PurchaseManager.Buy(Price.Free, RSN.FieldCapture, Param.CreatureKey, () =>
    {
        // Rewards still waiting in the shared manager are cleared first, so that this receives
        // only the creature.
        RewardManager.Instance.ClearRewards().AddReward(RewardData).Receive(RSN.CaptureSuccess, "").Sync(SyncType.Immediately);
        OnClosePopup();
    });

    protected override string Title => LocalizeKey.Localize_Common_ClaimItem;

    protected override SceneObject Button(Place place) => Look.PriceButton(place, out uiPrice, OnGetClick).Named("Get");
}
