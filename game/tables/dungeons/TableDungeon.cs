namespace KOL.Vantor.Table;

public partial class TableDungeon
{
    public enum Alias
    {
        Index = 0,
    }

    public override void OnInit(ThreadsafeCacheBuilder cacheBuilder) => CreateSortingIndexWithAlias(Alias.Index, Order(DungeonCol.sortOrder));

    /// <summary>All dungeons in the order of the list that players see.</summary>
    public new IReadOnlyList<TableDungeonData> GetSortingList() => GetSortingListWithAlias(Alias.Index);
}

public partial class TableDungeonData : IDungeonModeData
{
    const int DaysOfWeek = 7;

    public enum Alias
    {
        CommonRewards = 0,
        UniqueRewards = 1,
    }

    public ModeType ModeType => ModeType.Dungeon;

    public bool IsUnlockable => !string.IsNullOrEmpty(unlockKey);

    /// <summary>Only shown, so their amounts are 0.</summary>
    public IReadOnlyList<RewardData> CommonRewards => Cache.Get<List<RewardData>, Alias>(Alias.CommonRewards);

    public IReadOnlyList<RewardData> UniqueRewards => Cache.Get<List<RewardData>, Alias>(Alias.UniqueRewards);

    public override void OnInit(ThreadsafeCacheBuilder cacheBuilder)
    {
        cacheBuilder.Set(Alias.CommonRewards, commonRewards.ConvertAll(Show));
        cacheBuilder.Set(Alias.UniqueRewards, uniqueRewards.ConvertAll(Show));
    }

    /// <summary>Always: whether today is one of its days is a question for the player's record of the dungeon.</summary>
    public bool IsOpen() => true;

    /// <summary>The next of its days after today; today counts only as the same day of next week. 0 when it has none.</summary>
    public DayOfWeekFlags GetNextOpenDay(DateTime utcNow)
    {
        for (var i = 1; i <= DaysOfWeek; i++)
        {
            var day = ((DayOfWeek)(((int)utcNow.DayOfWeek + i) % DaysOfWeek)).ToFlags();
            if ((openDayOfWeek & day) != 0) return day;
        }
        return 0;
    }

    static RewardData Show(string item) => RewardData.Create(item, 0);
}
