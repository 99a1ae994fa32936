using System.Runtime.Serialization;

namespace KOL.Base;

/// <summary>So much more or less of an item.</summary>
[DataContract]
public class KolItemUpdate
{
    /// <summary>The name of the item's class.</summary>
    [DataMember(Order = 1)] public string ItemClassType { get; set; }
    [DataMember(Order = 2)] public string Id { get; set; }
    [DataMember(Order = 3)] public BigNum AmountChange { get; set; }

    public Type Type
    {
        get => KolItemTypeHelper.GetTypeByName(ItemClassType);
        set => ItemClassType = KolItemTypeHelper.GetNameByType(value);
    }
}
