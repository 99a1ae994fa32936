/*
 * Offers the next step of room at the prices in the table row of the player's current step. Either
 * button goes through Buy, which asks whether the price can be paid and gives UpgradeSlot to the
 * purchase as its callback. UpgradeSlot raises the step, closes the popup and sends OnPurchase, on
 * which the creature popup refreshes.
 */
using KOL.Vantor.Table;

/// <summary>Sells room for more creatures, for gold or for gems.</summary>
public partial class UICreatureStorageExpandPopup : BaseUIPopup
{
    public UIPrice goldPrice;
    public UIPrice gemPrice;
    public UIText textRoom;

    public override CurrencyState[] Currencies => CurrencyState.GoldAndGem;

    /// <summary>
    /// Looked up at each use, so it follows slotStep once that has been raised.
    /// </summary>
    public TableCreatureSlotData TableCreatureSlot => Table.CreatureSlot.GetData(User.Creature.slotStep);
    public Price GoldPrice => TableCreatureSlot.GoldPrice();
    public Price GemPrice => TableCreatureSlot.GemPrice();

    public override void Initialize()
    {
        base.Initialize();
        Refresh();
        LOG.FTUES.Send(LOG.FIRST.OPEN_SLOT_EXPAND);
    }

    public override void Refresh()
    {
        base.Refresh();
        goldPrice.Refresh(GoldPrice);
        gemPrice.Refresh(GemPrice);
        // If the table has no row for the next step, nothing stands after the arrow.
        textRoom.text = $"{TableCreatureSlot.slotCount}  >  {Table.CreatureSlot.GetData(User.Creature.slotStep + 1)?.slotCount}";
    }

    public void OnBtnGoldPrice() => Buy(GoldPrice);

    public void OnBtnGemPrice() => Buy(GemPrice);

    public void UpgradeSlot()
    {
        User.Creature.UpgradeSlot();
        OnClosePopup();
        // Sent after the step is raised, so that listeners read the new room.
        EventManager.Send(EventName.UICreatureSlotExpand.OnPurchase);
        LOG.FTUES.Send(LOG.FIRST.EXPAND_CREATURE_SLOT);
    }

    void Buy(Price price)
    {
        if (PurchaseManager.CanPurchase(price)) PurchaseManager.Buy(price, RSN.AddCreatureSlot, "", UpgradeSlot);
    }
}
