namespace KOL.Vantor.Table.Checks;

/// <summary>The strength of a field stage holds for all who fight there, and names a level for each of their skills.</summary>
sealed class EnemiesKnowTheirSkills : ContentRule
{
    protected override void Check()
    {
        foreach (var stage in Table.FieldStage.Values)
        {
            var strength = Table.EnemyStatField.Get(stage.statKey);
            Require(strength is not null, stage, "statKey", $"EnemyStatField says nothing about {stage.statKey}");
            foreach (var creature in stage.creatures.Select(Table.Creature.Get))
                Require(creature is null || strength is null || strength.skillLevels.Count >= creature.skills.Count, stage, "statKey", $"{stage.statKey} needs {creature?.skills.Count} skillLevels for {creature?.Key}");
        }
    }
}
