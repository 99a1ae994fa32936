/// <summary>What the player is to do next, and how far it is done.</summary>
public partial class UIMission : UIMenu, IEventListener
{
    public SceneObject goAllMissionCompleted;
    /// <summary>Its clip plays for each new mission.</summary>
    public SceneObject goUnlockObject;
    public Image imageProgress;
    public UIText textProgress;
    public UIText textDesc;
    public SceneObject goComplete;

    /// <summary>
    /// Null until a first mission is found. When none is in progress any more the last one is kept,
    /// so RefreshCompletion still judges by it.
    /// </summary>
    QuestData m_QuestData;

    public override void Initialize()
    {
        base.Initialize();
        // Without user data nothing is read and no listener is added. Release makes the same test,
        // so that Add and Remove stay a pair.
        if (DataManager.UserData is null) return;
        RefreshData();
        EventManager.Default.Add(this);
    }

    public override void Release()
    {
        base.Release();
        if (DataManager.UserData is not null) EventManager.Default.Remove(this);
    }

    public void RefreshData()
    {
        var before = m_QuestData;
        // With no mission in progress the description and the bar keep what they showed, and only
        // the two completion marks are set anew.
        if (User.Quest.GetCurProgressingMissionData() is not { } mission)
        {
            RefreshCompletion();
            return;
        }
        m_QuestData = mission;
        // Switching the object off and on starts its clip again, which an object that is already
        // active wouldn't do by itself. An inactive one is left alone.
        if (goUnlockObject.Active && before != mission)
        {
            goUnlockObject.Active = false;
            goUnlockObject.Active = true;
        }
        RefreshView();
    }

    public void OnEvent(EventMessage msg)
    {
        if (msg.Msg is EventName.Quest.Accept or EventName.Quest.Refresh) RefreshData();
    }

    protected override void Open()
    {
        if (m_QuestData is not null) UIPopupManager.Instance.TryOpenPopup(popupName, new UIMissionPopupParam(m_QuestData.TableQuestData.kind));
    }

    /// <summary>
    /// The description is written by code, so a change of language has to write it again.
    /// </summary>
    protected override void WhenEnabled() => GameEvent.OnLocalizeChanged += OnLocalizeChanged;

    protected override void WhenDisabled() => GameEvent.OnLocalizeChanged -= OnLocalizeChanged;

    void OnLocalizeChanged(SystemLanguage language)
    {
        if (m_QuestData is not null) RefreshView();
    }

    void RefreshView()
    {
        var row = m_QuestData.TableQuestData;
        textDesc.text = Localize.Get(row.desc);
        imageProgress.FillAmount = m_QuestData.Progress;
        // Capped for the eye only: 7 of 5 is shown as 5/5.
        textProgress.text = $"{Math.Min(m_QuestData.Current, row.destination)}/{row.destination}";
        RefreshCompletion();
    }

    void RefreshCompletion()
    {
        var isAllDone = User.Quest.IsAllMissionsCompleted();
        // While no mission is held, the null case counts as complete, so the mark shows unless all
        // missions are done. The two marks are never on together.
        goComplete.Active = !isAllDone && (m_QuestData?.IsClearAndNotClaimed() ?? true);
        goAllMissionCompleted.Active = isAllDone;
    }
}
