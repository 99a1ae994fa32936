/*
 * Shows a window of creature slots above a strip of reward slots, both filled from fixed samples
 * and not from the player's data. Open builds the two panels; Slot turns one creature entry into a
 * finished cell, while item slots come straight from Look.ItemSlot.
 */
namespace Gallery;

public class SlotsPage : GalleryPage
{
    /// <summary>
    /// Name is also the key to the picture: "Mizzle" looks for Mizzle_Icon. Twelve entries fill two
    /// rows of six.
    /// </summary>
    static readonly (string Name, Rarity Rarity, TribeType Tribe, RoleType Role, int Level, int Stars)[] creatures =
    [
        ("Fernhart", Rarity.Epic, TribeType.Plant, RoleType.Defence, 48, 5), ("Cindermane", Rarity.Legendary, TribeType.Fire, RoleType.Attack, 61, 6),
        ("Galecrest", Rarity.Epic, TribeType.Wind, RoleType.Special, 44, 4), ("Mizzle", Rarity.Rare, TribeType.Aqua, RoleType.Support, 32, 3),
        ("Zizzip", Rarity.Rare, TribeType.Electric, RoleType.Attack, 30, 3), ("Cobbo", Rarity.Uncommon, TribeType.Rock, RoleType.Defence, 21, 2),
        ("Auroryx", Rarity.Mythic, TribeType.Angel, RoleType.Support, 70, 6), ("Capkin", Rarity.Common, TribeType.Plant, RoleType.Special, 12, 1),
        ("Pipwit", Rarity.Common, TribeType.Wind, RoleType.Support, 9, 1), ("Sorbi", Rarity.Uncommon, TribeType.Ice, RoleType.Special, 18, 2),
        ("Truffo", Rarity.Uncommon, TribeType.Earth, RoleType.Defence, 17, 2), ("Lullow", Rarity.Rare, TribeType.Ghost, RoleType.Support, 27, 3),
    ];

    /// <summary>
    /// Amounts are ready-made texts, so "12.5K" is shown as written and no number is formatted.
    /// Seven slots of 92 with gaps of 18 take 752 of the 920 inside the padding.
    /// </summary>
    static readonly (string Picture, Rarity Rarity, string Amount)[] items =
    [
        ("Currency_Gold", Rarity.Common, "12.5K"), ("Currency_Gem", Rarity.Rare, "60"), ("Currency_Energy", Rarity.Uncommon, "20"), ("Icon_CreatureNet02", Rarity.Uncommon, "3"),
        ("Icon_CreatureNet04", Rarity.Epic, "1"), ("Icon_Evo_Star_4", Rarity.Legendary, "2"), ("Icon_Evo_Star_5", Rarity.Mythic, "1"),
    ];

    public override string Hint => "Creatures and items as lists and rewards show them.";

    public override void Open(SceneObject stage, SceneObject canvas)
    {
        // Six cells of 126 with gaps of 22 take 866 of the 908 that the insets leave. Two rows of
        // 132 with a gap of 26 take 290 of 294, so a thirteenth creature would start a row that
        // does not fit.
        var collection = new SceneObject("Collection", Place.Fill.Inset(26, 100, 26, 36)) { new GridLayout { CellSize = new Vector2(126, 132), Spacing = new Vector2(22, 26), Columns = 6, Align = Align.Top } };
        foreach (var creature in creatures) collection.Add(Slot(creature));
        canvas.Add(new SceneObject("Creatures", Place.Center(960, 430).Offset(0, 60)) { Look.Panel(), Look.Header("Localize_Common_Creature"), collection, Look.Close() });

        var rewards = new SceneObject("Rewards", Place.Center(960, 130).Offset(0, -242)) { Look.Panel(), new RowLayout { Padding = new Edges(20, 14, 20, 22), Spacing = 18, Align = Align.Center } };
        foreach (var (picture, rarity, amount) in items) rewards.Add(Look.ItemSlot(Place.Left(92, 92), rarity, picture, amount));
        canvas.Add(rewards);
    }

    static SceneObject Slot((string Name, Rarity Rarity, TribeType Tribe, RoleType Role, int Level, int Stars) creature)
    {
        // The cell comes with rarity, picture and level already set; As hands out its named parts
        // so that tribe, role and stars can be filled below. A part renamed in the cell has to be
        // renamed here too.
        var slot = Look.CreatureSlot(Place.Left(126, 132), creature.Rarity, creature.Name + "_Icon", "Lv." + creature.Level)
            .As("Tribe", out Image tribe).As("Role", out Image role).As("Stars", out UISetterAscendStar stars);
        // Tribe and role are passed as enum values, so the choice of sprite stays with
        // ResourceManager and no picture names are repeated here.
        tribe.Sprite = ResourceManager.GetSprite(creature.Tribe);
        role.Sprite = ResourceManager.GetSprite(creature.Role);
        stars.Set(creature.Stars, 0);
        return slot;
    }
}
