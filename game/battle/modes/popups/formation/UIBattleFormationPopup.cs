/*
 * Lets the player arrange a team and then either starts the battle or leaves, both through Param.
 * Initialize begins to listen on EventManager.UI and sets up the collection and the field, and
 * Release takes that back. Changes arrive as messages in OnEvent, which tries Arrange, then
 * ChangeOption, and refreshes no more than needed. A single battle and the first of a series share
 * the checks in OnStartClick, and OnFormationApplied ends the path.
 */
using KOL.Vantor.Table;

/// <summary>Where the player chooses who fights and where they stand. It changes the saved formation, so what was chosen stays.</summary>
public partial class UIBattleFormationPopup : BaseUIPopup<UIBattleFormationPopupParam>, IEventListener
{
    public ActiveToggler toggleSuperRaid;
    /// <summary>Shows beginners how to drag.</summary>
    public SceneObject goDragGuide;

    // Only dungeons have these.
    public SceneObject goMultiBattle;
    public SceneObject goDisableMultiBattle;
    public SceneObject goSuperRaid;
    public SceneObject goBossGuide;

    public Image[] imageBackground;
    public UIText textStage;
    public UIText textMultiBattleCount;
    /// <summary>The player and the opponent.</summary>
    public UIBattleFormationPlayerStatus[] uiPlayerStatuses;
    public UIFormation uiFormation;
    public UIFormationCreatureCollectionView collection;
    public UIPriceButton uiStartButton;

    /// <summary>Leaving it changes the music, so only its own buttons do that.</summary>
    public UIBattleFormationPopup() => SupportsBackKey = false;

    /// <summary>
    /// Set by Initialize and null before it, so IsCleared and EnterPrice can't be asked for
    /// earlier.
    /// </summary>
    public IGameModeData GameModeData { get; private set; }
    public IPvEStageData PvEStageData { get; private set; }
    /// <summary>
    /// Made anew with each Initialize, so the choice about gems starts over, while the other
    /// options are kept in FormationData.
    /// </summary>
    public BattleSettingContext Context { get; private set; }

    public override CurrencyState[] Currencies => CurrencyState.Dungeon;

    FormationData FormationData => Param.FormationData;
    bool IsCleared => User.Dungeon.IsCleared(GameModeData.Key, PvEStageData.level);
    /// <summary>
    /// Worked out at each reading, because switching the super raid on or off can change it.
    /// </summary>
    Price EnterPrice => PvEStageData.GetEnterPrice(FormationData.IsSuperRaid);

    public override void Initialize()
    {
        base.Initialize();
        (GameModeData, PvEStageData, Context) = (Param.GameModeData, Param.PvEStageData, new BattleSettingContext());
        EventManager.UI.Add(this);
        // Has to come before the collection and the field are initialized, so that both start with
        // the team brought along.
        if (!FormationData.Any()) BringFieldTeam();
        collection.Initialize(new UIFormationCreatureCollectionParam { formationData = FormationData });
        SoundManager.Instance.OnPlay(SoundKey.Sound_Common_BGM_Battle);
        goMultiBattle.Active = goSuperRaid.Active = goBossGuide.Active = GameModeData.ModeType == ModeType.Dungeon;
        uiFormation.Initialize(FormationData, PvEStageData.CreateFormationData());
        Refresh();
    }

    public override void Release()
    {
        base.Release();
        // Without this, messages would still reach the closed popup and change the formation.
        EventManager.UI.Remove(this);
        collection.Release();
        uiFormation.Release();
    }

    /// <summary>
    /// The field isn't refreshed here; it gets each message itself at the end of OnEvent.
    /// </summary>
    public override void Refresh()
    {
        collection.Refresh();
        foreach (var image in imageBackground) image.Sprite = ResourceManager.GetSprite(PvEStageData.mapFullImage);
        textStage.text = Logic.Dungeon.GetStageName(GameModeData, PvEStageData, Param.TableNpcData);
        RefreshStart();
        RefreshPlayers();
    }

