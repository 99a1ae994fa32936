/*
 * Shows a fixed list of icons, one line of the panel for each inner array. It loads sprites by
 * name and uses no tables and no player, so the names have to be kept in step with the art by
 * hand.
 */
namespace Gallery;

public class IconsPage : GalleryPage
{
    public override string Hint => "The signs of tribes, roles, rarities, stars and nets.";

    /// <summary>
    /// Order here is order on the page. A row has room for 12 names, as the last one shows: 12 * 80
    /// + 11 * 14 = 1114 of the 1132 units inside the padding. A 13th would need 1208.
    /// </summary>
    static readonly string[][] rows =
    [
        ["Img_Icon_Tribe_None", "Img_Icon_Tribe_Fire", "Img_Icon_Tribe_Aqua", "Img_Icon_Tribe_Plant", "Img_Icon_Tribe_Earth", "Img_Icon_Tribe_Rock", "Img_Icon_Tribe_Electric", "Img_Icon_Tribe_Wind", "Img_Icon_Tribe_Ice", "Img_Icon_Tribe_Poison"],
        ["Img_Icon_Tribe_Beast", "Img_Icon_Tribe_Insect", "Img_Icon_Tribe_Machine", "Img_Icon_Tribe_Ghost", "Img_Icon_Tribe_Undead", "Img_Icon_Tribe_Demon", "Img_Icon_Tribe_Angel", "Img_Icon_Tribe_Dragon", "Img_Icon_Tribe_Mutant"],
        ["Img_Icon_RoleType_Attack", "Img_Icon_RoleType_Defense", "Img_Icon_RoleType_Special", "Img_Icon_RoleType_Support", "Icon_CreStar01", "Icon_CreStar02", "Icon_Evo_Star_1", "Icon_Evo_Star_2", "Icon_Evo_Star_3", "Icon_Evo_Star_4", "Icon_Evo_Star_5"],
        ["Icon_CreatureNet01", "Icon_CreatureNet02", "Icon_CreatureNet03", "Icon_CreatureNet04", "AreaSymbol_Basket", "AreaSymbol_NightLight", "AreaSymbol_Pebble", "Currency_Gold", "Currency_Gem", "Currency_Energy"],
        ["Img_Icon_Formation_01", "Img_Icon_Formation_02", "Img_Icon_Formation_03", "Img_Icon_Formation_04", "Img_Icon_Formation_05", "Img_Icon_Formation_06"],
        ["Rarity_Item_Common", "Rarity_Item_Uncommon", "Rarity_Item_Rare", "Rarity_Item_Epic", "Rarity_Item_Legendary", "Rarity_Item_Mythic", "Rarity_Panel_Common", "Rarity_Panel_Uncommon", "Rarity_Panel_Rare", "Rarity_Panel_Epic", "Rarity_Panel_Legendary", "Rarity_Panel_Mythic"],
    ];

    public override void Open(SceneObject stage, SceneObject canvas)
    {
        // Six rows take 6 * 84 + 5 * 8 = 544 of the 552 units inside the padding, so a seventh
        // needs a higher panel.
        var panel = new SceneObject("Icons", Place.Center(1180, 600).Offset(0, -40)) { Look.Panel(), new ColumnLayout { Padding = 24, Spacing = 8 } };
        foreach (var names in rows)
        {
            var row = new SceneObject("Row", Place.TopStrip(84)) { new RowLayout { Spacing = 14, Align = Align.Left } };
            // The name serves twice, for the object and for its sprite, so a picture can be found
            // in the scene by its asset name.
            foreach (var name in names) row.Add(new SceneObject(name, Place.Left(80, 80)) { new Image { Sprite = Look.Art(name), KeepsShape = true } });
            panel.Add(row);
        }
        canvas.Add(panel);
    }
}
