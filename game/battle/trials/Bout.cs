using KOL.Vantor.Table;

/// <summary>A fight between two line-ups that nobody watches. Whoever runs it makes the steps.</summary>
public sealed class Bout() : GameMode(null)
{
    const float Front = 3;

    double began;

    public float Seconds => (float)(Time.Now - began);

    public bool IsOver => UnitManager.Instance.GetAllyAliveCount(Team.Player1) == 0 || UnitManager.Instance.GetAllyAliveCount(Team.Player2) == 0;

    /// <summary>Both sides get the same start, so that only who fights decides.</summary>
    public void Begin(IReadOnlyList<UnitInfo> left, IReadOnlyList<UnitInfo> right)
    {
        for (var i = 0; i < Math.Max(left.Count, right.Count); i++)
        {
            if (i < left.Count) Place(left[i], Team.Player1, new Vector3(-Front, RowOf(i, left.Count), 0));
            if (i < right.Count) Place(right[i], Team.Player2, new Vector3(Front, RowOf(i, right.Count), 0));
        }
        began = Time.Now;
        InProgress = true;
        UnitManager.Instance.StartUnits();
        foreach (var creature in UnitManager.Instance.FindUnits(Team.Everything)) creature.SkillSystem.UsePassiveSkill(SkillTriggerEvent.BATTLE_START, null);
    }

    /// <summary>Nobody acts any more; what flies still lands.</summary>
    public void Stop() => InProgress = false;

    public void End()
    {
        Stop();
        ObjectManager.Instance.DespawnAll();
        UnitManager.Instance.RemoveAll();
    }

    static float RowOf(int i, int count) => i - (count - 1) / 2f;

    static void Place(UnitInfo info, Team team, Vector3 position)
    {
        var creature = Create(Table.Creature.GetData(info.key).GetBaseStat(info.ascend), info, Player.Computer, team, position);
        creature.AddStatsModifier(Table.CreatureRank.GetData(info.rank).GetStatModifiers(info.level));
    }
}
