namespace KOL.Base;

/// <summary>Items that stand together are told apart by the names of their classes. Each kind of cash has a name of its own: "gem_Paid".</summary>
static class KolItemNames
{
    public static string OfCashKind(Type cash, int kind) => $"{KolItemTypeHelper.NeededNameOf(cash)}_{KolCash.GetCashTypeEnumString(cash)[kind]}";

    /// <summary>Names may contain "_" themselves.</summary>
    public static (Type Type, string Kind) Read(string name)
    {
        if (KolItemTypeHelper.GetTypeByName(name) is { } whole) return (whole, "");
        for (var cut = name.LastIndexOf('_'); cut > 0; cut = name.LastIndexOf('_', cut - 1))
            if (KolItemTypeHelper.GetTypeByName(name[..cut]) is { } type) return (type, name[(cut + 1)..]);
        return default;
    }

    public static int KindOf(Type cash, string kind)
    {
        var index = Array.IndexOf(KolCash.GetCashTypeEnumString(cash), kind);
        return index >= 0 ? index : throw new IndexOutOfRangeException($"{cash.Name} has no kind \"{kind}\".");
    }
}
