/// <summary>Long goals for collectors, dressers and fighters.</summary>
public class UIChallengePopup : UIQuestPopupBase<UIChallengePopupParam, UIChallengeNavSwitch, UIChallengeNavSwitch.State>
{
    protected override string FirstTime => LOG.FIRST.OPEN_CHALLENGE;

    protected override SceneObject[] Layout() =>
    [
        Look.Shade(),
        Look.Screen(1040, LocalizeKey.Localize_ContentName_Challenge, OnClosePopup,
            Look.Tabs(Place.Fill.Inset(22, 88, 22, 22), selector = new(),
                (LocalizeKey.Localize_ContentName_CreatureInfo, new UIChallengeNavPanel { missionKind = MissionKind.Creature }),
                (LocalizeKey.Localize_MailFilter_4, new UIChallengeNavPanel { missionKind = MissionKind.Rune }),
                (LocalizeKey.Localize_ContentName_Dungeon, new UIChallengeNavPanel { missionKind = MissionKind.Dungeon }))),
    ];
}

public class UIChallengeNavSwitch : UIQuestKindNavSwitch<UIChallengeNavSwitch.State>
{
    public enum State
    {
        Creature = 0,
        Artifact = 1,
        Dungeon = 2,
    }

    public override int GetSelectionIndex(MissionKind kind) => kind switch
    {
        MissionKind.Dungeon => 2,
        MissionKind.Rune => 1,
        _ => 0,
    };
}

public class UIChallengeNavPanel : UIQuestNavPanelBase
{
    /// <summary>The one for the whole tier comes first: without its reward nobody gets to the next.</summary>
    public override List<QuestData> QuestDatas => User.Quest.GetQuestContainer(missionKind).MilestoneQuest is { } milestone ? [milestone, .. base.QuestDatas] : base.QuestDatas;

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

    public UIChallengeScrollerView() => rowCellCount = 1;

    public override float GetCellViewSize(ListView scroller, int dataIndex) => CellSize;

    public override ListCell GetCellView(ListView scroller, int dataIndex, int cellIndex)
    {
        var cell = scroller.TakeRow<UIChallengePopupElement>();
        cell.OnInitialize(m_QuestDatas[dataIndex]);
        return cell;
    }
}

public class UIChallengePopupElement : UIQuestPopupElement
{
    public Image imageIcon;
    public UIText textTier;
    public UIItemElement itemElement;

    public override void OnRefresh()
    {
        base.OnRefresh();
        if (m_QuestData is not { TableQuestData: var row }) return;
        textTier.text = $"{row.tier}-{row.index}";
        imageIcon.Sprite = Look.Art(row.challengeIcon);
        itemElement.Initialize(row.RewardDatas[0]);
    }

    public override SceneObject Layout() => new(nameof(UIChallengePopupElement), Place.TopStrip(0))
    {
        this,
        new SceneObject("Quest", Place.Fill)
        {
            Look.Cell(),
            Look.Icon(Place.Left(76, 76).Offset(18, 6)).As(out imageIcon),
            Look.Outlined(Place.BottomLeft(76, 26).Offset(18, 6), size: 20).As(out textTier),
            Look.Body(Place.TopStrip(44).Inset(112, 0, 300, 0).Offset(0, -10), align: Align.Left).As(out textDesc),
            Progress(Place.BottomStrip(28).Inset(110, 0, 300, 0).Offset(0, 18)),
            Look.Element(Place.Right(84, 88).Offset(-190, 0), out itemElement),
            Buttons(Place.Right(152, 62).Offset(-18, 0)),
            Achieved(),
        }.As(out objGroup),
    };
}
