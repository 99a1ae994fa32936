namespace Devtools;

/// <summary>One kind of dungeon with all that its stages drop.</summary>
public record DungeonTestGroupData(string dungeonType, List<DungeonTestElementData> datas);

public record DungeonTestElementData(int Stage, int EnergyCost, string Icon, List<RewardData> Rewards);
