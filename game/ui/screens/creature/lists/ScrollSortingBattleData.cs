/// <summary>The creatures that can go into a team.</summary>
public class ScrollSortingBattleData() : ScrollSortingBaseData(null)
{
    List<CreatureData> cachedCreatureDats = [];

    /// <summary>
    /// Sorts the caller's candidates instead of all that the player owns, then turns the entries
    /// back into owned creatures; one that isn't found drops out. While the filter is clean, datas
    /// isn't looked at, so new candidates need a dirty filter.
    /// </summary>
    public List<CreatureData> GetData(IUIFilterData filterData, IReadOnlyList<CreatureData> datas)
    {
        if (!filterData.IsDirty()) return cachedCreatureDats;
        SetData(datas);
        Arrange((UICreatureFilterData)filterData);
        cachedCreatureDats = new List<CreatureData>(cachedDatas.Count);
        foreach (var data in cachedDatas)
            if (User.Creature.GetCreatureData(data.GetKey()) is { } owned) cachedCreatureDats.Add(owned);
        return cachedCreatureDats;
    }

    public void SetData(IReadOnlyList<CreatureData> datas) => Take(datas);
}
