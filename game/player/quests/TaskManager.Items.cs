/*
 * Turns what happens to artifacts, items and currencies into task reports. One act can send
 * several, from the special to the general, so that quests of different types hear of it. Two
 * lookups at the end guard the input: one keeps only keys of real dungeon stages, the other finds
 * the currency behind an item. Spending arrives from PurchaseManager.Consume, after the amount has
 * been taken.
 */
using KOL.Vantor.Table;

public partial class TaskManager
{
    /// <param name="dungeonKey">Where it came from. What is no stage of a dungeon is left out.</param>
    public void ReportArtifactGet(ArtifactData artifact, string dungeonKey) =>
        _Report(TaskData.Create(TaskType.ArtifactGet, 1).InsertArtifactData(artifact).InsertDungeonKey(StageOrNull(dungeonKey)));

    public void ReportArtifactLvUp(ArtifactData artifact, int count)
    {
        _Report(TaskData.Create(TaskType.ArtifactLvUp, count).InsertArtifactData(artifact));
        // A worn artifact that grows can fulfil a condition on its wearer's equipment, so the
        // equip report is sent again. Without a wearer only the level-up is reported.
        if (User.Creature.GetCreatureData(artifact.ownerGuid) is { } wearer) ReportCreatureEquip(wearer, artifact);
    }

    public void ReportArtifactLvUpFail(ArtifactData artifact) => ReportArtifact(TaskType.ArtifactLvUpFail, artifact);

    public void ReportArtifactEquip(ArtifactData artifact, CreatureData creatureData, bool IsCompleteSet)
    {
        ReportArtifact(TaskType.ArtifactEquip, artifact);
        ReportCreatureEquip(creatureData, artifact);
        // The caller decides whether the set is whole. If it is, six reports go out in all,
        // CreatureStat being sent twice, once after each creature report.
        if (!IsCompleteSet) return;
        ReportArtifactSetEquip(artifact);
        ReportCreatureSetEquip(creatureData, artifact);
    }

    public void ReportArtifactSetEquip(ArtifactData artifact) => ReportArtifact(TaskType.ArtifactSetEquip, artifact);

    /// <summary>Of all that the player gets, only crystals count.</summary>
    public void ReportItemGet(string itemKey, string dungeonKey, int count)
    {
        // An item without a currency gives null here, which doesn't equal Ascend, so nothing is
        // reported.
        if (CurrencyOf(itemKey)?.type == CurrencyType.Ascend) ReportGetCrystal(itemKey, dungeonKey, count);
    }

    public void ReportGetCrystal(string itemKey, string dungeonKey, int count) =>
        _Report(TaskData.Create(TaskType.CrystalGet, count).InsertItemKey(itemKey).InsertDungeonKey(StageOrNull(dungeonKey)));

    /// <summary>Only currencies can be spent.</summary>
    public void ReportSpendItem(string itemKey, string currencyKey, int amount)
    {
        if (CurrencyOf(itemKey) is not { } currency) return;
        // Spending 20 energy sends SpendEnergy with 20 and then SpendCurrency with 20. A currency
        // that is neither Exp nor energy sends only the second.
        if (currency.type == CurrencyType.Exp) ReportUseExpDrink(itemKey, amount);
        else if (itemKey == ItemKey.Item_Energy) ReportSpendEnergy(amount);
        ReportSpendCurrency(itemKey, currencyKey, amount);
    }

    public void ReportUseExpDrink(string itemKey, int count) => _Report(TaskData.Create(TaskType.ExpDrinkUse, count).InsertItemKey(itemKey));

    public void ReportSpendEnergy(int amount) => Report(TaskType.SpendEnergy, amount);

    public void ReportSpendCurrency(string itemKey, string currencyKey, int amount) =>
        _Report(TaskData.Create(TaskType.SpendCurrency, amount).InsertItemKey(itemKey));

    public void ReportMakePotion(string itemKey, int count) => _Report(TaskData.Create(TaskType.MakePotion, count).InsertItemKey(itemKey));

    /// <summary>
    /// For acts that happen to one artifact at a time, so the value is fixed at 1.
    /// </summary>
    void ReportArtifact(TaskType type, ArtifactData artifact) => _Report(TaskData.Create(type, 1).InsertArtifactData(artifact));

    /// <summary>
    /// An unknown key only loses the origin; the report itself is still sent.
    /// </summary>
    static string StageOrNull(string key) => !string.IsNullOrEmpty(key) && Table.DungeonStage.Contains(key) ? key : null;

    /// <summary>Null for items that are no currency.</summary>
    static TableCurrencyData CurrencyOf(string itemKey) =>
        !string.IsNullOrEmpty(itemKey) && Table.Item.GetData(itemKey) is { type: ItemType.Currency } item ? Table.Currency.GetData(item.typeKey) : null;
}
