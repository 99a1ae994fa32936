/// <summary>Where the shortcut of a quest leads.</summary>
public enum QuestShortCutType
{
    None = 0,
    CharacterInfo = 1,
    DungeonPopup = 2,
    GachaPopup = 3,
    CharacterGrowth = 4,
}
