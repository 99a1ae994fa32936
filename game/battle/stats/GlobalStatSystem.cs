/// <summary>Stats that hold for a whole side. None are defined yet.</summary>
public class GlobalStatSystem : BaseStatSystem<StatType>
{
    public void Initialize() => RemoveAll();
}
