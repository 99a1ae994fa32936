/*
 * Finds the row of an artifact part, names its icon by rarity and draws its random options. Main
 * options are drawn singly, sub options as a group without repeats.
 */
namespace KOL.Vantor.Table;

public partial class TableArtifactParts
{
    public override void OnInit(ThreadsafeCacheBuilder cacheBuilder) => CreateIndex(ArtifactPartsCol.type);

    public TableArtifactPartsData GetData(ArtifactPartType type) => GetIndexingData(type);
}

public partial class TableArtifactPartsData
{
    public bool IsAccessory() => type.IsCrestStone();

    public string GetIconName(Rarity rarity) => rarity switch
    {
        Rarity.Common => spriteCommon,
        Rarity.Uncommon => spriteUncommon,
        Rarity.Rare => spriteRare,
        Rarity.Epic => spriteEpic,
        Rarity.Legendary => spriteLegendary,
        Rarity.Mythic => spriteMythic,
        _ => throw new ArgumentOutOfRangeException(nameof(rarity), rarity, "No stone is of that rarity."),
    };

    /// <summary>Null when the part has none.</summary>
    public string GetRandMainOptionKey() => mainOptions.Count > 0 ? mainOptions[RandomSource.Global.Range(0, mainOptions.Count)] : null;

    /// <summary>So many different ones that aren't there yet, or as many as are left.</summary>
    public List<string> GetRandSubOptionTyps(HashSet<string> exceptionStats, int count)
    {
        // FindAll makes a new list, so the shuffling below leaves the row's own options in order.
        var left = subOptions.FindAll(option => !exceptionStats.Contains(option));
        count = Math.Min(count, left.Count);
        for (var i = 0; i < count; i++)
        {
            // Swaps a random remaining option into place i; earlier places stay fixed, so none is
            // drawn twice. With 4 left and 2 wanted, the first draw picks from places 0 to 3, the
            // second from 1 to 3.
            var drawn = RandomSource.Global.Range(i, left.Count);
            (left[i], left[drawn]) = (left[drawn], left[i]);
        }
        return left[..count];
    }
}
