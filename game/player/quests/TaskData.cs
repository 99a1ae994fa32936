/*
 * Carries one report from the game's rules to the task handlers, and also serves the static
 * calculator as a set of facts to check conditions against. Create sets the type and the amount,
 * and the Insert methods add details in a chain. Each returns a changed copy, so a result that
 * isn't used is lost. Details that weren't inserted keep their defaults, null or 0.
 */
using KOL.Vantor.Table;

/// <summary>Something that the player just did, and with what.</summary>
public struct TaskData
{
    public TaskType TaskType;
    /// <summary>How many, or how much.</summary>
    public int value;
    public ArtifactData artifactData;
    public CreatureData creatureData;
    /// <summary>A stage of a dungeon.</summary>
    public string dungeonKey;
    public string itemKey;
    public string questKey;
    public int fieldLv;
    public int tamerLv;
    public DateTime dateTime;

    /// <summary>
    /// Looked up anew on every read. A missing key is replaced, so the table isn't asked for null.
    /// </summary>
    public readonly TableQuestData tableQuestData => Table.Quest.GetData(questKey ?? "");
    public readonly TableItemData tableItemData => Table.Item.GetData(itemKey ?? "");
    /// <summary>
    /// Goes from the item key to the item's row, and from its typeKey to the currency.
    /// </summary>
    public readonly TableCurrencyData tableCurrencyData => Table.Currency.GetData(tableItemData?.typeKey ?? "");
    public readonly TableDungeonStageData tableDungeonStageData => Table.DungeonStage.GetData(dungeonKey ?? "");
    /// <summary>
    /// Null when the item leads to no currency row.
    /// </summary>
    public readonly CurrencyData userCurrencyData => tableCurrencyData is { } row ? User.Currency.GetCurrencyData(row.Key) : null;

    public static TaskData Create(TaskType taskType, int value = 0) => new() { TaskType = taskType, value = value };

    public readonly TaskData InsertArtifactData(ArtifactData artifactData) => this with { artifactData = artifactData };
    public readonly TaskData InsertCreatureData(CreatureData creatureData) => this with { creatureData = creatureData };
    public readonly TaskData InsertDungeonKey(string dungeonKey) => this with { dungeonKey = dungeonKey };
    public readonly TaskData InsertItemKey(string itemKey) => this with { itemKey = itemKey };
    public readonly TaskData InsertQuestKey(string questKey) => this with { questKey = questKey };
    public readonly TaskData InsertFiledLv(int fieldLv) => this with { fieldLv = fieldLv };
    public readonly TaskData InsertTamerLv(int tamerLv) => this with { tamerLv = tamerLv };
    public readonly TaskData InsertDateTime(DateTime dateTime) => this with { dateTime = dateTime };
}
