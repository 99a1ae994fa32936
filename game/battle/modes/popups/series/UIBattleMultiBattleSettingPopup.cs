/*
 * Lets the player set up a series of battles in one dungeon and start it. Initialize loads the
 * formation for the stage and shows its saved choices, with the count at the number of tokens
 * held. Clicks on a choice go through Flip, which turns the tick and sends a message; changes to
 * the count go through SetCount, which keeps it in range and the input field in step.
 * OnMultiBattleClick hands everything to Logic.MultiBattle.
 */
using KOL.Vantor.Table;

/// <summary>How often a dungeon is fought again by itself, and what ends it early.</summary>
public partial class UIBattleMultiBattleSettingPopup : BaseUIPopup<UIBattleMultiBattleSettingPopupParam>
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

    /// <summary>
    /// Read from the currency on each use, so the upper limit follows what the player has at that
    /// moment.
    /// </summary>
    static int Tokens => User.Currency.GetValue(CurrencyKey.Currency_MultiBattleToken);

    public override void Initialize()
    {
        base.Initialize();
        FormationData = User.Formation.Get(PvEStageData.modeType, PvEStageData.Group);
        // The use of gems starts switched off each time and lives only in this popup, whereas the
        // other three choices come from the formation.
        m_IsAutoUseGem = false;
        toggleContinueMaxLv.SetToggle(FormationData.IsContinueMaxLv);
        toggleContinueLose.SetToggle(FormationData.IsContinueLose);
        toggleUseGem.SetToggle(false);
        toggleSuperRaid.SetToggle(FormationData.IsSuperRaid);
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
        // Read after Flip, so it holds the new state.
        m_IsAutoUseGem = toggleUseGem._Toggle;
    }

    public void OnNumberDecreaseClick() => SetCount(m_MultiBattleCount - 1);
    public void OnNumberIncreaseClick() => SetCount(m_MultiBattleCount + 1);
    public void OnMaxNumberClick() => SetCount(Tokens);

    public void OnNumberChanged(string value)
    {
        // An emptied field doesn't parse, so the last count stays and the player can go on typing.
        if (int.TryParse(value, out var count)) SetCount(count);
    }

    /// <summary>The formation below starts the first battle. Whatever is left of an earlier series ends.</summary>
    public void OnMultiBattleClick()
    {
        // The count still holds its last value when the field is empty, so the text itself has to
        // be checked.
        if (inputFieldMultiBattle.Text.Length == 0) return;
        var participants = FormationData.GetSlots().ConvertAll(static slot => User.Creature.GetCreatureData(slot.unitInfo.guid));
        Logic.MultiBattle.EndMultiBattle();
        // The three choices are taken from FormationData, not from the ticks. Flip doesn't write
        // to it but only sends the message, so whoever changes a choice must keep the formation up
        // to date as well.
        Logic.MultiBattle.BeginMultiBattle(PvEStageData, participants, FormationData.IsSuperRaid, FormationData.IsContinueMaxLv, FormationData.IsContinueLose, m_IsAutoUseGem, m_MultiBattleCount);
        Param.OnMultiBattleStarted?.Invoke();
    }

    void SetCount(int count)
    {
        // With 7 tokens 12 becomes 7 and 0 becomes 1. The lower limit is applied last, so with no
        // tokens the count is still 1.
        m_MultiBattleCount = Math.Max(1, Math.Min(count, Tokens));
        var text = m_MultiBattleCount.ToString();
        // Typing "007" gives 7 and the field is rewritten to "7". If the text already fits, it is
        // left alone, so a valid entry isn't written again while the player types.
        if (inputFieldMultiBattle.Text != text) inputFieldMultiBattle.Text = text;
    }

    static void Flip(ActiveToggler toggler, string message)
    {
        toggler.SetToggle(!toggler._Toggle);
        EventManager.Send(message, toggler._Toggle);
    }
}
