using System.Runtime.Serialization;

namespace KOL.Base;

/// <summary>The families of data blocks.</summary>
public enum KolDataType
{
    inventory = 0,
    playdata = 1,
    not_set = 2,
}

/// <summary>A set of blocks by family and block key.</summary>
public interface IGameRuleData<T> where T : IGameRuleDataBlock
{
    Dictionary<KolDataType, Dictionary<string, T>> Data { get; set; }
}

/// <summary>A player's blocks.</summary>
[DataContract]
public class GameRuleData : IGameRuleData<GameRuleDataBlock>
{
    [DataMember(Order = 1)] public Dictionary<KolDataType, Dictionary<string, GameRuleDataBlock>> Data { get; set; }
}

/// <summary>The blocks that a command or a call changed.</summary>
[DataContract]
public class GameRuleDataUpdated : IGameRuleData<GameRuleDataBlockUpdate>
{
    [DataMember(Order = 1)] public Dictionary<KolDataType, Dictionary<string, GameRuleDataBlockUpdate>> Data { get; set; }

    /// <summary>What came one after the other. Of each block the last counts.</summary>
    internal static GameRuleDataUpdated Join(IEnumerable<GameRuleDataUpdated> updates)
    {
        var joined = new GameRuleDataUpdated { Data = [] };
        foreach (var (type, blocks) in updates.SelectMany(update => update.Data))
        {
            joined.Data.TryAdd(type, []);
            foreach (var (key, block) in blocks)
                if (block is not null) joined.Data[type][key] = block;
        }
        return joined;
    }
}
