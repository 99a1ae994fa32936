/// <summary>The colours of rarities, tribes and birth classes.</summary>
public static class Colors
{
    /// <summary>
    /// The three-number colours leave alpha to the constructor of Color32; only the rarity
    /// backgrounds below state one. Being readonly fields and not constants, none of these can
    /// serve as a case label or a default argument.
    /// </summary>
    public static readonly Color32 CreatureGradeText_Common = new(240, 240, 240);
    public static readonly Color32 CreatureGradeText_Uncommon = new(139, 238, 25);
    public static readonly Color32 CreatureGradeText_Rare = new(8, 200, 255);
    public static readonly Color32 CreatureGradeText_Epic = new(230, 93, 255);
    public static readonly Color32 CreatureGradeText_Legendary = new(255, 204, 0);
    public static readonly Color32 CreatureGradeText_Mythic = new(255, 170, 105);

    /// <summary>
    /// The fourth number is alpha: 150 of 255 is about 59 percent, so what lies behind still shows
    /// through. Text and background of one rarity need not share a hue: Legendary pairs yellow text
    /// with a dark red ground, so neither can be computed from the other.
    /// </summary>
    public static readonly Color32 CREATURE_RARITY_BG_COMMON = new(65, 74, 112, 150);
    public static readonly Color32 CREATURE_RARITY_BG_UNCOMMON = new(49, 69, 0, 150);
    public static readonly Color32 CREATURE_RARITY_BG_RARE = new(3, 44, 127, 150);
    public static readonly Color32 CREATURE_RARITY_BG_EPIC = new(100, 10, 133, 150);
    public static readonly Color32 CREATURE_RARITY_BG_LEGENDARY = new(158, 0, 0, 150);
    public static readonly Color32 CREATURE_RARITY_BG_MYTHIC = new(148, 74, 16, 150);

    public static readonly Color32 CreatureElementBg_Fire = new(229, 18, 18);
    public static readonly Color32 CreatureElementBg_Water = new(30, 113, 209);
    public static readonly Color32 CreatureElementBg_Leaf = new(103, 209, 31);
    public static readonly Color32 CreatureElementBg_Electronic = new(255, 231, 0);
    public static readonly Color32 CreatureElementBg_Earth = new(166, 116, 0);
    public static readonly Color32 CreatureElementBg_Normal = new(156, 156, 156);

    /// <summary>
    /// Birth classes have a text colour here and no background.
    /// </summary>
    public static readonly Color32 BornClassText_Basic = new(135, 255, 66);
    public static readonly Color32 BornClassText_Special = new(255, 60, 0);
    public static readonly Color32 BornClassText_Ultimate = new(144, 0, 255);
}
