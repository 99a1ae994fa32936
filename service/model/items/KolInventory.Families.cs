namespace KOL.Base;

/// <summary>Each family is held and named in its own way.</summary>
enum ItemFamily { None, Stackable, Unstackable, Resource, Cash, Consumable }

public partial class KolInventory
{
    static readonly Lazy<Type> resourceClass = new(() =>
    {
        Type[] named = [.. KolItemTypeHelper.Named.Where(type => !type.IsAbstract && FamilyOf(type) == ItemFamily.Resource)];
        return named.Length == 1 ? named[0] : typeof(KolResourceItem);
    });

    /// <summary>What resources are read as: the game's own class where it has one.</summary>
    internal static Type ResourceClass => resourceClass.Value;

    /// <summary>The order matters: what stacks and what is a resource is counted like a consumable.</summary>
    internal static ItemFamily FamilyOf(Type type)
    {
        if (typeof(IKolStackableItem).IsAssignableFrom(type)) return ItemFamily.Stackable;
        if (typeof(KolUnstackableItem).IsAssignableFrom(type)) return ItemFamily.Unstackable;
        if (typeof(KolResourceItem).IsAssignableFrom(type)) return ItemFamily.Resource;
        if (typeof(KolCash).IsAssignableFrom(type)) return ItemFamily.Cash;
        return typeof(IKolConsumableItem).IsAssignableFrom(type) ? ItemFamily.Consumable : ItemFamily.None;
    }

    /// <summary>What the blocks of a key hold; null for a key that means nothing.</summary>
    public static Type KeyStringToType(string key)
    {
        if (key == KolItemKeyType.consumable.GetKey()) return typeof(IKolConsumableItem);
        return key == KolItemKeyType.resource.GetKey() ? typeof(KolResourceItem) : KolItemTypeHelper.GetTypeByName(key);
    }
}
