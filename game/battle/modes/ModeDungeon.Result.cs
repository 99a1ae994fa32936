/// <summary>Where the player goes from the result of a dungeon.</summary>
public enum DungeonExitType
{
    /// <summary>
    /// The default value of the enum; EndDungeonTransition treats it like Exit.
    /// </summary>
    None = 0,
    Exit = 1,
    Retry = 2,
    Next = 3,
    EditTeam = 4,
}

public partial class ModeDungeon
{
    public override IEnumerator<Wait> ProcessResult(bool isVictory)
    {
        var isSuperRaid = FormationData.IsSuperRaid;
        Logic.MultiBattle.PurchaseEnergyIfNeed(PvEStageData);
        // A super raid asks for the rewards of two attempts and any other battle for one. They are
        // merged before unpacking, and the same variable then feeds both the account and the
        // result popup.
        var rewards = RewardManager.Instance.Merge(PvEStageData.GetRewardDatas(isVictory, attempt: isSuperRaid ? 2 : 1));
        RewardManager.Instance.UnpackAll(rewards);
        Logic.MultiBattle.RecordClearIfVictory(isVictory, isSuperRaid, GameModeData, PvEStageData, TimeSinceModeStartup);
        var xp = Logic.Dungeon.RecvPvERewards(rewards, PvEStageData, FormationData.SlotInfos, isVictory, isSuperRaid, GameModeData.reason);
        // Told only after the clear is recorded and the rewards are received; without a multi
        // battle nothing is called.
        Logic.MultiBattle.GetMultiBattle()?.OnBattleComplete(isVictory);

        var result = new BattleResult(isVictory, PvEStageData, isSuperRaid, GetParticipants(), rewards, TimeSinceModeStartup);
        // The last argument is null because a dungeon has no opponent from the field, where the
        // campaign passes an npc key.
        var popup = UIPopupManager.Instance.OpenPopup<UIBattleResultPopup>(new UIBattleResultPopupParam(GameModeData, PvEStageData, result, null));
        if (xp.IsAccountLevelChanged) TellOfLevel(xp);
        yield return popup.Yield();
        ReturnToField();
    }

    public override void OnEvent(EventMessage msg)
    {
        // Messages without a case here are ignored.
        switch (msg.Msg)
        {
            case EventName.Dungeon.Exit: EndDungeonTransition(DungeonExitType.Exit); break;
            case EventName.Dungeon.Retry: EndDungeonTransition(DungeonExitType.Retry); break;
            case EventName.Dungeon.Next: EndDungeonTransition(DungeonExitType.Next); break;
            case EventName.Dungeon.EditTeam: EndDungeonTransition(DungeonExitType.EditTeam); break;
        }
    }

    /// <summary>Whatever opens here stays open over the field that follows.</summary>
    public void EndDungeonTransition(DungeonExitType type)
    {
        // Has to come first: clearing after the switch would also close the popups that the Exit
        // case opens.
        UIPopupManager.Instance.ClearPopup();
        switch (type)
        {
            case DungeonExitType.None or DungeonExitType.Exit:
                UIPopupManager.Instance.OpenPopup<UIDungeonPopup>();
                UIPopupManager.Instance.OpenPopup<UIDungeonStagePopup>(new UIDungeonStagePopupParam(GameModeData.Key));
                break;
            // Retry goes straight into a new battle with the key and level this one was started
            // with. Next and EditTeam pass through PrepareDungeon instead, with the next stage's
            // level or the current one.
            case DungeonExitType.Retry: GameManager.Instance.Transition(new BattleState(new GameDungeonBattleStateParameter(Parameter.Key, Parameter.Level))); break;
            case DungeonExitType.Next: Logic.Dungeon.PrepareDungeon(GameModeData.Key, PvEStageData.GetNextDungeonData().level); break;
            case DungeonExitType.EditTeam: Logic.Dungeon.PrepareDungeon(GameModeData.Key, PvEStageData.level); break;
            // A new member of the enum needs its own case, or it ends here.
            default: throw new ArgumentOutOfRangeException(nameof(type), type, "Nothing leads there.");
        }
    }
}
