/*
 * Shows shop products above and reward cells below, all in one panel. Open has GameParts prepare
 * data and managers first, because Shop and Packs create their products and rewards from keys at
 * once. Product and Reward wrap such a key in a data object, build the cell's layout and then fill
 * it.
 */
using KOL.Vantor.Table;

namespace Gallery;

public class CellsPage : GalleryPage
{
    public override string Hint => "What the shop sells and what rewards look like.";

    public override void Open(SceneObject stage, SceneObject canvas)
    {
        var board = new SceneObject("Cells", Place.Fill);
        GameParts.Prepare(stage, canvas, board);
        // Two rows of 310, the spacing of 20 and the padding of 50 take 690 of the 700 units of
        // height, so a third row needs a larger panel or lower rows.
        board.Add(new SceneObject("Panel", Place.Center(1250, 700).Offset(0, -4))
        {
            Look.Panel(),
            new ColumnLayout { Padding = new Edges(30, 30, 30, 20), Spacing = 20 },
            Shop(),
            Packs(),
        });
    }

    static SceneObject Shop() => Row(310,
        Product<UIShopElement>("Shop_1000700_1"),
        Product<UIShopElement>("Shop_1100300_1", bought: 3),
        Product<UIShopCreatureElement>("Shop_1100100_1", bought: 1),
        Product<UIShopLimitedPackageElement>("Shop_1500200_1"));

    static SceneObject Packs()
    {
        // Four cells fit side by side: 4 * 92 + 3 * 12 = 404 of 420.
        var rewards = new SceneObject("Rewards", Place.Left(420, 310)) { new GridLayout { CellSize = new Vector2(92, 96), Spacing = new Vector2(12, 12) } };
        foreach (var (item, amount) in new[] { (ItemKey.Item_Gold, 12500), (ItemKey.Item_RankUp_002, 2), ("Item_AbstractReward_00008", 1), (ItemKey.Item_ArtifactBox_Z_2, 1) }) rewards.Add(Reward(RewardData.Create(item, amount)));
        var opened = RewardData.Create(ItemKey.Item_ArtifactBox_Z_2, 1);
        // The same kind of box as the fourth reward, but unpacked before its cell is filled, so
        // both states can be compared.
        opened.Unpack();
        rewards.Add(Reward(opened));
        return Row(310, Product<UIShopProgressPackageElement>("Shop_1300200_1"), rewards);
    }

    static SceneObject Reward(RewardData reward)
    {
        var layout = Look.Element(Place.Left(92, 96), out UIItemElement cell);
        cell.Initialize(reward);
        return layout;
    }

    /// <summary>
    /// The count and the stocking come before Initialize, so the cell is filled from a product that
    /// is complete. Layout comes first, since it builds the objects that are to be filled.
    /// </summary>
    static SceneObject Product<T>(string key, int bought = 0) where T : UIShopElement, new()
    {
        var product = new ShopData(key) { purchaseCount = bought };
        product.OnStock(FixedDateTime.UtcNow);
        var cell = new T();
        var layout = cell.Layout();
        cell.Initialize(product);
        return layout;
    }

    static SceneObject Row(float height, params SceneObject[] content) => new("Row", Place.TopStrip(height)) { new RowLayout { Spacing = 16, Align = Align.Left }, content };
}
