namespace KOL.Vantor.Table.Checks;

/// <summary>Each battle of the fields has enemies, their strength and its rewards, and brings the key that leads to the next field.</summary>
sealed class StagesCanBeFought : ContentRule
{
    protected override void Check()
    {
        foreach (var field in Table.FieldStage.Values.GroupBy(stage => stage.campaignLevel))
        {
            var next = 1;
            foreach (var stage in field)
            {
                Require(stage.level == next, stage, "level", $"{stage.level} stands where {next} has to be");
                next = stage.level + 1;
                Check(stage);
            }
        }
    }

    void Check(TableFieldStageData stage)
    {
        Require(stage.TableEnemyStatFieldData is not null, stage, "statKey", "no row says how strong the enemies are");
        Require(stage.creatures.Exists(creature => creature.Length > 0), stage, "creatures", "nobody is there to fight");
        Require(stage.creatures.Count <= FormationData.MAX_SLOT, stage, "creatures", $"a formation has {FormationData.MAX_SLOT} places");
        foreach (var creature in stage.creatures.Where(creature => creature.Length > 0 && !creature.StartsWith(DynamicKey.HEADER, StringComparison.Ordinal)))
            Require(Table.Creature.Contains(creature), stage, "creatures", $"Creature has no row {creature}");
        Require(stage.rewardCounts.Count == stage.rewardItems.Count, stage, "rewardCounts", "each reward needs its amount");
        // The battles of the prologue bring nothing, and so no key.
        if (stage.campaignLevel == 0) return;
        var key = stage.rewardItems.IndexOf(ItemKey.Item_FieldKey);
        Require(key >= 0 && stage.rewardCounts[key] == 1, stage, "rewardItems", "the way on opens with one Item_FieldKey for each battle");
    }
}
