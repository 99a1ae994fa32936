/// <summary>A quest with its progress, its rewards, and the way to the place where it is done.</summary>
public partial class UIQuestPopupElement : ListCell
{
    public SceneObject objGroup;
    public UIText textDesc;
    public UIText textProgress;
    public Image imageProgress;
    public UIItemElement[] rewards = [];
    /// <summary>Off while a reward waits.</summary>
    public ActiveToggler activeClearToggler;
    public ActiveToggler activeAchievedToggler;

    protected QuestData m_QuestData;

    public void OnInitialize(QuestData quest)
    {
        // Rows are used for other quests later, so the group is switched on again here as well as
        // off.
        objGroup.Active = quest is not null;
        m_QuestData = quest;
        if (quest is not null) OnRefresh();
    }

    /// <summary>
    /// Draws the quest it already holds; an empty place gets through, because OnRefresh returns at
    /// once on null.
    /// </summary>
    public override void RefreshCellView()
    {
        base.RefreshCellView();
        OnRefresh();
    }

    public virtual void OnRefresh()
    {
        if (m_QuestData is not { TableQuestData: var row } quest) return;
        // Progress beyond the goal is capped in the text: 7 of 5 reads 5/5.
        textProgress.text = $"{Math.Min(quest.Current, quest.Destination)}/{quest.Destination}";
        imageProgress.FillAmount = quest.Progress;
        textDesc.text = Localize.Get(row.desc);
        // On shows the way to the quest, off shows the claim button; a claimed quest is on again,
        // but lies under the Achieved cover.
        activeClearToggler.SetToggle(!quest.IsClearAndNotClaimed());
        OnRefreshClaimed();
        UIUtility.ActivateElements(rewards, row.RewardDatas, static (_, element, reward) => element.Initialize(reward));
    }

    /// <summary>
    /// Needs a quest; OnRefresh calls it only after its own check for null.
    /// </summary>
    public virtual void OnRefreshClaimed() => activeAchievedToggler.SetToggle(m_QuestData.IsClaimed());

    public virtual void OnBtnView()
    {
        var location = m_QuestData.TableQuestData.shortCutType.ToLocation();
        // Two different answers: the quest names no place at all, or it names one and
        // Macro.Execute returned false.
        if (location == Location.None) UIToast.Show(Localize.Get(LocalizeKey.Localize_Toast_21));
        else if (!Macro.Execute(location, null)) UIToast.Show(Localize.Get(LocalizeKey.Localize_Toast_22));
    }

    public virtual void OnBtnClaim()
    {
        // The message goes out only after a successful claim. The pages then reload their lists
        // and the popup renews its marks, so nothing is redrawn here.
        if (m_QuestData is not null && Logic.Quest.ClaimReward(m_QuestData, Transform.Position)) SendEventMsg();
    }

    protected virtual void SendEventMsg() => EventManager.Send(EventName.Quest.Refresh);
}
