using KOL.Vantor.Table;

namespace Gallery;

public class BattleResultPage : PopupPage<UIBattleResultPopup>
{
    static readonly TableFieldStageData stage = Table.FieldStage.GetData(4, 1);

    protected virtual bool IsVictory => true;

    protected override object Param
    {
        get
        {
            var rewards = stage.GetRewardDatas(IsVictory, attempt: 1);
            RewardManager.Instance.UnpackAll(rewards);
            var team = User.Formation.Get(ModeType.Campaign, null);
            var creatures = team.SlotList.ConvertAll(static slot => User.Creature.GetCreatureData(slot.unitInfo.guid));
            return new UIBattleResultPopupParam(Table.Field.GetData(stage.campaignLevel), stage, new BattleResult(IsVictory, stage, isSuperRaid: false, creatures, rewards, clearTime: 47), "Npc_10009");
        }
    }

    /// <summary>The experience of the battle is theirs already.</summary>
    protected override void Prepare()
    {
        var team = User.Formation.Get(ModeType.Campaign, null);
        foreach (var creature in User.Creature.CachedCreatureDatas.DistinctBy(static creature => creature.Key).Take(FormationData.MAX_SLOT))
        {
            team.TryInsert(UnitInfo.Convert(creature), out _);
            creature.Level.AddXp(stage.GetUnitXp(IsVictory));
        }
    }
}

/// <summary>The same after a defeat.</summary>
public class BattleLostPage : BattleResultPage
{
    public override string Name => "battlelost";

    protected override bool IsVictory => false;
}
