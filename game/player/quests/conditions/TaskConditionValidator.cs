/*
 * Decides whether a task meets the conditions of a quest or a shop offer. The constructor fills a
 * table from condition type to processor, which later checks only read. Each processor joins a
 * lambda that reads one value off the task with a way to compare it. The conditions are tried in
 * order and all have to hold.
 */
using KOL.Vantor.Table;

/// <summary>Whether what the player did is what a quest or an offer waits for.</summary>
public class TaskConditionValidator
{
    /// <summary>
    /// A type without an entry here counts as met in ValidateCondition, so a new condition type
    /// restricts nothing until it is added below.
    /// </summary>
    readonly Dictionary<TaskConditionType, IConditionProcessor> m_ConditionProcessors = [];

    public TaskConditionValidator() => InitializeProcessors();

    public bool ValidateConditions(TableQuestData questData, TaskData taskData) => ValidateConditions(questData.ConditionInfos, taskData);

    public bool ValidateConditions(TableShopOfferData tableTaskData, TaskData taskData) => ValidateConditions(tableTaskData.ConditionInfos, taskData);

    /// <summary>Conditions that say nothing hold.</summary>
    public bool ValidateCondition(TaskConditionInfo info, TaskData taskData) =>
        string.IsNullOrEmpty(info.Value) || !m_ConditionProcessors.TryGetValue(info.Type, out var processor) || processor.Validate(info.Value, info.Operator, taskData);

    /// <summary>
    /// The first condition that fails ends the check, and an empty list holds.
    /// </summary>
    bool ValidateConditions(IReadOnlyList<TaskConditionInfo> conditions, TaskData taskData)
    {
        for (var i = 0; i < conditions.Count; i++)
            if (!ValidateCondition(conditions[i], taskData)) return false;
        return true;
    }

    void InitializeProcessors()
    {
        AddArtifacts();
        AddCreatures();
        // The null for items that aren't a currency makes the comparison fail.
        Add(TaskConditionType.CurrencyType, new StringConditionProcessor(static task => task.tableItemData is { type: ItemType.Currency } ? task.tableCurrencyData?.type.ToString() : null));
        Add(TaskConditionType.DungeonKey, new StringConditionProcessor(static task => task.dungeonKey));
        // The field behind the player, which is the one that was cleared.
        Add(TaskConditionType.FieldLevel, new IntConditionProcessor(static task => task.fieldLv - 1));
        Add(TaskConditionType.ItemKey, new StringConditionProcessor(static task => task.itemKey));
        // The enum is compared by its name, so renaming a member of ItemType breaks the table rows
        // that use the old name.
        Add(TaskConditionType.ItemType, new StringConditionProcessor(static task => task.tableItemData?.type.ToString()));
        Add(TaskConditionType.MissionKind, new StringConditionProcessor(static task => task.tableQuestData?.kind.ToString()));
        // Without a dungeon key the level counts as 0 and is compared, so LessEqual 5 holds. With
        // a key but no stage data it is null and fails under every operator.
        Add(TaskConditionType.StageLv, new IntConditionProcessor(static task => string.IsNullOrEmpty(task.dungeonKey) ? 0 : task.tableDungeonStageData?.level));
        Add(TaskConditionType.ItemQuality, new StringConditionProcessor(static task => task.tableItemData?.qualityType.ToString()));
        Add(TaskConditionType.DungeonType, new StringConditionProcessor(static task => task.tableDungeonStageData?.dungeonType.ToString()));
        Add(TaskConditionType.QuestKey, new StringConditionProcessor(static task => task.questKey));
        // Without currency data this is null, not 0, so even Less or LessEqual fails.
        Add(TaskConditionType.DailySpending, new IntConditionProcessor(static task => task.userCurrencyData?.DailySpending));
        Add(TaskConditionType.Balance, new IntConditionProcessor(static task => task.userCurrencyData?.GetBalance()));
        Add(TaskConditionType.TamerLv, new IntConditionProcessor(static task => task.tamerLv));
        Add(TaskConditionType.OnDateTime, new DateTimeConditionProcessor(static task => task.dateTime));
    }

