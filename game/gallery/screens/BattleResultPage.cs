/*
 * Shows the result popup after a won battle, a lost one and a super raid. The base page does all
 * the work, and the two others only override the outcome, the raid flag or the stage that it
 * reads. Prepare has to run before Param is read, because it fills the team from which Param takes
 * the creatures of the result.
 */
using KOL.Vantor.Table;

namespace Gallery;

public class BattleResultPage : PopupPage<UIBattleResultPopup>
{
    protected virtual bool IsVictory => true;
    protected virtual bool IsSuperRaid => false;
    /// <summary>
    /// Set once for each page, so the rewards, the team and the experience all belong to the same
    /// stage.
    /// </summary>
    protected virtual IPvEStageData Stage { get; } = Table.FieldStage.GetData(4, 1);

    protected override object Param
    {
        get
        {
            var rewards = RewardManager.Instance.Merge(Stage.GetRewardDatas(IsVictory, IsSuperRaid ? 2 : 1));
            // The rewards are unpacked before the result is built, so that it holds what came out
            // of them.
            RewardManager.Instance.UnpackAll(rewards);
            var creatures = Team.SlotList.ConvertAll(static slot => User.Creature.GetCreatureData(slot.unitInfo.guid));
            var result = new BattleResult(IsVictory, Stage, IsSuperRaid, creatures, rewards, clearTime: 47);
            // A dungeon stage leads to its dungeon through Group. Otherwise field 4 is taken,
            // which fits only the default stage (4, 1).
            return Stage.modeType == ModeType.Dungeon
                ? new UIBattleResultPopupParam(Table.Dungeon.GetData(Stage.Group), Stage, result, null)
                : new UIBattleResultPopupParam(Table.Field.GetData(4), Stage, result, "Npc_10009");
        }
    }

    FormationData Team => User.Formation.Get(Stage.modeType, Stage.Group);

    /// <summary>The experience of the battle is theirs already.</summary>
    protected override void Prepare()
    {
        // Of creatures with the same key only the first joins the team.
        foreach (var creature in User.Creature.CachedCreatureDatas.DistinctBy(static creature => creature.Key).Take(FormationData.MAX_SLOT))
        {
            Team.TryInsert(UnitInfo.Convert(creature), out _);
            creature.Level.AddXp(Stage.GetUnitXp(IsVictory));
        }
    }
}

/// <summary>The same after a defeat.</summary>
public class BattleLostPage : BattleResultPage
{
    public override string Name => "battlelost";

    protected override bool IsVictory => false;
}

/// <summary>Nothing brings more.</summary>
public class BattleRaidPage : BattleResultPage
{
    public override string Name => "battleraid";

    protected override bool IsSuperRaid => true;
    /// <summary>
    /// The stage with the most reward rows; among equals the first one wins.
    /// </summary>
    protected override IPvEStageData Stage { get; } = Table.DungeonStage.Values.MaxBy(static stage => stage.TableDungeonRewardDatas.Count);
}
