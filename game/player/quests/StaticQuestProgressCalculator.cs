/*
 * Works out the progress of a static quest from the player's creatures, their worn artifacts and
 * the field level. CalculateProgress picks the counting method by task type, and each method packs
 * what it looks at into a TaskData and lets the condition validator compare that with the quest's
 * row. The result is a full count, not a gain, and is not capped here; QuestTaskManager hands it
 * to the quest, which caps it. Nothing of the player's is changed.
 */
using KOL.Vantor.Table;

/// <summary>How far a quest is that looks at what the player has.</summary>
public class StaticQuestProgressCalculator
{
    readonly TaskConditionValidator _conditionValidators = new();

    static IEnumerable<CreatureData> Creatures => User.Creature.CreatureDatas.Values;

    public int CalculateProgress(TableQuestData tableData)
    {
        switch (tableData.taskType)
        {
            case TaskType.None: return 0;
            // These five share one count; what tells them apart is the conditions in the quest's
            // row.
            case TaskType.CreatureAscend or TaskType.CreatureStat or TaskType.CreatureLvUp or TaskType.CreatureRankUp or TaskType.CreatureSkillLvUp: return CalculateCreatures(tableData);
            case TaskType.ArtifactEquip: return CalculateArtifactEquip(tableData);
            case TaskType.CreatureEquip: return CalculateCreatureEquip(tableData);
            case TaskType.CreatureSetEquip: return CalculateCreatureSetEquip(tableData);
            case TaskType.ArtifactSetEquip: return CalculateArtifactSetEquip(tableData);
            case TaskType.FieldClear: return CalculateFieldClear(tableData);
            // These types have no static count. The 0 returned after the log is used like any
            // other result, so it also overwrites the progress of a quest that isn't done.
            case TaskType.ArtifactGet or TaskType.ArtifactLvUp or TaskType.CreatureGacha or TaskType.DungeonClear or TaskType.CrystalGet or TaskType.ExpDrinkUse
                or TaskType.MakePotion or TaskType.QuestClear or TaskType.SpendEnergy or TaskType.FieldBattle:
                EngineLog.Error("[Quest] 퀘스트 카운팅을 Static 으로 하려하지만 카운팅 함수가 없습니다!! Key : " + tableData.Key);
                return 0;
            // A new task type lands here until it gets a case above.
            default:
                EngineLog.Error("[Quest] 퀘스트 타입 추가되었고 Static 이라면 계산 유형이 추가되어야합니다. Key : " + tableData.Key);
                return 0;
        }
    }

    /// <summary>
    /// Each creature adds at most 1, however far it exceeds the conditions.
    /// </summary>
    public int CalculateCreatures(TableQuestData tableData) => Creatures.Count(creature => ValidateCreatureForQuest(creature, tableData));

    /// <summary>Stones that somebody wears.</summary>
    public int CalculateArtifactEquip(TableQuestData tableData) => Creatures.Sum(creature => CountWorn(creature, tableData));

    /// <summary>Creatures that wear enough of them.</summary>
    public int CalculateCreatureEquip(TableQuestData tableData)
    {
        // If 4 are required, a creature wearing 4 that fit counts and one wearing 3 that fit and 1
        // that doesn't adds nothing. If 0 are required, every creature counts.
        var required = tableData.GetRequireEquipCount();
        return Creatures.Count(creature => CountWorn(creature, tableData) >= required);
    }

    /// <summary>Creatures that wear enough whole sets.</summary>
    public int CalculateCreatureSetEquip(TableQuestData tableData)
    {
        var required = tableData.GetRequireSetEquipCount();
        return Creatures.Count(creature =>
        {
            var sets = Logic.Artifact.ExtractSetEquipInfo(creature.equipArtifacts.Values);
            // Every listed artifact must fit, so a single one that doesn't rules the creature out.
            // An empty list passes this test, which leaves the decision to the set count.
            return sets.completeSetCount >= required && sets.artifacts.TrueForAll(artifact => Fits(tableData, creature, artifact));
        });
    }

    /// <summary>
    /// Counts sets rather than creatures: somebody with two sets that fit adds 2. One artifact that
    /// doesn't fit drops only its own set.
    /// </summary>
    public int CalculateArtifactSetEquip(TableQuestData tableData) =>
        Creatures.Sum(creature => Logic.Artifact.ExtractArtifactSetInfo(creature.equipArtifacts.Values).Count(set => set.artifacts.TrueForAll(artifact => Fits(tableData, creature, artifact))));

    /// <summary>1 when the field has been cleared.</summary>
    public int CalculateFieldClear(TableQuestData tableData) =>
        _conditionValidators.ValidateConditions(tableData, TaskData.Create(tableData.taskType).InsertFiledLv(User.Stage.FieldLevel)) ? 1 : 0;

    public bool ValidateCreatureForQuest(CreatureData creature, TableQuestData questData) =>
        _conditionValidators.ValidateConditions(questData, TaskData.Create(questData.taskType).InsertCreatureData(creature));

    /// <summary>
    /// The creature holds only guids. One that finds no artifact is skipped.
    /// </summary>
    int CountWorn(CreatureData creature, TableQuestData tableData) =>
        creature.equipArtifacts.Values.Count(guid => User.Artifact.GetData(guid) is { } artifact && Fits(tableData, creature, artifact));

    /// <summary>
    /// Wearer and artifact go into the same TaskData, so a row can ask something of both at once.
    /// </summary>
    bool Fits(TableQuestData tableData, CreatureData creature, ArtifactData artifact) =>
        _conditionValidators.ValidateConditions(tableData, TaskData.Create(tableData.taskType).InsertCreatureData(creature).InsertArtifactData(artifact));
}
