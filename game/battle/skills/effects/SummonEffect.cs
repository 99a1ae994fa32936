using KOL.Vantor.Table;

/// <summary>Calls further creatures into the fight, as strong as the minions of the stage.</summary>
public class SummonEffect(Skill skill, TableSkillEffectData data) : SkillEffect(skill, data)
{
    public override bool IsAccAffected() => false;

    public override void Apply(int index)
    {
        base.Apply(index);
        if (Source == null) return;
        if (GameMode.Current?.Minion is not { } minion)
        {
            EngineLog.Warning($"{Key} can't summon {Data.summonKey}: only dungeon stages that list a minion say how strong it is.");
            return;
        }
        var info = minion.Info with { key = Data.summonKey };
        foreach (var position in Data.summonPositions) Effect.ShowSummon(GameMode.Create(minion.Stats, info, Source.Player, Source.Team, position));
    }
}
