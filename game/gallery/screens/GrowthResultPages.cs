/*
 * Shows the result popups after a creature has grown in level, rank, ascension or skills, and one
 * for plain stat numbers. The first four pages go through Grown, which really changes the starting
 * creature and records its stats on both sides of the change. The skill page lets Logic.Creature
 * raise the skills and turns the results into what its popup wants. The last page works on fixed
 * numbers alone.
 */
namespace Gallery;

/// <summary>A creature that has just grown.</summary>
public abstract class GrowthResultPage<T> : PopupPage<T> where T : BaseUIPopup
{
    protected static CreatureData Grown(Action<CreatureData> grow, out UIDisplayDiffStat difference)
    {
        var creature = User.Creature.GetStartingCreatureData();
        // Has to be made before the growth, as it takes the creature's stats from before;
        // SetNextStatSystem then adds those from after. In another order there would be no
        // difference to show.
        difference = new UIDisplayDiffStat(creature);
        grow(creature);
        difference.SetNextStatSystem();
        return creature;
    }
}

public class LevelUpResultPage : GrowthResultPage<UILevelUpResultPopup>
{
    /// <summary>
    /// The constructor's arguments are worked out before the initializer, so difference is already
    /// filled when DiffStat takes it. The other pages that use Grown rely on this too.
    /// </summary>
    protected override object Param => new UILevelUpResultPopupParam(null, Grown(static creature => creature.Level.AddLevel(2), out var difference)) { DiffStat = difference };
}

public class RankUpResultPage : GrowthResultPage<UIRankUpResultPopup>
{
    protected override object Param => new UIRankUpResultPopupParam(null, Grown(static creature => creature.RankUp.AddLevel(1), out var difference)) { DiffStat = difference };
}

public class AscendResultNoneEvoPage : GrowthResultPage<UIAscendResultNoneEvoPopup>
{
    protected override object Param => new UIAscendResultPopupParam(null, Grown(static creature => creature.Ascend.AddLevel(1), out var difference)) { DiffStat = difference };
}

public class AscendResultEvoPage : GrowthResultPage<UIAscendResultEvoPopup>
{
    /// <summary>
    /// Sets the level outright instead of adding to it, so the creature ends at 3 wherever it
    /// began.
    /// </summary>
    protected override object Param => new UIAscendResultPopupParam(null, Grown(static creature => creature.Ascend.Level = 3, out var difference)) { DiffStat = difference };
}

public class SkillUpResultPage : GrowthResultPage<UISkillUpResultPopup>
{
    /// <summary>
    /// Each result is matched to the creature's skill by key, and First throws if there is none.
    /// The popup gets the level before the rise, so a result of 3 is handed on as 2.
    /// </summary>
    protected override object Param => new UISkillUpResultPopupParma(Logic.Creature.OnSkillLevelUp(User.Creature.GetStartingCreatureData(), 4)
        .ConvertAll(static result => new UpgradeSkillInfo(User.Creature.GetStartingCreatureData().SkillDatas.First(skill => skill.Key == result.key), result.level - 1)));
}

public class StatsIncreamentPage : PopupPage<UIStatsIncreamentPopup>
{
    /// <summary>
    /// The two lists belong together by position: 1.5 becomes 2.25, 1 becomes 3 and 220 becomes
    /// 245.5.
    /// </summary>
    protected override object Param => new UIStatsIncreamentPopupParam { prevs = [1.5f, 1, 220], nexts = [2.25f, 3, 245.5f] };
}
