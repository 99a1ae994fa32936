/*
 * Shows the reward of one part and lets the player claim it. Initialize pairs the table row with
 * the player's quest of the same key, if there is one, and Refresh derives from both whether the
 * part is over, ready or still to come. A successful claim is announced by an event, which makes
 * the open popup update itself.
 */
using KOL.Vantor.Table;

/// <summary>The reward of one part.</summary>
public class UIMissionProgressRewardCell : Component, IWidget
{
    public UIItemElement itemElement;
    public UIText textProgress;
    public Image imageFill;
    public SceneObject objComplete;
    public SceneObject toggleNoti;
    public SceneObject objClaim;

    TableQuestData m_TableQuestData;
    /// <summary>Null for parts that are over or still to come.</summary>
    QuestData m_QuestData;

    public void Initialize(TableQuestData row)
    {
        m_TableQuestData = row;
        // Looked up once here, so a later Refresh works with the same quest until Initialize runs
        // again.
        m_QuestData = row is null ? null : User.Quest.GetQuestDatas(row.kind).FirstOrDefault(quest => quest.Key == row.Key);
        SceneObject.Active = row is not null;
        if (row is not null) Refresh();
    }

    /// <summary>
    /// Needs a row; Initialize calls it only when there is one.
    /// </summary>
    public void Refresh()
    {
        var row = m_TableQuestData;
        itemElement.Initialize(row.RewardDatas[0]);
        // Without a quest the tier decides: while tier 2 is running, part 1 is over because 1 < 2,
        // and part 3 is still to come.
        var isOver = m_QuestData?.IsClaimed() ?? row.tier < User.Quest.GetTier(row.kind);
        var isReady = m_QuestData?.IsClearAndNotClaimed() ?? false;
        objComplete.Active = toggleNoti.Active = isReady;
        objClaim.Active = isOver;
        // A part that is over shows its full destination; one without a quest that is not over
        // shows 0.
        var value = isOver ? row.destination : m_QuestData?.Current ?? 0;
        textProgress.text = $"{value}/{row.destination}";
        // The cast keeps the fraction: 3 of 10 gives 0.3, where whole numbers would give 0.
        imageFill.FillAmount = (float)value / row.destination;
    }

    /// <summary>Takes the reward, or tells what it will be.</summary>
    public void OnBtnClaim()
    {
        // Parts without a quest do not react to a press.
        if (m_QuestData is null) return;
        // The true asks UIMissionPopup to go on to the second line if this claim has opened it. If
        // nothing could be claimed, the press is passed to the item instead.
        if (Logic.Quest.ClaimReward(m_QuestData, Transform.Position)) EventManager.Send(EventName.Quest.Refresh, true);
        else itemElement.OnClick();
    }

    public SceneObject Layout() => new(nameof(UIMissionProgressRewardCell), Place.Fill)
    {
        this,
        new SceneObject("Complete", Place.Left(92, 96)) { new Image { Sprite = Look.Art("CellChosen"), TakesPointer = false } }.As(out objComplete),
        Look.Element(Place.Left(84, 88).Offset(4, 0), out itemElement),
        Look.Gauge(Place.Fill.Inset(96, 34, 6, 34), Look.Accent).As("Fill", out imageFill).As("Outlined", out textProgress),
        Look.SoldOut(Place.Left(84, 88).Offset(4, 0)).Named("Claimed").As(out objClaim),
        new SceneObject("Touch", Place.Fill) { new Image { Tint = Color.Clear }, new ButtonEx { Clicked = OnBtnClaim }, Look.Badge().As(out toggleNoti) },
    };
}
