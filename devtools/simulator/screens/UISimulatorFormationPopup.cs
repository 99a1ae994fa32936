using Simulator;

namespace Devtools;

/// <summary>Two teams of any creatures, and the fight between them.</summary>
public partial class UISimulatorFormationPopup : BaseUIPopup<UISimulatorFormationPopupParam>, IEventListener
{
    readonly List<CreatureData> m_CreatureDatas = [];
    UISimulatorFormationPopupParam edited;

    public ListView scroller;
    public ColorToggler color;
    public UIFormation uiFormation;
    public UIFormationCreatureFrame cellView;
    public UIBattleCombatPower combatPower;
    public Label textLastFight;

    public Team SelectedTeam => edited.teams.CurrentTeam;

    FormationData Blue => edited.teams[Team.Player1].formation;
    FormationData Red => edited.teams[Team.Player2].formation;

    public override void Initialize()
    {
        base.Initialize();
        edited = Param ?? new UISimulatorFormationPopupParam();
        m_CreatureDatas.AddRange(Table.Creature.Values.Select(static row => NewCreature(row.Key)));
        // Both sides choose from the same ones.
        edited.teams[Team.Player1].owns = edited.teams[Team.Player2].owns = new DicT<CreatureData>(m_CreatureDatas.ToDictionary(static creature => creature.Key));
        if (Recorder.Instance.Peek() is null) Recorder.Instance.Init();
        if (Recorder.Instance.Peek() is { } last) textLastFight.Text = $"{(last.winner == Team.Player1 ? "Blue" : "Red")} won the last one in {UISetterBattleTimer.GetFormattedTime(last.battleTime)}";
        combatPower.Initialize();
        EventManager.UI.Add(this);
        uiFormation.Initialize(Blue, Red);
        OnChangeTeam(Team.Player1, force: true);
    }

    public override void Release()
    {
        EventManager.UI.Remove(this);
        uiFormation.Release();
        combatPower.Release();
        base.Release();
    }

    public override void Refresh()
    {
        base.Refresh();
        scroller.Refresh();
        uiFormation.RefreshElements();
        EventManager.Send(EventName.Simulator.OnChangeCombatPower, PowerOf(Blue), PowerOf(Red));
    }

    /// <param name="index">1 for the blue side, 2 for the red one.</param>
    public void OnClickTeam(int index)
    {
        if (index is 1 or 2) OnChangeTeam(index == 1 ? Team.Player1 : Team.Player2, force: false);
    }

    public void OnClickBattleStart()
    {
        var fight = new ModeSimulationParam(edited.teams[Team.Player1], edited.teams[Team.Player2]);
        UIPopupManager.Instance.ClearPopup();
        fight.Fight();
    }

    public void OnClickQuit() => OnClosePopup();

    /// <summary>The strongest five for the side that is edited.</summary>
    public void OnClickAuto()
    {
        edited.curTeamData.SetAutoFormation();
        Refresh();
    }

    /// <summary>Sends a whole side away.</summary>
    /// <param name="index">1 for the blue side, 2 for the red one.</param>
    public void OnButtonClear(int index)
    {
        if (index is 1 or 2) edited.OnRemoveAll(index == 1 ? Team.Player1 : Team.Player2);
        Refresh();
    }

    /// <summary>Both teams as they went into the last fight.</summary>
    public void OnClickLastTeams()
    {
        if (ModeSimulationParam.Last is not { } fight) return;
        Blue.Copy(Renewed(fight.Teams[Team.Player1].formation));
        Red.Copy(Renewed(fight.Teams[Team.Player2].formation));
        Refresh();
    }

    /// <summary>The edited team for a spreadsheet.</summary>
    public void OnClickCopy() => edited.curTeamData.ToBattleData().ToClipBoard();

    public void OnClickElement(CreatureData creature) => EventManager.UI.Send(EventName.Formation.TryInsert, creature);

    public void OnEvent(EventMessage msg)
    {
        switch (msg.Msg)
        {
            case EventName.Formation.Remove when msg.InParams.TryCast(out int slot): edited.OnRemove(slot); break;
            case EventName.Formation.Place when msg.InParams.TryCast(out CreatureData creature, out int slot): edited.OnPlace(creature, slot); break;
            case EventName.Formation.Swap when msg.InParams.TryCast(out int from, out int to): edited.OnSwap(from, to); break;
            case EventName.Formation.TryInsert when msg.InParams.TryCast(out CreatureData creature): edited.OnTryInsert(creature); break;
            case EventName.Formation.OnChangeCreatureData when msg.InParams.TryCast(out CreatureData creature): Update(creature); break;
            default: return;
        }
        Refresh();
    }

    internal void OnChangeTeam(Team team, bool force)
    {
        if (team == SelectedTeam && !force) return;
        edited.teams.SetCurrent(team);
        color.SetToggle(team == Team.Player1);
        EventManager.UI.Send(EventName.Formation.ChangeEditTeam, team);
        // The marks are those of the edited side.
        scroller.Reload(keepPosition: true);
        Refresh();
    }

    static CreatureData NewCreature(string key)
    {
        var creature = new CreatureData(key);
        creature.Start();
        creature.Ascend.SetLevel(1);
        return creature;
    }

    /// <summary>With its skills, which a formation of the player would only learn anew the next time it is asked for.</summary>
    void Update(CreatureData creature)
    {
        foreach (var slot in Blue.SlotList.Concat(Red.SlotList).Where(slot => slot.unitInfo.guid == creature.Guid)) slot.SetUnitInfo(UnitInfo.Convert(creature));
    }

    /// <summary>The creatures are new ones each time the popup opens: the team gets those with the growth that it had.</summary>
    FormationData Renewed(FormationData formation) => new(formation.Key,
        [.. formation.SlotList.Where(static slot => slot.CanFight).Select(slot => new SlotInfo(slot.slotIndex, slot.unitInfo with { guid = edited.curTeamData.owns[slot.unitInfo.key].Guid }))]);

    static float PowerOf(FormationData formation) => CombatPower.GetEnemyPower(formation.SlotList.Select(static slot => slot.unitInfo));
}
