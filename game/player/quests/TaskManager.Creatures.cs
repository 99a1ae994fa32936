public partial class TaskManager
{
    public void ReportCreatureEquip(CreatureData creatureData, ArtifactData artifact)
    {
        // Counts as one act of equipping, with both wearer and artifact at hand for the
        // conditions.
        _Report(TaskData.Create(TaskType.CreatureEquip, 1).InsertCreatureData(creatureData).InsertArtifactData(artifact));
        // Worn artifacts are followed by a stat report, so that static stat quests are recounted
        // as well.
        ReportCreatureGrowth();
    }

    public void ReportCreatureSetEquip(CreatureData creatureData, ArtifactData artifact)
    {
        _Report(TaskData.Create(TaskType.CreatureSetEquip, 1).InsertCreatureData(creatureData).InsertArtifactData(artifact));
        ReportCreatureGrowth();
    }

    /// <param name="count">The levels that it gained.</param>
    public void ReportCreatureLvUp(CreatureData creatureData, int count) => ReportGrowth(TaskType.CreatureLvUp, creatureData, count);

    /// <summary>
    /// Has no count to pass: one call is one rank.
    /// </summary>
    public void ReportCreatureRankUp(CreatureData creatureData) => ReportGrowth(TaskType.CreatureRankUp, creatureData, 1);

    /// <summary>
    /// The count becomes the report's value. A quest that counts by OnlyOne still gains just 1 from
    /// it.
    /// </summary>
    public void ReportCreatureAscend(CreatureData creatureData, int count) => ReportGrowth(TaskType.CreatureAscend, creatureData, count);

    public void ReportCreatureSkillLvUp(CreatureData creatureData, int count) => ReportGrowth(TaskType.CreatureSkillLvUp, creatureData, count);

    /// <summary>The stats of some creature changed.</summary>
    public void ReportCreatureGrowth() => Report(TaskType.CreatureStat);

    /// <summary>Trying counts, whether it succeeds or not.</summary>
    public void ReportCreatureCapture(string creatureKey) => ReportNewCreature(TaskType.CreatureCapture, creatureKey);

    public void ReportCreatureGacha(string creatureKey) => ReportNewCreature(TaskType.CreatureGacha, creatureKey);

    /// <summary>
    /// Called directly, it reports only the getting, without a capture or a gacha.
    /// </summary>
    public void _ReportCreatureGet(CreatureData creatureData) => _Report(TaskData.Create(TaskType.CreatureGet, 1).InsertCreatureData(creatureData));

    /// <summary>
    /// Gaining 3 levels sends CreatureLvUp with value 3 and then CreatureStat with value 1. The
    /// second names no creature, because static quests go through all of them anyway.
    /// </summary>
    void ReportGrowth(TaskType type, CreatureData creature, int count)
    {
        _Report(TaskData.Create(type, count).InsertCreatureData(creature));
        ReportCreatureGrowth();
    }

    void ReportNewCreature(TaskType type, string creatureKey)
    {
        // Made from the key just for the reports and not added to the player's creatures here.
        // Conditions therefore see a new creature, not one that has been raised.
        var creature = new CreatureData(creatureKey);
        _Report(TaskData.Create(type, 1).InsertCreatureData(creature));
        // One gacha result moves quests for CreatureGacha first and then those for CreatureGet.
        _ReportCreatureGet(creature);
    }
}
