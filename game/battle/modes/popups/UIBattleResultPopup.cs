/*
 * Shows how a battle ended and sends on what the player chooses next. Initialize sets the ribbon,
 * lets a running series open its own popup, collects the creatures once, and starts one routine
 * for the input and one for the rewards. Refresh can run again at will, since it only reads Param
 * and the collected creatures. The four ways out share CloseAnd, which closes the popup and then
 * sends a single message.
 */
using KOL.Vantor.Table;

/// <summary>Victory or defeat, what it has brought, and where to go from here. Each way closes it and tells the battle's mode.</summary>
public partial class UIBattleResultPopup : BaseUIPopup<UIBattleResultPopupParam>
{
    public ActiveToggler toggleResultWin;
    public UIText textStageName;
    public UIText textClearTime;
    public UIText textBestTime;
    public SceneObject goBestTime;
    public SceneObject goNoReward;
    public UICurrencyElementBase uiCurrencyElement;
    public UIItemElement[] uiRewardElements;
    public UIBattleResultMyCreatureElement[] uiBattleResultElements;

    // The buttons after a match on the field, and those after a dungeon.
    public ActiveToggler toggleField;
    public ActiveToggler toggleDungeon;
    public PurchaseButton buttonFieldReplay;
    public PurchaseButton buttonReplay;
    public PurchaseButton buttonEditTeam;
    public PurchaseButton buttonNextStage;

    /// <summary>Whoever was still pressing something in the fight doesn't press a button here.</summary>
    const float SecondsWithoutInput = 0.5f;

    /// <summary>
    /// Filled once in Initialize and only read in Refresh. Filling it in Refresh would add the team
    /// again each time.
    /// </summary>
    readonly List<BattleResultMyCreatureData> m_CreatureDatas = [];

    /// <summary>Leaving it has to lead somewhere.</summary>
    public UIBattleResultPopup() => SupportsBackKey = false;

    public BattleResult BattleResult => Param.BattleResult;
    public bool IsVictory => BattleResult.IsVictory();

    IPvEStageData Stage => Param.PvEStageData;

    public override void Initialize()
    {
        base.Initialize();
        toggleResultWin.SetToggle(IsVictory);
        uiCurrencyElement.Initialize(CurrencyKey.Currency_Energy);
        GameEvent.OnCurrencyChanged += OnCurrencyChanged;
        SoundManager.Instance.OnPlay(SoundKey.Sound_Common_BattleResult);
        if (Logic.MultiBattle.IsInMultiBattle()) GoOnWithSeries();

        // The team comes from the saved formation for this mode and group, not from the battle's
        // result.
        var team = User.Formation.Get(Stage.modeType, Stage.Group);
        foreach (var slot in team.SlotInfos.Values)
            m_CreatureDatas.Add(new BattleResultMyCreatureData(Stage, IsVictory, BattleResult.IsSuperRaid, User.Creature.GetCreatureData(slot.unitInfo.guid)));
        Refresh();
        StartRoutine(TakeInputSoon());
        // The rewards are filled by a routine started once, so Refresh leaves them alone and
        // decides only about goNoReward.
        StartRoutine(UIUtility.ActivateElementsAsync(uiRewardElements, BattleResult.RewardDatas, static (_, element, reward) => element.Initialize(reward)));
    }

    public override void Release()
    {
        base.Release();
        // Undoes the subscription from Initialize. Otherwise the static event would hold on to the
        // released popup and go on calling it.
        GameEvent.OnCurrencyChanged -= OnCurrencyChanged;
    }

    public override void Refresh()
    {
        base.Refresh();
        RefreshButtons();
        RefreshTimes();
        textStageName.text = Logic.Dungeon.GetStageName(Param.GameModeData, Stage, Param.TableNpcData);
        goNoReward.Active = BattleResult.RewardDatas.Count == 0;
        UIUtility.ActivateElements(uiBattleResultElements, m_CreatureDatas, static (_, element, creature) => element.Initialize(creature));
    }

