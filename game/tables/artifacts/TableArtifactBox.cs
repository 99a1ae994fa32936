/*
 * Rolls a new artifact from a box's rates and pools. Each property is drawn on its own, so none
 * affects the chances of another. Set and tribe together then name the category.
 */
namespace KOL.Vantor.Table;

public partial class TableArtifactBoxData
{
    /// <summary>Opens the box.</summary>
    public ArtifactData CreateArtifact()
    {
        var rank = PickRank();
        var rarity = PickRarity();
        var set = PickSet();
        var part = PickPartKey();
        return ArtifactData.Create(part, Logic.Artifact.CreateCategoryKey(set, PickTribe()), rarity, rank);
    }

    /// <summary>
    /// The draw counts from 0 but ranks from 1, so the first rate belongs to rank 1.
    /// </summary>
    public int PickRank() => UtilRandom.Range(dropRates) + 1;

    public Rarity PickRarity() => (Rarity)UtilRandom.Range(rarityRates);

    public ArtifactSetType PickSet() => PickOrDefault(setPools);

    public string PickPartKey() => UtilRandom.Range(partPools);

    public TribeType PickTribe() => PickOrDefault(tribePools);

    // An empty pool draws no number.
    static T PickOrDefault<T>(List<T> pool) => pool is { Count: > 0 } ? UtilRandom.Range(pool) : default;
}
