// What area symbols do for creatures.
public partial class UserStage
{
    static readonly StatModifiers<StatType> s_StatModifiers = new();

    /// <summary>The set is lent: the next call overwrites it.</summary>
    public static StatModifiers<StatType> CalcStatModifiers(string[] areaSymbols, UnitInfo info)
    {
        s_StatModifiers.Clear();
        if (areaSymbols is null) return s_StatModifiers;
        foreach (var key in areaSymbols)
            if (Table.AreaSymbol.GetData(key) is { } symbol && symbol.HasFlags(Table.Creature.GetData(info.key).tribe))
                s_StatModifiers.Add(symbol.statType, new StatModifier(symbol.statValue, StatModType.Mul, StatSource.AreaSymbol));
        return s_StatModifiers;
    }
}
