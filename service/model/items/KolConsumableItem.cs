namespace KOL.Base;

/// <summary>An item that is only counted. It keeps what ever came in and what ever went out.</summary>
public class KolConsumableItem<T> : IKolConsumableItem, ISpendable<T> where T : struct, IComparable<T>
{
    public virtual KolUserGameData _RootUserGameData { get; set; }

    [Field("rcv")] public virtual T Received { get; set; }
    [Field("spt")] public virtual T Spent { get; set; }

    public virtual T Current => GetQuantity();

    /// <summary>The most that can be held.</summary>
    public virtual T MaxLimit => Amounts<T>.Known.MaxLimit;

    public virtual T GetQuantity() => Held;

    protected T Held => Amounts<T>.Known.Subtract(Received, Spent);

    public virtual bool Spend(T amount)
    {
        var held = Held;
        Spent = Amounts<T>.Known.Add(Spent, amount);
        if (held.CompareTo(amount) < 0) throw new InvalidOperationException($"Insufficient items. Type : {GetType().Name}, Amount : {amount}.");
        return true;
    }

    /// <summary>What doesn't fit any more is lost.</summary>
    public virtual bool Receive(T amount)
    {
        var amounts = Amounts<T>.Known;
        var room = amounts.Subtract(MaxLimit, Held);
        if (amount.CompareTo(room) > 0) amount = room;
        if (!amounts.FitsSum(Received, amount)) (Received, Spent) = (Held, default);
        Received = amounts.Add(Received, amount);
        return true;
    }
}

/// <summary>Counted items of one class that differ by id.</summary>
public abstract class KolStackableItem<T> : KolConsumableItem<T>, IKolStackableItem where T : struct, IComparable<T>
{
    [Field("id")] public virtual string Id { get; set; }

    public virtual void HandleDuplication(IKolStackableItem added)
    {
        var other = (KolStackableItem<T>)added;
        Receive(other.Received);
        Spend(other.Spent);
    }
}

/// <summary>Counted items that differ by id only. All of them share this class.</summary>
public class KolResourceItem : KolConsumableItem<long>, IIdentifiable
{
    [Field("id")] public virtual string Id { get; set; }
}

/// <summary>An item with a life of its own.</summary>
public abstract class KolUnstackableItem : IKolUnstackableItem, IIdentifiable
{
    public virtual KolUserGameData _RootUserGameData { get; set; }

    [Field("id")] public virtual string Id { get; set; }
}
