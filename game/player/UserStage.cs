/// <summary>How far the player has come.</summary>
public class UserStage
{
    public int FieldLevel { get; set; } = 1;

    /// <summary>What the symbols of areas give to a creature: nothing, as long as nobody can collect them.</summary>
    public static StatModifiers<StatType> CalcStatModifiers(string[] areaSymbols, UnitInfo info) => new();
}
