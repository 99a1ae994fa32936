namespace KOL.Vantor.Table.Checks;

/// <summary>Quests and offers wait for what can happen. One that can't be done keeps all quests behind it from the player.</summary>
sealed class TasksCanBeDone : ContentRule
{
    static readonly HashSet<TaskType> untold = [TaskType.ArtifactLvUpFail, TaskType.Session];

    readonly TaskConditionValidator conditions = new();

    protected override void Check()
    {
        foreach (var quest in Table.Quest.Values) Check(quest, quest.taskType, task => conditions.ValidateConditions(quest, task));
        foreach (var offer in Table.ShopOffer.Values.Where(offer => offer.offerType == ShopStockType.OnTrigger))
            Check(offer, offer.taskType, task => conditions.ValidateConditions(offer, task));
    }

    void Check(KolTableItem row, TaskType type, Predicate<TaskData> fits)
    {
        Require(!untold.Contains(type), row, "taskType", $"the game never reports {type}");
        var task = TaskData.Create(type, 1);
        if (type == TaskType.DungeonClear) Require(Table.DungeonStage.Values.Exists(stage => fits(task.InsertDungeonKey(stage.Key))), row, "taskType", "no dungeon has a stage like that");
        // Whoever leaves a field has cleared it, so the last one never counts.
        if (type == TaskType.FieldClear) Require(Table.Field.Values.Exists(field => fits(task.InsertFiledLv(field.level))), row, "taskType", "no field that leads on is like that");
        if (type == TaskType.TamerLvUp) Require(Table.TamerLevel.Values.Exists(level => fits(task.InsertTamerLv(level.index))), row, "taskType", "tamers have no such level");
    }
}