    /// <summary>One battle. A series whose start was refused would go on with it.</summary>
    public void OnStartButtonClick()
    {
        Logic.MultiBattle.EndMultiBattle();
        OnStartClick();
    }

    /// <summary>Also the first battle of a series.</summary>
    public void OnStartClick()
    {
        // The first thing in the way decides: the price, then an empty team, then free slots. With
        // enough energy and no creature there is a toast, with slots left to fill a question, and
        // with a full team the battle starts.
        if (!PurchaseManager.CanPurchase(EnterPrice)) UIPopupUtility.OpenPurchasePopup(null);
        else if (!FormationData.Any()) UIToast.Show(Localize.Get(LocalizeKey.Localize_Common_Formation_DeployAtLeastOne));
        else if (FormationData.HasDeployableSlots()) AskForMore();
        else OnFormationApplied();
    }

    /// <summary>
    /// Reached from OnStartClick or through the question in AskForMore. Price and team are not
    /// checked again here.
    /// </summary>
    public void OnFormationApplied()
    {
        OnClosePopup();
        Param.ApplyFormation();
    }

    public void OnMultiBattleClick()
    {
        // A series needs a cleared stage, a token and the price of one battle, in this order. The
        // setting popup gets OnStartClick and not OnStartButtonClick, which would end the very
        // series that is starting.
        if (!IsCleared) UIToast.Show(Localize.Get(LocalizeKey.Localize_Toast_19));
        else if (User.Currency.GetValue(CurrencyKey.Currency_MultiBattleToken) <= 0) UIToast.Show(Localize.Get(LocalizeKey.Localize_Toast_2));
        else if (!PurchaseManager.CanPurchase(EnterPrice)) UIPopupUtility.OpenPurchasePopup(null);
        else UIPopupManager.Instance.OpenPopup<UIBattleMultiBattleSettingPopup>(new UIBattleMultiBattleSettingPopupParam(PvEStageData, OnStartClick));
    }

    public void OnSuperRaidClick()
    {
        FormationData.IsSuperRaid = !FormationData.IsSuperRaid;
        // The team is unchanged, so only the switch and the price have to follow.
        RefreshStart();
    }

    public void OnSuperRaidInfoClick() => UIToast.Show(Localize.Get(LocalizeKey.Localize_Toast_20));

    public void OnBossGuideClick() => UIPopupManager.Instance.OpenPopup<UIBossGuidePopup>(new UIBossGuidePopupParam(GameModeData.Key));

    public void OnExitClick()
    {
        Logic.MultiBattle.EndMultiBattle();
        OnClosePopup();
        // Initialize turned on the battle's music, so leaving without a fight has to bring back
        // the main one.
        SoundManager.Instance.OnPlay(SoundKey.Sound_Common_BGM_Main);
        Param.CancelFormation();
    }

    /// <summary>Whatever is done to a creature here arrives as a message, and only here it changes the formation.</summary>
    public void OnEvent(EventMessage msg)
    {
        // A changed team affects everything, an option only the start area, and a creature's
        // growth only the power shown.
        if (Arrange(msg)) Refresh();
        else if (ChangeOption(msg)) RefreshStart();
        else if (msg.Msg == EventName.Creature.OnGrowth || HasClosedCreatures(msg)) RefreshPlayers();
        // Comes last and for every message, so the field sees a formation that has already been
        // changed.
        uiFormation.OnEvent(msg);
    }

    /// <summary>A new dungeon begins with whoever fights on the fields.</summary>
    void BringFieldTeam()
    {
        // Each creature keeps its slot index. If nobody is on the fields either, the formation
        // stays empty and OnStartClick refuses to begin.
        foreach (var slot in User.Formation.GetPlayerSlotInfo(ModeType.Campaign, "")) FormationData.Place(slot.slotIndex, slot);
    }

