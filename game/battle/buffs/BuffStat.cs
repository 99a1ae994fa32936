/// <summary>Changes one stat.</summary>
public class BuffStat(Creature target, Creature source, string key) : Buff(target, source, key)
{
    public StatModifiers<StatType> StatModifiers { get; } = new();

    public override float GetValue() => Data.statValue;

    public override void BeginBuff()
    {
        base.BeginBuff();
        // Beginning again must not add the modifier a second time.
        StatModifiers.Clear();
        // The key marks the modifier for EndBuff to find. A replaced buff of the same key
        // therefore has to end before this one begins, as BuffSystem.Replace sees to.
        StatModifiers.Add(Data.statType, new StatModifier(Data.statValue, Data.statModType, Key));
        Target.AddStatsModifier(StatModifiers);
    }

    /// <summary>Takes the changes of all its kind with it.</summary>
    public override void EndBuff()
    {
        base.EndBuff();
        Target.RemoveStatsModifier(Key);
    }
}
