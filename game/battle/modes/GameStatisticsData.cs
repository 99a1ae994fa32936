/// <summary>The same for one side, as the screens show it.</summary>
public class GameStatisticsData(Team team) : BaseData<string>(team.ToString())
{
    public Team Team { get; } = team;

    /// <summary>By the guid of the creature.</summary>
    public Dictionary<string, UnitStatisticsData> StatDatas { get; } = [];

    public List<UnitStatisticsData> StatDataList => [.. StatDatas.Values];

    public float CalcMaxDamage() => Most(static stats => stats.totalDamageGiven);
    public float CalcMaxDamaged() => Most(static stats => stats.totalDamageReceived);
    public float CalcMaxHeal() => Most(static stats => stats.totalHealingGiven);

    float Most(Func<UnitStatisticsData, float> kind) => StatDatas.Values.Select(kind).DefaultIfEmpty().Max();
}
