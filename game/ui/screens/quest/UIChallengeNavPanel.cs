/// <summary>
/// Lists the challenges of one kind, one to a row, with the milestone of the tier in front if there
/// is one.
/// </summary>
public class UIChallengeNavPanel : UIQuestNavPanelBase
{
    /// <summary>The one for the whole tier comes first: without its reward nobody gets to the next.</summary>
    public override List<QuestData> QuestDatas => User.Quest.GetQuestContainer(missionKind).MilestoneQuest is { } milestone ? [milestone, .. base.QuestDatas] : base.QuestDatas;

    /// <summary>
    /// The scroller view is created within the arguments of the list, so it already exists when the
    /// list is stored in its scroller field.
    /// </summary>
    public override SceneObject Layout() => new("Challenges", Place.Fill)
    {
        this,
        Look.List(Place.Fill.Inset(20), scrollerView = new UIChallengeScrollerView()).As(out scrollerView.scroller),
        scrollerView,
    };
}

public class UIChallengeScrollerView : UIQuestScrollerView
{
    const float CellSize = 116;

    /// <summary>
    /// With one quest to a row, GetCellView can use the row's index as the quest's index.
    /// </summary>
    public UIChallengeScrollerView() => rowCellCount = 1;

    public override float GetCellViewSize(ListView scroller, int dataIndex) => CellSize;

    public override ListCell GetCellView(ListView scroller, int dataIndex, int cellIndex)
    {
        var cell = scroller.TakeRow<UIChallengePopupElement>();
        cell.OnInitialize(m_QuestDatas[dataIndex]);
        return cell;
    }
}
