/// <summary>A wild creature of a stage. Its key is that of the creature.</summary>
public class WildCreatureData(string key) : BaseData(key)
{
    public DateTime CreatedAt;
    public DateTime CapturedAt;
    public int slotIndex;
    public bool HasRemoved;

    /// <summary>Another one of the present area takes its place.</summary>
    public void RefreshKey() => Key = Table.Creature.GetCapturableCreatureData(User.Stage.TableAreaData).Key;
}
