/// <summary>A stat with its value.</summary>
public struct StatData(StatType type, float value)
{
    public StatType type = type;
    public float value = value;
}
