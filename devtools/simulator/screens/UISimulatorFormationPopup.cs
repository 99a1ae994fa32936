using Simulator;
using UI;

namespace Devtools;

public class UISimulatorFormationPopupParam
{
    public readonly Teams teams = new();
}

/// <summary>Two teams of any creatures, and the fight between them.</summary>
public partial class UISimulatorFormationPopup : BaseUIPopup<UISimulatorFormationPopupParam>, IEventListener
{
    /// <summary>Who fought last, to be called again.</summary>
    static IReadOnlyDictionary<Team, FormationData> lastTeams;

    readonly Dictionary<Team, FormationData> m_FormationDatas = new() { [Team.Player1] = new(Simulator.Logic.FormationGroup), [Team.Player2] = new(Simulator.Logic.FormationGroup) };

    readonly List<CreatureData> m_CreatureDatas = [];

    public ListView scroller;
    public ColorToggler color;
    public UIFormation uiFormation;
    public UIFormationCreatureFrame cellView;
    public UIBattleCombatPower combatPower;

    public Team SelectedTeam { get; private set; } = Team.Player1;

    FormationData Edited => m_FormationDatas[SelectedTeam];

    public override void Initialize()
    {
        base.Initialize();
        m_CreatureDatas.Clear();
        m_CreatureDatas.AddRange(Table.Creature.Values.Select(static row => NewCreature(row.Key)));
        combatPower.Initialize();
        EventManager.UI.Add(this);
        uiFormation.Initialize(m_FormationDatas[Team.Player1], m_FormationDatas[Team.Player2]);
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
        EventManager.Send(EventName.Simulator.OnChangeCombatPower, PowerOf(Team.Player1), PowerOf(Team.Player2));
    }

    /// <param name="index">1 for the blue side, 2 for the red one.</param>
    public void OnClickTeam(int index)
    {
        if (index is 1 or 2) OnChangeTeam(index == 1 ? Team.Player1 : Team.Player2, force: false);
    }

    public void OnClickBattleStart()
    {
        lastTeams = m_FormationDatas;
        UIPopupManager.Instance.ClearPopup();
        Simulator.Logic.Start(m_FormationDatas);
    }

    public void OnClickQuit() => OnClosePopup();

    /// <summary>The strongest five for the side that is edited.</summary>
    public void OnClickAuto()
    {
        var team = new TeamData { owns = new DicT<CreatureData>(m_CreatureDatas.ToDictionary(static creature => creature.Key)) };
        team.SetAutoFormation();
        Edited.Copy(team.formation);
        Refresh();
    }

    /// <summary>Both teams as they went into the last fight.</summary>
    public void OnClickLastTeams()
    {
        foreach (var (team, formation) in lastTeams ?? m_FormationDatas) m_FormationDatas[team].Copy(Renewed(formation));
        Refresh();
    }

    /// <summary>The edited team for a spreadsheet.</summary>
    public void OnClickCopy() => new BattleData(Edited, m_CreatureDatas.ToDictionary(static creature => creature.Key)).ToClipBoard();

    public void OnClickElement(CreatureData creature) => EventManager.UI.Send(EventName.Formation.TryInsert, creature);

    public void OnEvent(EventMessage msg)
    {
        switch (msg.Msg)
        {
            case EventName.Formation.Remove when msg.InParams.TryCast(out int slot): Edited.Remove(slot); break;
            case EventName.Formation.Place when msg.InParams.TryCast(out CreatureData creature, out int slot): Edited.Place(slot, SlotInfo.Convert(slot, creature)); break;
            case EventName.Formation.Swap when msg.InParams.TryCast(out int from, out int to): Edited.Swap(from, to); break;
            case EventName.Formation.TryInsert when msg.InParams.TryCast(out CreatureData creature): Edited.TryInsert(UnitInfo.Convert(creature), out _); break;
            case EventName.Formation.OnChangeCreatureData when msg.InParams.TryCast(out CreatureData creature): Update(creature); break;
            default: return;
        }
        Refresh();
    }

    internal void OnChangeTeam(Team team, bool force)
    {
        if (team == SelectedTeam && !force) return;
        SelectedTeam = team;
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

    void Update(CreatureData creature)
    {
        foreach (var formation in m_FormationDatas.Values) formation.UpdateSlotInfo(creature);
    }

    /// <summary>The creatures are new ones each time the popup opens: the team gets those with the growth that it had.</summary>
    FormationData Renewed(FormationData formation) => new(formation.Key,
        [.. formation.SlotList.Select(slot => new SlotInfo(slot.slotIndex, slot.unitInfo with { guid = m_CreatureDatas.Find(creature => creature.Key == slot.unitInfo.key).Guid }))]);

    float PowerOf(Team team) => CombatPower.GetEnemyPower(m_FormationDatas[team].SlotList.Select(static slot => slot.unitInfo));
}
