/// <summary>The quests of a period, beside the one for doing most of them.</summary>
public class UIQuestNavPanel : UIQuestNavPanelBase
{
    /// <summary>
    /// The strip is moved by 20 and so ends at 320; the list starts at TotalWidth + 36 = 336, which
    /// leaves 16 between them.
    /// </summary>
    const float TotalWidth = 300;

    public UITotalQuestElement totalQuest;
    /// <summary>Until the next day, on the daily page.</summary>
    public UIText textRemainTime;

    /// <summary>
    /// Index 0 marks the total quest, which the base list leaves out. It is null when the kind has
    /// none, and OnInitialize then hides the element.
    /// </summary>
    QuestData m_TotalQuestData => User.Quest.GetQuestDatas(missionKind).FirstOrDefault(static quest => quest.TableQuestData.index == 0);

    /// <summary>Rewards to take stand first, what is done stands last.</summary>
    public override List<QuestData> QuestDatas => [.. base.QuestDatas.OrderBy(static quest => quest.IsClaimed()).ThenByDescending(static quest => quest.IsClearAndNotClaimed())];

    public override void OnEnter()
    {
        base.OnEnter();
        totalQuest.OnInitialize(m_TotalQuestData);
        var isDaily = missionKind == MissionKind.Daily;
        textRemainTime.SceneObject.Parent.Active = isDaily;
        // It ends with the page.
        if (isDaily) StartRoutine(ShowRemainTime());
    }

    public override void OnRefresh()
    {
        base.OnRefresh();
        totalQuest.OnInitialize(m_TotalQuestData);
    }

    IEnumerator<Wait> ShowRemainTime()
    {
        while (true)
        {
            var now = FixedDateTime.UtcNow;
            // Worked out from the clock on every turn, so late turns add no error: at 22:30 UTC
            // there is an hour and a half left.
            textRemainTime.text = Localize.Format(LocalizeKey.Localize_Quest_Reset, UtilTime.GetTimeDetailString(DateTimeUtility.GetNextMidnight(now) - now));
            yield return Wait.UnscaledSeconds(1);
        }
    }

    /// <summary>
    /// missionKind is read while this is built, so it has to be set before. On the daily page the
    /// list starts at 68, because the reset strip reaches from 16 down to 60; the other pages need
    /// just 20.
    /// </summary>
    public override SceneObject Layout() => new("Quests", Place.Fill)
    {
        this,
        new SceneObject("Total", Place.LeftStrip(TotalWidth).Inset(0, 20).Offset(20, 0)) { Look.Element(Place.Fill, out totalQuest) },
        new SceneObject("Reset", Place.TopRight(360, 44).Offset(-24, -16)) { new Image { Sprite = Look.Art("Slot") }, Look.Number(Place.Fill.Inset(12, 0, 12, 2), color: Look.LightText).As(out textRemainTime) },
        Look.List(Place.Fill.Inset(TotalWidth + 36, missionKind == MissionKind.Daily ? 68 : 20, 20, 20), scrollerView = new()).As(out scrollerView.scroller),
        scrollerView,
    };
}
