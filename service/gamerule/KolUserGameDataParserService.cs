using System.Text;
using System.Text.Json;

namespace qo.Service.GameRule;

public interface IKolUserGameDataParserService
{
    U ToKolUserGameData<U, T>(U userGameData, Dictionary<KolDataType, Dictionary<string, T>> data) where U : KolUserGameData where T : IGameRuleDataBlock;
}

/// <summary>Turns a player's data into blocks and back.</summary>
public class KolUserGameDataParserService : IKolUserGameDataParserService
{
    /// <summary>Items that the blocks don't hold are gone, except the one of each consumable and cash. Progress that they don't hold stays.</summary>
    public U ToKolUserGameData<U, T>(U userGameData, Dictionary<KolDataType, Dictionary<string, T>> data) where U : KolUserGameData where T : IGameRuleDataBlock =>
        Read(userGameData, data, static _ => false);

    /// <summary>The same, but classes of unstackable items are read only when somebody asks for them: there a player may have thousands.</summary>
    /// <param name="isNew">For the keys of blocks that were never read. They are read at once, as a damaged one would show too late.</param>
    internal U ToKolUserGameData<U>(U userGameData, GameRuleData data, Func<string, bool> isNew) where U : KolUserGameData =>
        Read(userGameData, data.Data, key => !isNew(key) && typeof(KolUnstackableItem).IsAssignableFrom(KolInventory.KeyStringToType(key)));

    static U Read<U, T>(U userGameData, Dictionary<KolDataType, Dictionary<string, T>> data, Func<string, bool> canWait) where U : KolUserGameData where T : IGameRuleDataBlock
    {
        if (data is null) return userGameData;
        if (BlocksOf(data, KolDataType.inventory) is { Count: > 0 } items)
        {
            var inventory = userGameData.Inventory = KolInventoryJsonConvert.DeserializeInventory(userGameData, null, TextsOf(items.Where(block => !canWait(block.Key))));
            foreach (var (key, block) in items.Where(block => canWait(block.Key)))
            {
                var type = KolInventory.KeyStringToType(key);
                inventory.ReadLater(type, () => KolInventoryJsonConvert.Read(inventory, type, new StreamReader(new MemoryStream(block.Value))));
            }
            inventory.Complete(KolDataFactory.CreateAccessMonitoringFactory(userGameData));
        }
        // Progress refers to items, so these come first.
        if (BlocksOf(data, KolDataType.playdata) is { Count: > 0 } categories)
            userGameData = KolPlayDataJsonConvert.Deserialize(userGameData, userGameData.Inventory, TextsOf(categories));
        userGameData.Inventory?.SetAccessMonitor(userGameData);
        return userGameData;
    }

    static Dictionary<string, T> BlocksOf<T>(Dictionary<KolDataType, Dictionary<string, T>> data, KolDataType type) =>
        data.TryGetValue(type, out var blocks) ? blocks ?? (data[type] = []) : null;

    static Dictionary<string, string> TextsOf<T>(IEnumerable<KeyValuePair<string, T>> blocks) where T : IGameRuleDataBlock => blocks.ToDictionary(block => block.Key, block => Encoding.UTF8.GetString(block.Value.Value));

    public GameRuleData ToGameRuleDataFullVersion(KolUserGameData userGameData) => new()
    {
        Data = new()
        {
            [KolDataType.inventory] = Blocks<GameRuleDataBlock>(KolInventoryJsonConvert.SerializeInventory(userGameData.Inventory, null)),
            [KolDataType.playdata] = Blocks<GameRuleDataBlock>(KolPlayDataJsonConvert.Serialize(userGameData, userGameData.Inventory, null)),
        },
    };

    /// <summary>The blocks that a command touched, as it left them. Those without data any more are missing.</summary>
    public GameRuleDataUpdated ToGameRuleDataUpdated(KolUserGameData userGameData, Dictionary<KolDataType, HashSet<string>> history) => new()
    {
        Data = new()
        {
            [KolDataType.inventory] = Blocks<GameRuleDataBlockUpdate>(KolInventoryJsonConvert.SerializeInventory(userGameData.Inventory, history[KolDataType.inventory])),
            [KolDataType.playdata] = Blocks<GameRuleDataBlockUpdate>(KolPlayDataJsonConvert.Serialize(userGameData, userGameData.Inventory, history[KolDataType.playdata])),
        },
    };

    static Dictionary<string, T> Blocks<T>(Dictionary<string, string> texts) where T : IGameRuleDataBlock, new() => texts.ToDictionary(text => text.Key, text =>
    {
        var value = Encoding.UTF8.GetBytes(text.Value);
        CheckDepth(value);
        return new T { Value = value, Hash = KolGameRuleHash.GetHash(value) };
    });

    /// <summary>Readers give up at this depth, so friends of friends of friends could make a player's data unreadable for good.</summary>
    static void CheckDepth(byte[] json)
    {
        var reader = new Utf8JsonReader(json, new JsonReaderOptions { MaxDepth = 64 });
        while (reader.Read()) { }
    }

    /// <summary>The blocks of the set that a command touched.</summary>
    public GameRuleData FilterGameRuleData(GameRuleData data, Dictionary<KolDataType, HashSet<string>> history)
    {
        var filtered = new GameRuleData { Data = new() { [KolDataType.inventory] = [], [KolDataType.playdata] = [] } };
        foreach (var (type, blocks) in data.Data)
            if (history.TryGetValue(type, out var touched))
                filtered.Data[type] = blocks.Where(block => touched.Contains(block.Key)).ToDictionary();
        return filtered;
    }

    /// <summary>Leaves in the result what differs from the earlier blocks, and in these what is gone.</summary>
    public void CheckChangedDataBlocks(ref GameRuleDataUpdated result, GameRuleData org)
    {
        foreach (var (type, updates) in result.Data)
        {
            var before = org.Data.GetValueOrDefault(type);
            foreach (var (key, update) in updates)
            {
                if (before is null || !before.Remove(key, out var old)) update.UpdateType = DataBlockUpdateType.C;
                else if (old.Hash == update.Hash && old.Value.AsSpan().SequenceEqual(update.Value)) updates.Remove(key);
                else update.UpdateType = DataBlockUpdateType.U;
            }
            foreach (var (key, old) in before ?? []) updates[key] = GoneFrom(old);
        }
    }

    internal static GameRuleDataBlockUpdate GoneFrom(GameRuleDataBlock old) =>
        new() { Value = old.Value, Hash = old.Hash, Revision = old.Revision, ModifiedAt = old.ModifiedAt, UpdateType = DataBlockUpdateType.D };
}
