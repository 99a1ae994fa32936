namespace KOL.Base;

/// <summary>Held once for each class.</summary>
public interface IKolConsumableItem : KolItem, KolData;

/// <summary>Held by id; a second one of the same id is added to the first.</summary>
public interface IKolStackableItem : KolItem, KolData, IIdentifiable
{
    void HandleDuplication(IKolStackableItem added);
}

/// <summary>Held by id, each for itself.</summary>
public interface IKolUnstackableItem : KolItem, KolData;

public interface ISpendable<T> where T : struct, IComparable<T>
{
    bool Receive(T amount);
    bool Spend(T amount);
    T GetQuantity();
}

/// <summary>For games whose items sit on others.</summary>
public interface IMountable<T> where T : KolItem
{
    T MountedOn { get; set; }
}

public interface IHandleDuplication<T, S> where S : IHandleDuplication<T, S>
{
    void HandleDuplication(S added);
}

/// <summary>For games that list the kinds of their cash themselves.</summary>
public interface KolCashTypeEnumerator : IEnumerable<string>
{
    IEnumerator<string> IEnumerable<string>.GetEnumerator() => Enumerable.Empty<string>().GetEnumerator();
    System.Collections.IEnumerator System.Collections.IEnumerable.GetEnumerator() => GetEnumerator();
}