    /// <summary>
    /// Tells whether the message was meant for the formation. One with a fitting name but other
    /// parameters falls through to false and changes nothing.
    /// </summary>
    bool Arrange(EventMessage msg)
    {
        switch (msg.Msg)
        {
            // Returns true even if nobody could be inserted; the refresh that follows then shows
            // the same team.
            case EventName.Formation.TryInsert when msg.InParams.TryCast(out CreatureData creature): Insert(creature); return true;
            case EventName.Formation.Remove when msg.InParams.TryCast(out int slot): FormationData.Remove(slot); return true;
            case EventName.Formation.Swap when msg.InParams.TryCast(out int from, out int to): FormationData.Swap(from, to); return true;
            case EventName.Formation.Place when msg.InParams.TryCast(out CreatureData creature, out int slot): FormationData.Place(slot, SlotInfo.Convert(slot, creature)); return true;
            default: return false;
        }
    }

    void Insert(CreatureData creature)
    {
        // TryInsert finds the slot by itself, whereas Place gets it with the message. After a
        // success nothing is left to do, since OnEvent refreshes.
        var result = FormationData.TryInsert(UnitInfo.Convert(creature), out var slot);
        // The other results would come back here as messages, and be done once more.
        if (result is FormationData.InsertResult.Failed or FormationData.InsertResult.Full) FormationData.InsertDispatch(result, creature, slot);
    }

    /// <summary>There they may have been given other stones.</summary>
    static bool HasClosedCreatures(EventMessage msg) => msg.Msg == EventName.UIPopup.Close && msg.InParams.TryCast(out string popup) && popup == nameof(UICreatureInfoPopup);

    bool ChangeOption(EventMessage msg)
    {
        // The options all come with a bool, so any message without one is turned away before its
        // name is looked at.
        if (!msg.InParams.TryCast(out bool isOn)) return false;
        switch (msg.Msg)
        {
            case EventName.UIBattleMultiBattleSettingPopup.ContinueMaxLv: FormationData.IsContinueMaxLv = isOn; return true;
            case EventName.UIBattleMultiBattleSettingPopup.ContinueLose: FormationData.IsContinueLose = isOn; return true;
            case EventName.UIBattleMultiBattleSettingPopup.SuperRaids: FormationData.IsSuperRaid = isOn; return true;
            case EventName.UIBattleMultiBattleSettingPopup.UseGem: Context.IsUseGem = isOn; return true;
            default: return false;
        }
    }

    /// <summary>
    /// Gathers what hangs on options, tokens and progress, so it can run alone after a switch
    /// without touching collection or figures.
    /// </summary>
    void RefreshStart()
    {
        toggleSuperRaid.SetToggle(FormationData.IsSuperRaid);
        textMultiBattleCount.text = Localize.Format(LocalizeKey.Localize_Common_AvailableCount, User.Currency.GetValue(CurrencyKey.Currency_MultiBattleToken));
        goDisableMultiBattle.Active = !IsCleared;
        uiStartButton.Refresh(EnterPrice);
    }

    void RefreshPlayers()
    {
        uiPlayerStatuses[0].Initialuze(User.Account.UsingSkins, FormationData.SlotList.Select(static slot => slot.unitInfo));
        // Only a tamer has skins to show. For any other opponent null hides the figure, while the
        // power is still worked out from the stage's creatures.
        uiPlayerStatuses[1].Initialuze(Param.TableNpcData is { type: NpcType.Tamer } tamer ? tamer.Skins : null, PvEStageData.CreateSlotInfos().Select(static slot => slot.unitInfo), PvEStageData);
    }

    /// <summary>
    /// Free slots don't forbid the fight, so the player is asked and can go on with a smaller team.
    /// </summary>
    void AskForMore() =>
        UICommonPopup.Ask(LocalizeKey.Localize_Common_Caution, LocalizeKey.Localize_Common_Formation_DeployEmptySpace, OnFormationApplied, LocalizeKey.Localize_Common_Yes, LocalizeKey.Localize_Common_No);
}