    /// <summary>
    /// Without an artifact most of these fall back to a value that is still compared, such as level
    /// 0 or Common. The main option gives null instead, which fails.
    /// </summary>
    void AddArtifacts()
    {
        Add(TaskConditionType.ArtifactLv, new IntConditionProcessor(static task => task.artifactData?.Level ?? 0));
        Add(TaskConditionType.ArtifactRank, new IntConditionProcessor(static task => task.artifactData?.Rank ?? 0));
        Add(TaskConditionType.ArtifactSetType, new StringConditionProcessor(static task => task.artifactData?.Sets.ToString() ?? ""));
        Add(TaskConditionType.ArtifactPartType, new ArtifactPartTypeConditionProcessor(static task => task.artifactData?.PartType ?? ArtifactPartType.None));
        Add(TaskConditionType.ArtifactMainOption, new StringConditionProcessor(static task => task.artifactData?.MainOption?.OptionKey));
        Add(TaskConditionType.ArtifactRarity, new RarityConditionProcessor(static task => task.artifactData?.Rarity ?? Rarity.Common));
    }

    void AddCreatures()
    {
        Add(TaskConditionType.CreatureKey, new StringConditionProcessor(static task => task.creatureData?.Key ?? ""));
        // This one holds only for the gain that crosses the level, while CreatureRank below holds
        // for as long as the rank fits.
        Add(TaskConditionType.CreatureLv, new CreatureLvConditionProcessor(static task => task.creatureData?.Level.Level ?? 0));
        Add(TaskConditionType.CreatureRank, new IntConditionProcessor(static task => task.creatureData?.RankUp.Level ?? 0));
        Add(TaskConditionType.CreatureRole, new StringConditionProcessor(static task => task.creatureData?.TableCreatureData.role.ToString() ?? ""));
        Add(TaskConditionType.CreatureRarity, new RarityConditionProcessor(static task => task.creatureData?.TableCreatureData.rarity ?? Rarity.Common));
        Add(TaskConditionType.CreatureTribeType, new StringConditionProcessor(static task => task.creatureData?.TableCreatureData.tribe.ToString() ?? ""));
        Add(TaskConditionType.CreatureAscendLv, new IntConditionProcessor(static task => task.creatureData?.Ascend.Level ?? 0));
        // The only entry with a maximum of its own: Max holds once the total reaches what this
        // creature's skills allow. Without a creature it compares 0 with 999 and fails. The other
        // whole numbers use the processor's usual maximum.
        Add(TaskConditionType.CreatureSkillLv, new IntConditionProcessor(static task => task.creatureData?.GetTotalSkillLv() ?? 0, static task => task.creatureData?.GetTotalSkillMaxLv() ?? 999));
        Add(TaskConditionType.CreatureEquipCount, new IntConditionProcessor(static task => task.creatureData?.equipArtifacts.Count ?? 0));
        Add(TaskConditionType.CreatureSetEquipCount, new IntConditionProcessor(static task => task.creatureData?.GetArtifactCompleteSetCount() ?? 0));
        AddStat(TaskConditionType.AttackDamage, StatType.AttackDamage);
        AddStat(TaskConditionType.HealthPoint, StatType.HealthPoint);
        AddStat(TaskConditionType.CriticalRate, StatType.CriticalRate);
        AddStat(TaskConditionType.CriticalDamage, StatType.CriticalDamage);
        AddStat(TaskConditionType.SkillChargeSpeed, StatType.SkillChargeSpeed);
    }

    /// <summary>
    /// The lambda captures the stat, so it can't be static like the others. Without a creature it
    /// gives null and the condition fails, where the counts above fall back to 0.
    /// </summary>
    void AddStat(TaskConditionType type, StatType stat) =>
        Add(type, new FloatConditionProcessor(task => task.creatureData is { } creature ? CreatureUtility.GetFinalStat(creature, stat) : null));

    /// <summary>
    /// Registering a type twice throws while the validator is being constructed, rather than
    /// replacing the first processor.
    /// </summary>
    void Add(TaskConditionType type, IConditionProcessor processor) => m_ConditionProcessors.Add(type, processor);
}
