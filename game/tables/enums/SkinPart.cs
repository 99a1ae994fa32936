/// <summary>What a tamer's looks are put together from.</summary>
public enum SkinPart
{
    Skin = 0,
    Eye = 1,
    Hair = 2,
    Deco = 3,
    Top = 4,
    Net = 5,
}
