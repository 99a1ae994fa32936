namespace KOL.Vantor.Table;

/// <summary>The steps of a topic stand below each other in the order in which they are played.</summary>
public partial class TableTutorial
{
    public enum Alias
    {
        Topic = 0,
        Condition = 1,
    }

    public int TopicCount => Enum.GetValues<TutorialType>().Length;

    public override void OnInit(ThreadsafeCacheBuilder cacheBuilder)
    {
        CreateIndexWithAlias(Alias.Topic, TutorialCol.tutorialType);
        CreateIndexWithAlias(Alias.Condition, TutorialCol.startCondition, TutorialCol.startValue, whereFunc: step => !string.IsNullOrEmpty(step.startCondition));
    }

    public List<TableTutorialData> GetDatas(TutorialType topic) => GetIndexingListWithAlias(Alias.Topic, topic);

    /// <summary>The step whose topic begins when this happens.</summary>
    public TableTutorialData GetData(string startCondition, string startValue) => GetIndexingDataWithAlias(Alias.Condition, startCondition, startValue);

    /// <summary>The last topic of the chain that a new player goes through.</summary>
    public int GetLastSequenceStep() =>
        Values.Where(step => step.tutorialStepType == TutorialStepType.Sequence).Select(step => (int)step.tutorialType).Append(0).Max();

    public bool IsValid(TutorialType tutorialType) => Enum.IsDefined(tutorialType);
}

public partial class TableTutorialData
{
    public bool HasImplementation => !string.IsNullOrEmpty(impl);
    public bool HasUnlock => !string.IsNullOrEmpty(unlockContent);
    public bool ClearPopup => allPopupClose;
    public bool HasEvent => !string.IsNullOrEmpty(eventName);
    public bool HasPopup => !string.IsNullOrEmpty(popupName);
    public bool HasFocus => !string.IsNullOrEmpty(focusName);
    public bool HasIndicator => !string.IsNullOrEmpty(indicatorName);
    public bool HasDialogue => !string.IsNullOrEmpty(dialogue);
    public bool HasInteruptGuideQuest => !string.IsNullOrEmpty(interuptQuest);
}
