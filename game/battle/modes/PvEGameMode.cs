using KOL.Vantor.Table;

/// <summary>The player's team against creatures of a stage: they walk in, fight, and the last blow is seen slowly.</summary>
public abstract class PvEGameMode(BattleState owner) : GameMode(owner)
{
    const float LastBlowScale = 0.7f;
    const float LastBlowSeconds = 1;

    /// <summary>Everybody wears the same figure.</summary>
    protected static readonly string TamerKey = NpcKey.Npc_10001;

    public override void OnEnter()
    {
        base.OnEnter();
        Map.OnEnter();
        UI.OnEnter();
    }

    /// <summary>Whoever leaves in the middle finds nothing of the battle in front of what follows.</summary>
    public override void OnExit()
    {
        base.OnExit();
        Map.OnExit();
        UI.OnExit();
        UIPopupManager.Instance.ClosePopup<UITimeOverPopup>();
    }

    public override IEnumerator<Wait> OnGameReady() => WalkIn();

    public override IEnumerator<Wait> OnGamePlay()
    {
        BeginBattle();
        yield return YieldGameFinish();
        EndBattle();
        if (IsPlayerTimeoutDefeat()) yield return UIPopupManager.Instance.OpenPopup<UITimeOverPopup>().Yield();
        yield return TimeGoesOn;
        // Given back also when the battle is left meanwhile.
        using (new TimeScale(LastBlowScale, TimeScaleLayer.Engine)) yield return Wait.UnscaledSeconds(LastBlowSeconds);
    }

    public override IEnumerator<Wait> OnGameEnd()
    {
        yield return TimeGoesOn;
        UIPopupManager.Instance.ClosePopup<UICommonPopup>();
        yield return Owner.StartRoutine(ProcessResult(IsVictory()));
        EventManager.Send(EventName.Battle.Finish);
    }

    /// <summary>All who were sent, also those who fell.</summary>
    public IReadOnlyList<CreatureData> GetParticipants() => FormationData.SlotList.ConvertAll(static slot => User.Creature.GetCreatureData(slot.unitInfo.guid));

    /// <summary>A cut-in may still hold the time, or the pause in which the player gave up.</summary>
    static Wait TimeGoesOn => Wait.Until(static () => Time.Scale != 0);

    protected virtual void ReturnToField() => GameManager.Instance.Transition(new FieldState(User.Stage.FieldLevel));

    /// <summary>What the new level has opened, and above it what the level itself brings.</summary>
    protected static void TellOfLevel(AccountXpResult xp)
    {
        UnlockManager.Instance.ProcessUnlock(static content =>
        {
            if (content.Data.hasUnlockPopup && !Logic.MultiBattle.IsInMultiBattle()) UIPopupManager.Instance.OpenPopup<UIUnlockContentsPopup>(new UIUnlockContentsPopupParam(content));
        });
        UIPopupManager.Instance.OpenPopup<UITamerLevelupPopup>(new UITamerLevelupPopupParam(xp.previousLevel, xp.currentLevel));
    }

    protected override void CreatePlayer()
    {
        CreateTamer(TamerKey, Player.User, Team.Player1, User.Account.UsingSkins);
        foreach (var slot in FormationData.GetSlots()) CreatePlayerUnit(PlayerProfile.UserInfo, slot.unitInfo, slot.slotIndex);
    }

    protected override void OnPlayerStatModifiersApplied(Creature creature, UserInfo userInfo, UnitInfo unitInfo)
    {
        creature.AddStatsModifier(CreatureUtility.CalcGrowthStatModifiers(unitInfo.rank, unitInfo.level));
        creature.AddStatsModifier(CreatureUtility.CalcArtifactStats(unitInfo.artifacts.Values));
        creature.AddStatsModifier(CreatureUtility.CalcGlobalStat(userInfo, unitInfo));
    }
}
