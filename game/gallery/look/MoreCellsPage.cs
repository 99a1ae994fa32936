/*
 * Fills two panels with sample widgets for goods, rewards, prices, a map place, dots and ranking
 * sections. Goods and Amounts are iterators: a widget is created through an out variable, its row
 * is yielded, and the code after the yield fills it once the consumer asks for the next piece. A
 * consumer therefore has to enumerate to the end, or the last widgets stay unfilled. Goods also
 * changes the sample player's market before showing it.
 */
using KOL.Vantor.Table;

namespace Gallery;

public class MoreCellsPage : BoardPage
{
    public override string Hint => "Goods of the market, small rewards, amounts of currencies, and what else stands in lists.";

    protected override IEnumerable<SceneObject> Panels() => [Panel(-314, 620, Goods()), Panel(308, 600, Amounts())];

    static IEnumerable<SceneObject> Goods()
    {
        var market = Row(210);
        User.Market.Restock();
        // Bought after the restock and before the loop, so the middle one of the three cells is
        // set from a slot that has been through OnPurchase.
        User.Market.Slots[1].OnPurchase();
        foreach (var slot in User.Market.Slots.Take(3))
        {
            var goods = Look.Element(Place.Left(170, 200), out UISetterMarketElement setter);
            setter.Set(slot);
            market.Add(goods);
        }
        yield return market;

        var details = new SceneObject("Details", Place.TopStrip(160)) { new RowLayout { Spacing = 50, Align = Align.TopLeft } };
        foreach (var (item, amount) in new[] { (ItemKey.Item_Gold, 12500), (ItemKey.Item_RankUp_002, 2), (ItemKey.Item_ArtifactBox_Z_2, 1) })
        {
            details.Add(Look.Element(Place.TopLeft(92, 96), out UIDetailItemElement detail));
            detail.Initialize(RewardData.Create(item, amount));
        }
        yield return details;
    }

    static IEnumerable<SceneObject> Amounts()
    {
        // The out variables are assigned while the arguments of Row are evaluated, before the
        // yield, so they can be used as soon as the iterator resumes.
        yield return Row(46, Shown(184, 46, out UICurrencyElement energy), Shown(160, 46, out UICurrencyElementBase gold));
        energy.Initialize(CurrencyKey.Currency_Energy);
        gold.Initialize(CurrencyKey.Currency_Gem);
        yield return Row(44, Shown(130, 44, out UISetterReward small), Shown(130, 44, out UISetterReward large), Shown(125, 36, out UIDetailPrice enough), Shown(125, 36, out UIDetailPrice lacks));
        small.Set(RewardData.Create(ItemKey.Item_Gem, 30));
        large.Set(RewardData.Create(ItemKey.Item_Gold, 1_250_000));
        (enough.useColoring, lacks.useColoring) = (true, true);
        // Neither balance is set in this method, so how the two prices compare with what the
        // player owns depends on the sample data.
        enough.Refresh(new Price(CurrencyKey.Currency_Gem, 100));
        lacks.Refresh(new Price(CurrencyKey.Currency_FieldKey, 20));
        yield return Row(62, Shown(260, 62, out UISetterWorldMap place), Shown(120, 32, out UISetterDots dots));
        place.Set(Table.Area.Values[^1], 2);
        // Play has to wait until the object has started, so a small component on the dots' own
        // object makes the call.
        dots.SceneObject.Add(new Playing { Dots = dots });
        // The first pass shows reward row 0 as inactive, the second row 1 as active; the table
        // needs at least two rows.
        foreach (var isOwn in new[] { false, true })
        {
            var section = new Section { IsOwn = isOwn };
            yield return section.Layout();
            section.Initialize(Table.PvPRankingSectionReward.Values[isOwn ? 1 : 0]);
        }
    }

    class Playing : Component
    {
        public UISetterDots Dots;

        protected override void WhenStarted() => Dots.Play();
    }

    /// <summary>
    /// Closes the generic element over the ranking row and answers IsSectionActive from a flag,
    /// which is set in the initializer, before Layout and Initialize run.
    /// </summary>
    class Section : UIRewardSectionElement<TablePvPRankingSectionRewardData>
    {
        public bool IsOwn;

        public override bool IsSectionActive => IsOwn;
    }
}
