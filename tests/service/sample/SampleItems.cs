/*
 * Declares the items of the sample, whose base classes set how they are held: hearts are counted
 * in int, potions in long, and each sword stands alone with its own power.
 */
using KOL.Base;

namespace Sample;

public enum GemKind { Paid, Free }

[Item("gem")]
public class Gem : KolCash<GemKind>;

[Item("heart")]
public class Heart : KolConsumableItem<int>;

/// <summary>Wood, stone and whatever else lies about.</summary>
[Item("stuff")]
public class Stuff : KolResourceItem;

[Item("potion")]
public class Potion : KolStackableItem<long>;

[Item("sword")]
public class Sword : KolUnstackableItem
{
    [Field("power")] public int Power { get; set; }
}
