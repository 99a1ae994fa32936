/*
 * Stocks the market: MakeProduct draws the kind of goods by the row's rates, and for an artifact
 * CreateArtifact rolls rank, rarity, set and part from the row's lists.
 */
using KOL.Vantor.Table;

public class TableMarketClient : TableClient<TableMarket>;

public class TableMarketDataClient : TableDataClient<TableMarketData>
{
    /// <summary>Of common eggs, rare eggs and artifacts, in this order.</summary>
    public IEnumerable<float> Weights
    {
        // The order is tied to the switch in MakeProduct, which reads the drawn place: 0 is the
        // basic egg, 1 the advanced egg, and 2 the artifact.
        get
        {
            yield return Data.normalTicketRate;
            yield return Data.rareTicketRate;
            yield return Data.runeStoneRate;
        }
    }

    /// <summary>Puts new goods into a place of the market.</summary>
    public void MakeProduct(MarketSlot slot)
    {
        var kind = UtilRandom.Range(Weights);
        slot.rewardData = RewardDataFactory.Create(kind switch { 0 => ItemKey.Item_Egg_Basic, 1 => ItemKey.Item_Egg_Advanced, _ => ItemKey.Item_DynamicArtifact }, 1);
        // The item key alone names no particular artifact, so one is rolled and put in.
        if (slot.rewardData is ArtifactRewardData artifact) artifact.SetArtifact(CreateArtifact());
    }

    public ArtifactData CreateArtifact()
    {
        var rank = PickRank();
        var rarity = PickRarity();
        var set = PickSet();
        return ArtifactData.Create(PickPartKey(), Logic.Artifact.CreateCategoryKey(set, PickTribe()), rarity, rank);
    }

    /// <summary>
    /// The drawn place counts from 0 and ranks from 1, so place 0 gives rank 1.
    /// </summary>
    public int PickRank() => UtilRandom.Range(Data.rankProbList) + 1;

    public Rarity PickRarity() => (Rarity)UtilRandom.Range(Data.rarityList);

    public ArtifactSetType PickSet() => UtilRandom.Range(Data.setPools);

    public string PickPartKey() => Table.ArtifactParts.GetData(UtilRandom.Range(Data.partPools)).Key;

    public TribeType PickTribe() => TribeType.None;
}
