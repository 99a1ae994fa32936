/*
 * Hands out the area symbols and tells which tribes each one strengthens. OnInit packs the target
 * tribes of a row into one long, which HasFlags then tests without walking the list.
 */
namespace KOL.Vantor.Table;

public partial class TableAreaSymbol
{
    public IReadOnlyList<TableAreaSymbolData> GetDatas() => Values;
}

/// <summary>Strengthens the creatures of some tribes for good.</summary>
public partial class TableAreaSymbolData
{
    public enum Alias
    {
        Flags = 0,
    }

    /// <summary>A bit for each tribe.</summary>
    public long Flags => Cache.GetLong(Alias.Flags);

    public bool HasFlags(TribeType tribeType) => (Flags & Bit(tribeType)) != 0;

    /// <summary>
    /// Tribes with the values 1 and 3 give 2 | 8 = 10. A tribe named twice changes nothing, and an
    /// empty list gives 0.
    /// </summary>
    public override void OnInit(ThreadsafeCacheBuilder cacheBuilder) =>
        cacheBuilder.Set(Alias.Flags, targetTribes.Aggregate(0L, static (flags, tribe) => flags | Bit(tribe)));

    /// <summary>
    /// The 1L matters: shifting an int would wrap at 32 and let tribes share bits.
    /// </summary>
    static long Bit(TribeType tribe) => 1L << ((int)tribe % 64);
}
