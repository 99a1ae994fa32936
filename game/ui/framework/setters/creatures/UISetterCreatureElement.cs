/// <summary>A creature as lists and formations show it.</summary>
public partial class UISetterCreatureElement : UISetter
{
    public UISetterAscendStar setterStar;
    public Image imageTribe;
    public Image imageRole;
    public Image imageBg;
    public Label textLevel;
    public Image imageIcon;

    /// <summary>
    /// Hands on the level as the bare number, while the overloads for short data and units put it
    /// through TextFormat.Level.
    /// </summary>
    public void Set(CreatureData creatureData) =>
        Set(creatureData.Key, creatureData.RankUp.Level, creatureData.Ascend.Level, creatureData.Level.Level.ToString());

    public void Set(CreatureShortData shortData) =>
        Set(shortData.Key, shortData.RankLevel, shortData.AscendLevel, TextFormat.Level(shortData.Level));

    public void Set(UnitInfo unitInfo) =>
        Set(unitInfo.key, unitInfo.rank, unitInfo.ascend, TextFormat.Level(unitInfo.level));

    /// <summary>
    /// The public overloads end here, so a change to the look belongs in this method. The level
    /// comes as finished text because its form differs by source.
    /// </summary>
    void Set(string key, int rank, int ascend, string level)
    {
        var row = Table.Creature.GetData(key);
        // The stars are optional; without them the rest is still set.
        if (setterStar != null) setterStar.Set(rank, ascend);
        SetSprite(imageTribe, ResourceManager.GetSprite(Table.Tribe.GetData(row.tribe).icon));
        SetSprite(imageRole, ResourceManager.GetSprite(row.role));
        SetSprite(imageBg, ResourceManager.GetItemBackgroundSprite(row.rarity));
        SetText(textLevel, level);
        // The picture depends on the ascension as well as the key, while tribe, role and rarity
        // come from the creature's row and stay the same at each ascension.
        SetSprite(imageIcon, Table.CreatureEvo.GetDataByAscend(key, ascend).GetIcon());
    }
}
