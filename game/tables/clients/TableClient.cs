/*
 * Leads from a table or one of its rows to the companion that holds its client-side code, such as
 * loading sprites. Callers write TableClient.Client(x), and the compiler picks the overload by the
 * type of x, so they get the exact companion type without a cast. The class is partial, and its
 * overloads are grouped by subject: buffs, creatures and skills stand here.
 */
using KOL.Vantor.Table;

/// <summary>The companions of tables and rows.</summary>
public static partial class TableClient
{
    /// <summary>
    /// The type arguments must name a table with its own companion; the row overload below does the
    /// same through GetTableData.
    /// </summary>
    public static TableBuffClient Client(TableBuff table) => TableExtension.GetTable<TableBuff, TableBuffClient>(table);
    public static TableBuffDataClient Client(TableBuffData row) => TableExtension.GetTableData<TableBuffData, TableBuffDataClient>(row);

    public static TableCreatureClient Client(TableCreature table) => TableExtension.GetTable<TableCreature, TableCreatureClient>(table);
    public static TableCreatureDataClient Client(TableCreatureData row) => TableExtension.GetTableData<TableCreatureData, TableCreatureDataClient>(row);

    public static TableSkillActionClient Client(TableSkillAction table) => TableExtension.GetTable<TableSkillAction, TableSkillActionClient>(table);
    public static TableSkillActionDataClient Client(TableSkillActionData row) => TableExtension.GetTableData<TableSkillActionData, TableSkillActionDataClient>(row);

    public static TableSkillEffectClient Client(TableSkillEffect table) => TableExtension.GetTable<TableSkillEffect, TableSkillEffectClient>(table);
    public static TableSkillEffectDataClient Client(TableSkillEffectData row) => TableExtension.GetTableData<TableSkillEffectData, TableSkillEffectDataClient>(row);

    public static TableSkillEffectVfxClient Client(TableSkillEffectVfx table) => TableExtension.GetTable<TableSkillEffectVfx, TableSkillEffectVfxClient>(table);
    public static TableSkillEffectVfxDataClient Client(TableSkillEffectVfxData row) => TableExtension.GetTableData<TableSkillEffectVfxData, TableSkillEffectVfxDataClient>(row);
}
