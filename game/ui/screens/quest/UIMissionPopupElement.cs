/// <summary>A mission. Only the first of the list can be pressed; the others wait for their turn.</summary>
public class UIMissionPopupElement : UIQuestPopupElement
{
    public UIText textTitle;
    public Image imageIcon;
    /// <summary>Towards the next mission.</summary>
    public SceneObject objArrow;
    public ActiveToggler arrowToggler;
    public Animator anim;

    int missionCount;
    /// <summary>
    /// Position in the list of unclaimed missions, from 0; only the cell at 0 can be claimed.
    /// </summary>
    int curIdx;

    /// <summary>
    /// Count and position are stored before the quest is passed on, so that a refresh started from
    /// there already reads the new ones.
    /// </summary>
    public void OnInitialize(QuestData quest, int count, int position)
    {
        // Removing first keeps a cell that is initialized again from being registered twice;
        // removing a handler that is not there does nothing.
        UIMissionNavPanel.OnAction -= OnUnlock;
        UIMissionNavPanel.OnAction += OnUnlock;
        (missionCount, curIdx) = (count, position);
        // "Disable" ends at scale 0, so a cell that is used again would stay invisible without
        // this.
        anim.Play("Idle");
        OnInitialize(quest);
    }

    public override void OnRefresh()
    {
        if (m_QuestData is null) return;
        // Of three missions, those at 0 and 1 have an arrow below them and the last has none.
        objArrow.Active = curIdx < missionCount - 1;
        arrowToggler.SetToggle(curIdx == 0);
        imageIcon.Sprite = Look.Art(m_QuestData.TableQuestData.missionIcon);
        textTitle.text = $"{Localize.Get(LocalizeKey.Localize_ContentName_Mission)} {m_QuestData.TableQuestData.index}";
        base.OnRefresh();
    }

    /// <summary>
    /// Here the toggler drives the pale cover "Later", so it marks the missions that have to wait
    /// and not the claimed ones.
    /// </summary>
    public override void OnRefreshClaimed() => activeAchievedToggler.SetToggle(curIdx != 0);

    public override void OnBtnClaim()
    {
        if (curIdx == 0) base.OnBtnClaim();
    }

    /// <summary>The next mission opens once the player has seen the reward.</summary>
    protected override void SendEventMsg() => StartRoutine(PlayAnim(m_QuestData));

    /// <summary>
    /// After a claim the cell waits until the reward popup is gone, shrinks and reports the quest.
    /// UIMissionNavPanel then calls OnAction with the next number, or refreshes itself if there is
    /// no such mission. The cell with that number plays "Unlock", whose event ends in
    /// OnCompleteAnim and a refresh of the quests.
    /// </summary>
    IEnumerator<Wait> PlayAnim(QuestData claimed)
    {
        while (UIPopupManager.Instance.IsOpen<UIRewardPopup>()) yield return Wait.Frame;
        anim.Play("Disable");
        // Sent as soon as the shrinking starts, so the next mission can open during those 0.2
        // seconds.
        EventManager.Send(EventName.Quest.PlayAnim, claimed);
    }

    void OnUnlock(int index)
    {
        // All registered cells are called and compare numbers: after mission 4 is claimed, 5
        // arrives and only that cell moves. Without a quest the comparison is false.
        if (m_QuestData?.TableQuestData.index == index) anim.Play("Unlock");
    }

    /// <summary>The clip calls it.</summary>
    public void OnCompleteAnim() => EventManager.Send(EventName.Quest.Refresh);

    /// <summary>
    /// The delegate is static and would otherwise go on holding and calling a cell that is switched
    /// off.
    /// </summary>
    protected override void WhenDisabled() => UIMissionNavPanel.OnAction -= OnUnlock;

    /// <summary>
    /// The event of "Unlock" lies at 0.45, after the last key at 0.4, so the list is not refreshed
    /// before the movement has ended.
    /// </summary>
    public override SceneObject Layout() => new(nameof(UIMissionPopupElement), Place.TopStrip(0))
    {
        this,
        new Animator
        {
            new AnimatorState("Idle", new Clip("Idle").Scale((0, 1))),
            new AnimatorState("Disable", new Clip("Disable").Ease(Ease.InQuad).Scale((0, 1), (0.2f, 0))),
            new AnimatorState("Unlock", new Clip("Unlock").Ease(Ease.OutBack).Scale((0, 0.96f), (0.2f, 1.04f), (0.4f, 1)).Event(0.45f, nameof(OnCompleteAnim))),
        }.As(out anim),
        new SceneObject("Quest", Place.Fill)
        {
            Look.Cell(),
            Look.Icon(Place.Left(84, 84).Offset(18, 2)).As(out imageIcon),
            Look.Caption(Place.TopStrip(28).Inset(120, 0, 400, 0).Offset(0, -8), align: Align.Left, color: Look.SoftText).As(out textTitle),
            Look.Body(Place.TopStrip(34).Inset(120, 0, 390, 0).Offset(0, -36), align: Align.Left).As(out textDesc),
            Progress(Place.BottomStrip(28).Inset(118, 0, 390, 0).Offset(0, 16)),
            Rewards(Place.Right(204, 66).Offset(-174, 0), 62),
            Buttons(Place.Right(146, 62).Offset(-16, 0)),
            new SceneObject("Later", Place.Fill) { new Image { Sprite = Look.Art("Cell"), Tint = Look.Paper.WithAlpha(0.65f) } }.ShownBy(out activeAchievedToggler),
            new SceneObject("Arrow", Place.Bottom(30, 24).Offset(0, -17))
            {
                Look.Icon(Place.Fill, "ArrowDown").ShownBy(out arrowToggler),
            }.As(out objArrow),
        }.As(out objGroup),
    };
}
