/*
 * Keeps the player's data as blocks in two states, beside the object that is built from them. A
 * command's outcome goes into the cached blocks at once and into the accepted ones through
 * m_UpdateGameDataToBackupCacheDataBlock. Rolling back rebuilds the cache and the object from the
 * accepted blocks. The two states must never share dictionaries, so blocks are copied whenever
 * they pass from one to the other.
 */
namespace qo.Service.GameRule;

public partial class KolGameRuleService<U>
{
    /// <summary>As the server has accepted it.</summary>
    GameRuleData orgDataBlockDic = new();
    /// <summary>With what the server hasn't confirmed yet.</summary>
    GameRuleData cachedDataBlockDic = new();
    /// <summary>
    /// Always derived from the cached blocks, and rebuilt whenever those change.
    /// </summary>
    Dictionary<KolDataType, Dictionary<string, string>> cachedHashDic = [];

    /// <summary>What comes before all data was fetched is part of it.</summary>
    bool IsFetched => orgDataBlockDic.Data is not null;

    public override GameRuleData m_GetOrgDataBlock() => orgDataBlockDic;

    public override GameRuleData m_GetCacheDataBlock() => cachedDataBlockDic;

    /// <summary>
    /// Replaces the object alone; the blocks follow through m_UpdateGameDataToCacheDataBlock.
    /// </summary>
    public override void m_UpdateUserGameData(KolUserGameData userGameData) => UserGameData = (U)userGameData;

    public override void m_UpdateUserGameDataByDataBlock(GameRuleDataUpdated outcomeData)
    {
        if (!IsFetched) return;
        // Works on a copy, so that a failure while updating or parsing leaves the cache as it was.
        var blocks = Copy(cachedDataBlockDic);
        Update(blocks, outcomeData);
        // Items count as new when the outcome itself has their key in the inventory.
        TakeBlocks(blocks, key => outcomeData.Data.GetValueOrDefault(KolDataType.inventory)?.ContainsKey(key) == true);
    }

    public override void m_FilterDataBlock(KolCommandResult simulationResult, KolCustomCommandRequestContext context)
    {
        var history = simulationResult.UpdatedValues.DataAccessHistory;
        context.OutcomeData = _parser.ToGameRuleDataUpdated(simulationResult.UpdatedValues.UpdatedData, history);
        // A copy, because the cache is updated soon after and SourceData has to keep the earlier
        // state.
        context.SourceData = Copy(_parser.FilterGameRuleData(cachedDataBlockDic, history));
        // What was there before and is missing from the outcome was removed. If a command touches
        // items a and b and uses up b, the outcome has only a, and TryAdd enters b as gone without
        // overwriting a.
        foreach (var (type, blocks) in context.SourceData.Data)
            foreach (var (key, block) in blocks) context.OutcomeData.Data[type].TryAdd(key, KolUserGameDataParserService.GoneFrom(block));
    }

    public override void m_UpdateGameDataToCacheDataBlock(GameRuleDataUpdated outcomeData)
    {
        if (!IsFetched) return;
        Update(cachedDataBlockDic, outcomeData);
        cachedHashDic = HashesOf(cachedDataBlockDic);
    }

    public override void m_UpdateGameDataToBackupCacheDataBlock(GameRuleDataUpdated outcomeData)
    {
        if (IsFetched) Update(orgDataBlockDic, outcomeData);
    }

    public override void m_RollBackDataBlock()
    {
        // Needed before the copy: Copy never leaves Data null, so without this check an empty
        // player would be built instead of an exception thrown.
        if (!IsFetched) return;
        TakeBlocks(Copy(orgDataBlockDic), static _ => false);
        TellAll();
    }

    /// <param name="isNew">For the keys of items that come from outside.</param>
    void TakeBlocks(GameRuleData blocks, Func<string, bool> isNew)
    {
        // Comes first because it can throw; the cached blocks and hashes are then still the old
        // ones.
        UserGameData = FromBlocks(blocks, isNew);
        cachedDataBlockDic = blocks;
        cachedHashDic = HashesOf(blocks);
    }

    /// <summary>Always a new object: an old one would keep what the blocks no longer hold.</summary>
    U FromBlocks(GameRuleData blocks, Func<string, bool> isNew) => blocks.Data is null ? throw new InvalidOperationException("The player's data has to be fetched first: GetMyGameData.")
        : _parser.ToKolUserGameData(KolUserGameData.CreateEmpty<U>(), blocks, isNew);

    /// <summary>
    /// The data has already been taken when this runs, so a listener's exception is logged and
    /// doesn't reach the caller.
    /// </summary>
    void TellAll()
    {
        try
        {
            _gameRuleEventSystem.InvokeAllEvent();
        }
        catch (Exception error)
        {
            Log.EX(error);
        }
    }

    /// <summary>
    /// Type D removes a block, other updates replace it whole, and null entries are skipped. The
    /// target must already hold each type that occurs.
    /// </summary>
    static void Update(GameRuleData target, GameRuleDataUpdated outcomeData)
    {
        foreach (var (type, updates) in outcomeData.Data)
            foreach (var (key, update) in updates)
                if (update?.UpdateType == DataBlockUpdateType.D) target.Data[type].Remove(key);
                else if (update is not null) target.Data[type][key] = Copy(update);
    }

    static Dictionary<KolDataType, Dictionary<string, string>> HashesOf(GameRuleData blocks) =>
        blocks.Data.ToDictionary(type => type.Key, type => type.Value.ToDictionary(block => block.Key, block => block.Value.Hash));

    /// <summary>
    /// Inventory and playdata exist in the copy even if the source has no data, so that Update and
    /// lookups by these types find a dictionary.
    /// </summary>
    static GameRuleData Copy(GameRuleData blocks)
    {
        var copy = new GameRuleData { Data = new() { [KolDataType.inventory] = [], [KolDataType.playdata] = [] } };
        foreach (var (type, ofType) in blocks.Data ?? []) copy.Data[type] = (ofType ?? []).ToDictionary(block => block.Key, block => Copy(block.Value));
        return copy;
    }

    /// <summary>Nobody changes the bytes in place, so copies share them.</summary>
    static GameRuleDataBlock Copy(IGameRuleDataBlock block) => new() { Value = block.Value, Hash = block.Hash, Revision = block.Revision, ModifiedAt = block.ModifiedAt };
}
