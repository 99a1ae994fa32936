/// <summary>Fixed values of the game's rules.</summary>
public static class Const
{
    public const int MeleeUnitBasicAttackRange = 1;

    /// <summary>
    /// The kinds run from 0 to 4 without a gap, so they can index an array of five. An int that was
    /// never set also reads as Common.
    /// </summary>
    public const int DungeonCrystalCommon = 0;
    public const int DungeonCrystalDefense = 1;
    public const int DungeonCrystalAttack = 2;
    public const int DungeonCrystalSupport = 3;
    public const int DungeonCrystalSpecial = 4;

    public const float AutoBattleTimer = 5;
    public const float SkillEnergyUpdateTime = 1;
    /// <summary>
    /// A negative number cannot come out of measuring a duration, so it stays distinct from a real
    /// clear time.
    /// </summary>
    public const float DungeonCheatClearTime = -1;

    public const string BUFF_STUN = "STUN";
    public const string BUFF_REFLECT = "REFLECT";
    public const string BUFF_PROTECTION = "PROTECTION";
    public const string BUFF_DOT = "DOT";

    // Rows of the item table.
    public static readonly IReadOnlyList<string> ExpDrinks = ["Item_ExpDrink_000", "Item_ExpDrink_001", "Item_ExpDrink_002", "Item_ExpDrink_003"];
    /// <summary>
    /// The compiler does not check these keys against the table: a row renamed there has to be
    /// renamed here too.
    /// </summary>
    public static readonly IReadOnlyList<string> PotionDrops = ["Item_Crystal_Lo_004", "Item_Crystal_Mi_004", "Item_Crystal_Hi_004"];
    public static readonly IReadOnlyList<string> DropItems = ["Item_Egg_Basic", "Item_Egg_Advanced", "Item_DrinkChest", "Item_Gold"];
}
