/// <summary>Who has grown, and what that did to the stats.</summary>
public abstract class GrowthResultParam(UIDisplayDiffStat diffStat, CreatureData creatureData)
{
    public CreatureData CreatureData = creatureData;
    public UIDisplayDiffStat DiffStat = diffStat;
}
