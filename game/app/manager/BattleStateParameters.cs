/// <summary>What a battle is made from. The type of the record selects the mode.</summary>
public interface IGameBattleStateParameter;

/// <summary>A fight on the field against somebody who stands there.</summary>
public readonly struct GameCampaignBattleStateParameter(int field, int level, FieldActor fieldActor) : IGameBattleStateParameter
{
    public readonly int Field = field;
    public readonly int Level = level;
    public readonly FieldActor FieldActor = fieldActor;
}

public readonly struct GameDungeonBattleStateParameter(string key, int level) : IGameBattleStateParameter
{
    /// <summary>The row of the dungeon.</summary>
    public readonly string Key = key;
    public readonly int Level = level;
}

public readonly struct GameArenaBattleStateParameter(IReadOnlyDictionary<Team, User> users) : IGameBattleStateParameter
{
    public readonly IReadOnlyDictionary<Team, User> Users = users;
}

public readonly struct GamePrologueStateParameter : IGameBattleStateParameter;

public readonly struct GameSimulationStateParameter(IReadOnlyDictionary<Team, FormationData> formationDatas, Action<Team, float> ended = null) : IGameBattleStateParameter
{
    public readonly IReadOnlyDictionary<Team, FormationData> FormationDatas = formationDatas;

    /// <summary>Hears who has won, and after how many seconds. Not of a fight that is given up.</summary>
    public readonly Action<Team, float> Ended = ended;
}
