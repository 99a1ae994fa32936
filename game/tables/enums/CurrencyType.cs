/// <summary>
/// Sorts currencies into kinds; an unset value reads as Common.
/// </summary>
public enum CurrencyType
{
    Common = 0,
    Egg = 1,
    Exp = 2,
    Rank = 3,
    Skill = 4,
    Ascend = 5,
}
