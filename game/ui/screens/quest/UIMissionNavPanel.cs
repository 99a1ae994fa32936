/// <summary>One line of missions: what comes next, and the reward for the whole line.</summary>
public class UIMissionNavPanel : UIQuestNavPanelBase
{
    /// <summary>Asks the mission of this number to open. The cells of the page that is open listen.</summary>
    public static Action<int> OnAction;

    public UIMissionProgressReward progressReward;
    /// <summary>On when the line is done.</summary>
    public ActiveToggler toggleComplete;
    public UIText textClear;

    public int Tier => User.Quest.GetTier(missionKind);

    public override List<QuestData> QuestDatas => [.. base.QuestDatas.Where(static quest => !quest.IsClaimed())];

    public override void OnEnter()
    {
        OnAction = null;
        RefreshCompletion();
        base.OnEnter();
        progressReward.Initialize([.. Table.Quest.GetDatas(missionKind).Where(static row => row.index == 0)], missionKind);
        textClear.text = Localize.Get(missionKind == MissionKind.Beginner ? LocalizeKey.Localize_Quest_10 : LocalizeKey.Localize_Quest_11);
    }

    public override void OnExit()
    {
        base.OnExit();
        OnAction = null;
    }

    public override void OnRefresh()
    {
        base.OnRefresh();
        progressReward.Refresh();
        RefreshCompletion();
    }

    public override void OnEvent(EventMessage msg)
    {
        base.OnEvent(msg);
        if (msg.Msg != EventName.Quest.PlayAnim || msg.InParams is not EventParam<QuestData> { item1.TableQuestData: var claimed }) return;
        // After the last mission there is no next cell that could answer.
        if (QuestDatas.Exists(quest => quest.TableQuestData.index == claimed.index + 1) && OnAction is not null) OnAction(claimed.index + 1);
        else OnRefresh();
    }

    /// <summary>The second line begins when the first is done.</summary>
    public override bool IsLock() => missionKind == MissionKind.Intermediate && !User.Quest.IsClear(MissionKind.Beginner);

    public override bool HasNotification() => !IsLock() && User.Quest.HasMissionNotification(missionKind);

    void RefreshCompletion() => toggleComplete.SetToggle(User.Quest.GetQuestContainer(missionKind).IsMilestoneTierClear(Tier));

    public override SceneObject Layout() => new("Missions", Place.Fill)
    {
        this,
        Look.Element(Place.TopStrip(126).Inset(20, 0).Offset(0, -18), out progressReward),
        Look.List(Place.Fill.Inset(20, 154, 20, 20), scrollerView = new UIMissionScrollerView()).As(out scrollerView.scroller),
        scrollerView,
        Look.Title(Place.Fill.Inset(60, 160, 60, 30)).As(out textClear).ShownBy(out toggleComplete),
    };
}

public class UIMissionScrollerView : UIQuestScrollerView
{
    const float CellSize = 124;

    public UIMissionScrollerView() => rowCellCount = 1;

    public override float GetCellViewSize(ListView scroller, int dataIndex) => CellSize;

    public override ListCell GetCellView(ListView scroller, int dataIndex, int cellIndex)
    {
        var cell = scroller.TakeRow<UIMissionPopupElement>();
        cell.OnInitialize(m_QuestDatas[dataIndex], m_QuestDatas.Count, dataIndex);
        return cell;
    }
}
