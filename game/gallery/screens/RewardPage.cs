/*
 * Shows the reward popup twice, once with a few chosen rewards and once with a crowd of them.
 */
using KOL.Vantor.Table;

namespace Gallery;

public class RewardPage : PopupPage<UIRewardPopup>
{
    /// <summary>
    /// Rewards are made from item keys, so the creature's key is converted to that of its item
    /// first.
    /// </summary>
    protected override object Param => new UIRewardPopupParam(
    [
        RewardData.Create(ItemKey.Item_Gold, 12500),
        RewardData.Create(ItemKey.Item_Gem, 30),
        RewardData.Create(ItemKey.Item_Egg_Advanced, 1),
        RewardData.Create(Table.Item.Convert(CreatureKey.Creature_10006), 1),
        RewardData.Create(ItemKey.Item_DrinkChest, 3),
        RewardData.Create(ItemKey.Item_ArtifactBox_Z_2, 1),
        RewardData.Create(ItemKey.Item_SkillUp_000, 4),
    ]);
}

public class ManyRewardsPage : PopupPage<UIRewardPopup>
{
    /// <summary>
    /// Both pages open the same popup, so this one needs a name of its own.
    /// </summary>
    public override string Name => "manyrewards";

    /// <summary>
    /// One each of the first forty items, or of all if the table is shorter.
    /// </summary>
    protected override object Param => new UIRewardPopupParam([.. Table.Item.Values.Take(40).Select(static item => RewardData.Create(item.Key, 1))]);
}
