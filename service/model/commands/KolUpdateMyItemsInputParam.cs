/*
 * Changes the amounts of a player's items by a list of updates, whatever class the items have.
 * CheckParameter refuses a missing or empty list, CheckCondition compares the updates with the
 * inventory without changing it, and Handle applies them in their order. IgnoreNotEnoughError
 * switches the comparison off and makes Handle spend at most what is held.
 */
namespace KOL.Base.Test;

/// <summary>
/// Lets code reach the items without knowing the game's data type.
/// </summary>
public interface IKolUpdateMyItemsInputParam
{
    /// <summary>
    /// A negative AmountChange takes, zero or more gives.
    /// </summary>
    KolItemUpdate[] Items { get; set; }
    /// <summary>Takes what there is instead of failing.</summary>
    bool IgnoreNotEnoughError { get; set; }
}

/// <summary>Gives and takes items of any class.</summary>
public class KolUpdateMyItemsInputParam<U> : KolCommandInputParam<U, KolCommandDefaultOutputParam>, IKolUpdateMyItemsInputParam where U : KolUserGameData
{
    public virtual KolItemUpdate[] Items { get; set; }
    public virtual bool IgnoreNotEnoughError { get; set; }

    public override CheckParamResult CheckParameter() => Items is { Length: > 0 } ? CheckParamResult.Success() : CheckParamResult.Fail("Item is null or length=0.");

    /// <summary>
    /// A failed check leaves by an exception from Check, so the returned dictionary is always
    /// empty.
    /// </summary>
    public override Dictionary<ushort, string> CheckCondition(U data)
    {
        if (!IgnoreNotEnoughError)
            foreach (var update in Items) Check(update, data.Inventory);
        return [];
    }

    void Check(KolItemUpdate update, KolInventory inventory)
    {
        var type = update.Type;
        var isGain = update.AmountChange >= BigNum.Zero;
        var isAlwaysThere = IsConsumableOrCash(type);
        // Other items need not exist before a gain, because Handle makes them. Cash and
        // consumables go on, since their entry has to be there even for a gain.
        if (!isAlwaysThere && isGain) return;
        var which = $"Type : {type.Name}, Id : {update.Id}";
        var item = GetItem<KolItem>(type, update.Id, inventory)
            ?? throw new InvalidOperationException((isAlwaysThere ? "Inventory is not initialized. " : "Item is not exist. ") + which);
        if (item is KolUnstackableItem) throw new InvalidOperationException($"Resource item amount cannot be negative. {which}");
        // The three number types are brought to one, so that a single comparison with AmountChange
        // is enough.
        var quantity = item switch
        {
            ISpendable<long> counted => counted.GetQuantity(),
            ISpendable<int> counted => counted.GetQuantity(),
            ISpendable<BigNum> counted => counted.GetQuantity(),
            _ => throw new InvalidOperationException($"Update item should inherit ISpendable. {which}."),
        };
        // With 3 held, a change of -5 fails because 3 is less than 5. With 5 held it passes, as
        // taking everything is allowed.
        if (!isGain && quantity < -update.AmountChange) throw new InvalidOperationException($"Insufficient items. {which}, Amount : {update.AmountChange}.");
    }

    public override KolCommandDefaultOutputParam Handle(ref U data, KolCommandHelper helper)
    {
        foreach (var update in Items)
        {
            var item = GetItem<KolItem>(update.Type, update.Id, data.Inventory);
            // Without this, taking an unstackable item that the player hasn't got would make one
            // and put it into the inventory.
            if (item is null && update.AmountChange < BigNum.Zero && KolInventory.FamilyOf(update.Type) == ItemFamily.Unstackable) continue;
            // A new item gets its change like a held one. An item that is no ISpendable matches no
            // case, so for it being made is all that happens.
            switch (item ?? Make(update, data.Inventory, helper))
            {
                case ISpendable<long> counted: Change(counted, Whole(update, long.MaxValue), 0, value => -value); break;
                case ISpendable<int> counted: Change(counted, (int)Whole(update, int.MaxValue), 0, value => -value); break;
                case ISpendable<BigNum> counted: Change(counted, update.AmountChange, BigNum.Zero, value => -value); break;
            }
        }
        return new KolCommandDefaultOutputParam();
    }

    /// <summary>
    /// T is known only as comparable, so zero and the negation are passed in. Spend takes a
    /// positive price, hence the change of sign.
    /// </summary>
    void Change<T>(ISpendable<T> item, T change, T zero, Func<T, T> negate) where T : struct, IComparable<T>
    {
        if (change.CompareTo(zero) >= 0)
        {
            item.Receive(change);
            return;
        }
        var price = negate(change);
        var held = item.GetQuantity();
        // With the flag set, a change of -5 against 3 held spends 3. Otherwise the full price goes
        // to Spend.
        item.Spend(IgnoreNotEnoughError && held.CompareTo(price) < 0 ? held : price);
    }

    /// <summary>
    /// The id is set first, so the item is never in the inventory without it.
    /// </summary>
    static KolItem Make(KolItemUpdate update, KolInventory inventory, KolCommandHelper helper)
    {
        var item = (KolItem)helper.Factory.Create(update.Type);
        if (item is IIdentifiable identifiable) identifiable.Id = update.Id;
        inventory.Add(update.Type, item);
        return item;
    }

    /// <summary>
    /// The range is checked before the cast. Int128 is used because the absolute value of
    /// long.MinValue doesn't fit a long. The lowest value of each type is refused too, so Change
    /// can negate what comes out without overflow.
    /// </summary>
    static long Whole(KolItemUpdate update, long limit) => BigNum.IsInInt64Range(update.AmountChange) && (long)update.AmountChange is var change && Int128.Abs(change) <= limit
        ? change
        : throw new InvalidOperationException($"AmountChange is out of Int{(limit == int.MaxValue ? 32 : 64)} range. Type : {update.Type.Name}, Id : {update.Id}, Amount : {update.AmountChange}.");

    /// <summary>Null when the player hasn't got it.</summary>
    public T GetItem<T>(Type type, string id, KolInventory inventory) where T : class => inventory.GetHeld(type, id) as T;

    public bool IsConsumableOrCash(Type type) => KolInventory.FamilyOf(type) is ItemFamily.Cash or ItemFamily.Consumable;
}
