// What the battle leaves behind, and the way back to the field.
public partial class ModeCampaign
{
    /// <summary>Null until the battle is over.</summary>
    public BattleResult BattleResult { get; private set; }

    public override IEnumerator<Wait> ProcessResult(bool isVictory)
    {
        // Without a multi battle the chain gives null, which counts as no super raid.
        var isSuperRaid = Logic.MultiBattle.GetMultiBattle()?.SuperRaid ?? false;
        var rewards = PvEStageData.GetRewardDatas(isVictory, attempt: 1);
        RewardManager.Instance.UnpackAll(rewards);
        if (UISelectInteraction.Instance is { } selector) selector.Refresh();
        // Stored before the popup opens, because OnRelease reads it later to decide whether the
        // follow-up goes on. A battle left before this point keeps it null.
        BattleResult = new BattleResult(isVictory, PvEStageData, isSuperRaid, GetParticipants(), rewards, TimeSinceModeStartup);

        TaskManager.Instance.ReportFieldBattle();
        if (isVictory)
        {
            User.Field.ClearStage(PvEStageData.Key);
            User.Field.ResolveProgress(FieldActor.Data);
            // Only begun here, after the stage is cleared and the progress resolved; OnRelease
            // continues it with FollowUp.GoOn.
            FollowUp.Begin(FieldActor.FieldObjectData);
        }
        var xp = Logic.Dungeon.RecvPvERewards(rewards, PvEStageData, FormationData.SlotInfos, isVictory, isSuperRaid, GameModeData.reason);

        var popup = UIPopupManager.Instance.OpenPopup<UIBattleResultPopup>(new UIBattleResultPopupParam(GameModeData, PvEStageData, BattleResult, FieldActor.Data.npcKey));
        if (xp.IsAccountLevelChanged) TellOfLevel(xp);
        // Waits for the result popup alone, then leaves for the field.
        yield return popup.Yield();
        ReturnToField();
    }
}
