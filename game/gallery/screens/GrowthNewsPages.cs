/*
 * Shows the news popups for a creature's growth, and the reward of the crystal mixer. The growth
 * pages share the Creature property, which raises the starting creature to its second form before
 * handing it over. The mixer page needs no creature and stands apart from them.
 */
using KOL.Vantor.Table;

namespace Gallery;

/// <summary>A creature in its second form.</summary>
public abstract class GrowthNewsPage<T> : PopupPage<T> where T : BaseUIPopup
{
    /// <summary>
    /// A read changes something: it sets the ascend level of the creature that it returns.
    /// </summary>
    protected static CreatureData Creature
    {
        get
        {
            var creature = User.Creature.GetStartingCreatureData();
            // Tries the levels 1 to 6 in order and takes the first whose row has evoStep 2. If
            // that were level 3, rows 1 and 2 would be passed over. A creature without such a row
            // makes First throw.
            creature.Ascend.Level = Enumerable.Range(1, 6).First(level => Table.CreatureEvo.GetDataByAscend(creature.Key, level).evoStep == 2);
            return creature;
        }
    }
}

public class CreatureEvolutionLevelUpPage : GrowthNewsPage<UICreatureEvolutionLevelUpPopup>
{
    protected override object Param => new UICreatureEvolutionLevelUpPopupParam(Creature);
}

public class CreatureEvolutionStepUpPage : GrowthNewsPage<UICreatureEvolutionStepUpPopup>
{
    protected override object Param => new UICreatureEvolutionStepUpPopupParam(Creature);
}

public class CreatureJumpLvUpPage : GrowthNewsPage<UICreatureJumpLvUpPopup>
{
    protected override object Param => new UICreatureJumpLvUpPopupParam(Creature);
}

public class CreatureLimitBreakPage : GrowthNewsPage<UICreatureLimitBreakPopup>
{
    protected override object Param => new UICreatureLimitBreakPopupParam(Creature);
}

public class CreaturePromotionPage : GrowthNewsPage<UICreaturePromotionPopup>
{
    /// <summary>
    /// Creature is read twice, and each read sets the level anew. The evolution row is therefore
    /// asked for only after the creature has reached its second form.
    /// </summary>
    protected override object Param => new UICreaturePromotionPopupParam { data = Creature, evoData = Creature.TableCreatureEvoData };
}

public class CrystalMixerRewardPage : PopupPage<UICrystalMixerRewardPopup>
{
    protected override object Param => new UICrystalMixerRewardPopupParam(RewardData.Create(ItemKey.Item_Crystal_Mi_000, 2));
}
