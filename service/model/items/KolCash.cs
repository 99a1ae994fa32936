namespace KOL.Base;

/// <summary>Money that comes in kinds, such as bought and won.</summary>
public abstract partial class KolCash : KolItem, KolData, ISpendable<long>
{
    public virtual KolUserGameData _RootUserGameData { get; set; }

    /// <summary>One for each kind, empty where none was stored. The name is for those who compare: blocks hold each kind by its own.</summary>
    [Field("values")] public KolConsumableItem<long>[] CashValues { get; set; }

    /// <summary>Without a kind named, it is of the first.</summary>
    public virtual bool Receive(long amount) => Value(0).Receive(amount);

    public bool Receive<CT>(CT cashType, long quantity) where CT : struct, Enum => Value(Convert.ToInt32(cashType)).Receive(quantity);

    /// <summary>The last kind goes first.</summary>
    public virtual bool Spend(long amount)
    {
        var quantity = GetQuantity();
        if (quantity < amount) throw new InvalidOperationException($"Not enough cash. Type : {GetType().Name}, Amount : {amount}, Current Quantity : {quantity}.");
        for (var i = CashValues.Length - 1; i >= 0 && amount != 0; i--)
        {
            var part = Math.Min(amount, Value(i).GetQuantity());
            Value(i).Spend(part);
            amount -= part;
        }
        return true;
    }

    public virtual long GetQuantity() => CashValues?.Aggregate(0L, (sum, value) => Amounts<long>.Known.Add(sum, value?.GetQuantity() ?? 0)) ?? 0;

    KolConsumableItem<long> Value(int kind) => CashValues[kind] ??= new KolConsumableItem<long> { _RootUserGameData = _RootUserGameData };

    /// <summary>Makes what is missing.</summary>
    internal void Fill(Func<KolConsumableItem<long>> make)
    {
        CashValues ??= new KolConsumableItem<long>[GetCashTypeCount(GetType())];
        for (var i = 0; i < CashValues.Length; i++) CashValues[i] ??= make();
    }
}

/// <typeparam name="T">The kinds.</typeparam>
public abstract class KolCash<T> : KolCash where T : struct, Enum;
