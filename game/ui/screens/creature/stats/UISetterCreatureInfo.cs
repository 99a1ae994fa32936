/*
 * Fills the widgets that tell who a creature is, from table rows or from a creature that exists.
 * The overload with a key does most of the work and can serve alone. The one with CreatureData
 * calls it first and then adds what only such a creature has.
 */
using System.Globalization;

/// <summary>Who a creature is. Layouts show as much of it as they like.</summary>
public partial class UISetterCreatureInfo : UISetter
{
    public Label textName;
    public Label textRarity;
    public Label textLevel;
    public Label textRole;
    public Label textTribe;
    public Label textPower;
    public Image imageTribeBg;
    public Image imageTribe;
    public Image imageRarity;
    public Image imageRoleIcon;
    public Image imageRoleBg;
    public UISetterCreatureSkeleton setterSkeleton;

    public void Set(CreatureData creatureData)
    {
        // Must come first: it writes the name of the form, which the creature's own name then
        // replaces.
        Set(creatureData.Key, creatureData.Ascend.Level);
        SetText(textName, creatureData.Name);
        SetText(textLevel, TextFormat.Level(creatureData.Level.Level));
        SetText(textPower, CombatPower.GetCreaturePower(creatureData).ToString("N0", CultureInfo.InvariantCulture));
    }

    /// <summary>
    /// Leaves level and power as they were, since a key and an ascension do not tell them.
    /// </summary>
    public void Set(string creatureKey, int ascendLevel)
    {
        var row = Table.Creature.GetData(creatureKey);
        var tribe = Table.Tribe.GetData(row.tribe);
        // The name belongs to the form reached at this ascension, not to the creature's row.
        SetText(textName, Localize.Get(Table.CreatureEvo.GetDataByAscend(creatureKey, ascendLevel).name));
        SetText(textRarity, Localize.Get(Table.Rarity.GetData(row.rarity).name));
        SetText(textTribe, Localize.Get(tribe.name));
        SetText(textRole, Localize.Get("Localize_Role_" + (int)row.role));
        SetSprite(imageTribe, ResourceManager.GetSprite(tribe.icon));
        SetSprite(imageTribeBg, ResourceManager.GetSprite(tribe.bg));
        SetSprite(imageRarity, ResourceManager.GetRarityFrameSprite(row.rarity));
        SetSprite(imageRoleIcon, ResourceManager.GetSprite(row.role));
        SetColor(imageRoleBg, ResourceManager.GetRoleBgColor(row.role));
        SetSkeleton(setterSkeleton, creatureKey, ascendLevel);
        // Only after SetSkeleton, because it scales the skeleton that is shown now.
        if (setterSkeleton != null) KeepOnGround(setterSkeleton.skeleton);
    }
}
