using KOL.Vantor.Table;

/// <summary>How often a dungeon is fought again by itself, and what ends it early.</summary>
public class UIBattleMultiBattleSettingPopup : BaseUIPopup<UIBattleMultiBattleSettingPopupParam>
{
    public ActiveToggler toggleContinueMaxLv;
    public ActiveToggler toggleContinueLose;
    public ActiveToggler toggleUseGem;
    public ActiveToggler toggleSuperRaid;
    public TextInput inputFieldMultiBattle;

    bool m_IsAutoUseGem;
    int m_MultiBattleCount;

    public IPvEStageData PvEStageData => Param.TableStageData;
    public FormationData FormationData { get; private set; }

    static int Tokens => User.Currency.GetValue(CurrencyKey.Currency_MultiBattleToken);

    public override void Initialize()
    {
        base.Initialize();
        FormationData = User.Formation.Get(PvEStageData.modeType, PvEStageData.Group);
        m_IsAutoUseGem = false;
        toggleContinueMaxLv.SetToggle(FormationData.IsContinueMaxLv);
        toggleContinueLose.SetToggle(FormationData.IsContinueLose);
        toggleUseGem.SetToggle(false);
        toggleSuperRaid.SetToggle(FormationData.IsSuperRaid);
        inputFieldMultiBattle.Changed = OnNumberChanged;
        SetCount(Tokens);
        LOG.FTUES.Send(LOG.FIRST.OPEN_MULTIBATTLE);
    }

    public int Count => m_MultiBattleCount;

    public void OnContinueMaxLevelClick() => Flip(toggleContinueMaxLv, EventName.UIBattleMultiBattleSettingPopup.ContinueMaxLv);
    public void OnContinueLoseBattleClick() => Flip(toggleContinueLose, EventName.UIBattleMultiBattleSettingPopup.ContinueLose);
    public void OnSuperRaidClick() => Flip(toggleSuperRaid, EventName.UIBattleMultiBattleSettingPopup.SuperRaids);

    public void OnAutoUseGemClick()
    {
        Flip(toggleUseGem, EventName.UIBattleMultiBattleSettingPopup.UseGem);
        m_IsAutoUseGem = toggleUseGem._Toggle;
    }

    public void OnNumberDecreaseClick() => SetCount(m_MultiBattleCount - 1);
    public void OnNumberIncreaseClick() => SetCount(m_MultiBattleCount + 1);
    public void OnMaxNumberClick() => SetCount(Tokens);

    public void OnNumberChanged(string value)
    {
        if (int.TryParse(value, out var count)) SetCount(count);
    }

    /// <summary>The formation below starts the first battle. Whatever is left of an earlier series ends.</summary>
    public void OnMultiBattleClick()
    {
        var participants = FormationData.GetSlots().ConvertAll(static slot => User.Creature.GetCreatureData(slot.unitInfo.guid));
        Logic.MultiBattle.EndMultiBattle();
        Logic.MultiBattle.BeginMultiBattle(PvEStageData, participants, FormationData.IsSuperRaid, FormationData.IsContinueMaxLv, FormationData.IsContinueLose, m_IsAutoUseGem, m_MultiBattleCount);
        Param.OnMultiBattleStarted?.Invoke();
    }

    void SetCount(int count)
    {
        m_MultiBattleCount = Math.Max(1, Math.Min(count, Tokens));
        var text = m_MultiBattleCount.ToString();
        if (inputFieldMultiBattle.Text != text) inputFieldMultiBattle.Text = text;
    }

    static void Flip(ActiveToggler toggler, string message)
    {
        toggler.SetToggle(!toggler._Toggle);
        EventManager.Send(message, toggler._Toggle);
    }

    protected override SceneObject[] Layout() =>
    [
        Look.Shade(),
        Look.Dialog(640,
        [
            Look.Header(LocalizeKey.Localize_MultiBattle_Setting),
            Choice(LocalizeKey.Localize_MultiBattle_ContinueMaxLv, "GoOnAtMaxLevel", out toggleContinueMaxLv, OnContinueMaxLevelClick),
            Choice(LocalizeKey.Localize_MultiBattle_ContinueLose, "GoOnAfterDefeat", out toggleContinueLose, OnContinueLoseBattleClick),
            Choice(LocalizeKey.Localize_MultiBattle_UseGem, "UseGems", out toggleUseGem, OnAutoUseGemClick),
            Choice(LocalizeKey.Localize_MultiBattle_SuperRaid, "SuperRaid", out toggleSuperRaid, OnSuperRaidClick),
            new SceneObject("Count", Place.TopStrip(64))
            {
                new LayoutHint { Height = 64 },
                Look.IconButton(Place.Center(60, 60).Offset(-150, 0), "MinusSign", OnNumberDecreaseClick).Named("Fewer"),
                Look.Field(Place.Center(200, 60), new TextInput { MaxLength = 5 }.As(out inputFieldMultiBattle)),
                Look.IconButton(Place.Center(60, 60).Offset(150, 0), "PlusSign", OnNumberIncreaseClick).Named("More"),
                Look.QuietButton(Place.Center(100, 60).Offset(246, 0), LocalizeKey.Localize_Multibattle_Max, OnMaxNumberClick).Named("Most"),
            },
            Look.Buttons(Look.MainButton(Place.Left(260, 72), LocalizeKey.Localize_Common_Start, OnMultiBattleClick).Named("Begin")),
            Look.Close(OnClosePopup),
        ], spacing: 12),
    ];

    static SceneObject Choice(string key, string name, out ActiveToggler toggler, Action clicked) => new(name, Place.TopStrip(56))
    {
        new LayoutHint { Height = 56 },
        Look.Cell(),
        new ButtonEx { Clicked = clicked },
        Look.Body(Place.Fill.Inset(24, 0, 80, 4), key, Align.Left),
        new SceneObject("Box", Place.Right(44, 44).Offset(-20, 2)) { Look.Well(), Look.Icon(Place.Fill.Inset(3), "Check").ShownBy(out toggler) },
    };
}
