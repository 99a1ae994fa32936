/// <summary>Colours, icons, texts and targets of the game's enumerations.</summary>
public static class EnumExtensionGroup
{
    /// <summary>
    /// A value other than the two players falls through to black instead of throwing.
    /// </summary>
    public static Color Color(this Team team) => team switch
    {
        Team.Player1 => new Color(1, 0, 0),
        Team.Player2 => new Color(0, 0, 1),
        _ => new Color(0, 0, 0),
    };

    public static Sprite GetIcon(this TribeType type)
    {
        // None has no icon, so callers must be ready for null.
        if (type == TribeType.None) return null;
        // An undefined number would print as digits, 99 giving Img_Icon_Tribe_99, so it is stopped
        // before the lookup.
        if (!Enum.IsDefined(type)) throw new NotImplementedException();
        return ResourceManager.GetSprite("Img_Icon_Tribe_" + type);
    }

    /// <summary>
    /// A day's flag is 1 shifted by its .NET number: Monday is 1 and gives 2, Saturday is 6 and
    /// gives 64. Sunday is 0 and would give 1, which is no flag here, so it has an arm of its own
    /// that gives 128.
    /// </summary>
    public static DayOfWeekFlags ToFlags(this DayOfWeek dayOfWeek) => dayOfWeek switch
    {
        DayOfWeek.Sunday => DayOfWeekFlags.Sunday,
        >= DayOfWeek.Monday and <= DayOfWeek.Saturday => (DayOfWeekFlags)(1 << (int)dayOfWeek),
        _ => throw new ArgumentOutOfRangeException(nameof(dayOfWeek), dayOfWeek, "A week has seven days."),
    };

    /// <summary>The key of the day's text.</summary>
    public static string ToDayString(this DayOfWeekFlags dayOfWeekFlags) => dayOfWeekFlags switch
    {
        DayOfWeekFlags.Monday => LocalizeKey.Localize_DayOfWeek_Monday,
        DayOfWeekFlags.Tuesday => LocalizeKey.Localize_DayOfWeek_Tuesday,
        DayOfWeekFlags.Wednesday => LocalizeKey.Localize_DayOfWeek_Wednesday,
        DayOfWeekFlags.Thursday => LocalizeKey.Localize_DayOfWeek_Thursday,
        DayOfWeekFlags.Friday => LocalizeKey.Localize_DayOfWeek_Friday,
        DayOfWeekFlags.Saturday => LocalizeKey.Localize_DayOfWeek_Saturday,
        DayOfWeekFlags.Sunday => LocalizeKey.Localize_DayOfWeek_Sunday,
        DayOfWeekFlags.Everyday => LocalizeKey.Localize_DayOfWeek_Everyday,
        _ => throw new NotImplementedException(),
    };

    /// <summary>
    /// The switch picks the key and Localize.Get looks up its text. None has no key and throws, so
    /// rule it out before calling.
    /// </summary>
    public static string GetLocalize(this RoleType roleType) => Localize.Get(roleType switch
    {
        RoleType.Attack => LocalizeKey.Localize_Role_1,
        RoleType.Defence => LocalizeKey.Localize_Role_2,
        RoleType.Special => LocalizeKey.Localize_Role_3,
        RoleType.Support => LocalizeKey.Localize_Role_4,
        _ => throw new NotImplementedException(),
    });

    /// <summary>
    /// Shortcuts without a screen of their own, None included, end at Location.None instead of
    /// throwing.
    /// </summary>
    public static Location ToLocation(this QuestShortCutType questShortCutType) => questShortCutType switch
    {
        QuestShortCutType.CharacterInfo => Location.CreatureInfo,
        QuestShortCutType.DungeonPopup => Location.Dungeon,
        QuestShortCutType.GachaPopup => Location.Gacha,
        QuestShortCutType.CharacterGrowth => Location.CreatureGrowth,
        _ => Location.None,
    };
}