    public void OnClickClose() => CloseAnd(EventName.Dungeon.Exit);
    public void OnClickReplay() => CloseAnd(EventName.Dungeon.Retry);
    public void OnClickNext() => CloseAnd(EventName.Dungeon.Next);
    public void OnClickEditTeam() => CloseAnd(EventName.Dungeon.EditTeam);

    public void OnClickDetails() => UIPopupManager.Instance.OpenPopup<UIGameStatPopup>();

    /// <summary>Nothing to stop here: a series is turned off where it counts down.</summary>
    public void OnClickAutoStop() { }

    void CloseAnd(string message)
    {
        OnClosePopup();
        EventManager.Send(message);
    }

    /// <summary>
    /// Counts in unscaled time, so the buttons come alive even if the game's time stands still.
    /// </summary>
    IEnumerator<Wait> TakeInputSoon()
    {
        var group = Get<CanvasGroup>();
        group.TakesInput = false;
        yield return Wait.UnscaledSeconds(SecondsWithoutInput);
        // A popup closed during the half second stays deaf, so it can't send a second message on
        // its way out.
        group.TakesInput = !WasClosed;
    }

    /// <summary>The summary reads the series while it opens, so that ends only then.</summary>
    void GoOnWithSeries()
    {
        var isOver = Logic.MultiBattle.HasFinished(BattleResult);
        if (isOver) UIPopupManager.Instance.OpenPopup<UIBattleMultiBattleCompletePopup>();
        else UIPopupManager.Instance.OpenPopup<UIBattleMultiBattleProgressPopup>();
        // Uses the answer taken before the popup opened, so both decisions rest on the same one.
        if (isOver) Logic.MultiBattle.EndMultiBattle();
    }

    /// <summary>
    /// The campaign gets the field group, a dungeon its own, and any other mode neither. Prices are
    /// asked for only in a dungeon.
    /// </summary>
    void RefreshButtons()
    {
        var isDungeon = Stage.modeType == ModeType.Dungeon;
        toggleField.SetToggle(Stage.modeType == ModeType.Campaign);
        toggleDungeon.SetToggle(isDungeon);
        buttonFieldReplay.SceneObject.Active = !IsVictory;
        buttonFieldReplay.Initialize(Price.Free, OnClickEditTeam, null);
        if (!isDungeon) return;

        // Replaying and editing the team lead to the same stage and share this price; the next
        // stage has its own from GetNextPrice. Both depend on whether it was a super raid.
        var price = Stage.GetEnterPrice(BattleResult.IsSuperRaid);
        buttonReplay.Initialize(price, OnClickReplay, OfferEnergy);
        buttonEditTeam.Initialize(price, OnClickEditTeam, OfferEnergy);
        // Offered only after a victory, and not on the last stage.
        buttonNextStage.SceneObject.Active = IsVictory && !Stage.IsLastStage();
        buttonNextStage.Initialize(Stage.GetNextPrice(BattleResult.IsSuperRaid), OnClickNext, OfferEnergy);
    }

    void RefreshTimes()
    {
        textClearTime.text = UtilTime.ToString(BattleResult.ClearTime);
        // -1 stands for no record, as in the campaign. The line shows from 0 up, so a dungeon's
        // negative record would hide it too.
        var best = Param.GameModeData.ModeType == ModeType.Dungeon ? User.Dungeon.GetDungeonData(Param.GameModeData.Key).GetDungeonStageData(Stage.level).BestRecord : -1;
        goBestTime.Active = best >= 0;
        textBestTime.text = UtilTime.ToString(best);
    }

    void OnCurrencyChanged(string key)
    {
        // The event names the currency that changed; only energy is shown here.
        if (key == CurrencyKey.Currency_Energy) uiCurrencyElement.Initialize(key);
    }

    static void OfferEnergy() => UIPopupUtility.OpenPurchasePopup(null);
}
