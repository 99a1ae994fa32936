/// <summary>A stat of a creature, what its stones add, and what another stone would change.</summary>
public class UIStatCreatureData(StatType type, float creatureValue, float increase, float diffValue)
{
    public StatType type = type;
    public float creatureValue = creatureValue;
    public float increaseValue = increase;
    public float diffValue = diffValue;
}

public partial class UIStatElementCreature : UIDataElement<UIStatCreatureData>
{
    public UISetterStat baseStat;
    public UISetterStatBonous bonus;
    public UISetterStatValueChanged valueChanged;

    /// <summary>
    /// The base call comes first, because Refresh reads the stat back from Data.
    /// </summary>
    public override void Initialize(UIStatCreatureData stat)
    {
        base.Initialize(stat);
        Refresh();
    }

    /// <summary>
    /// All three setters get the same stat type and differ only in the number: the creature's own
    /// value, what its stones add, and the change another stone would bring. Needs Initialize
    /// first.
    /// </summary>
    public void Refresh()
    {
        baseStat.Set(Data.type, Data.creatureValue);
        bonus.Set(Data.type, Data.increaseValue);
        valueChanged.Set(Data.type, Data.diffValue);
    }
}
