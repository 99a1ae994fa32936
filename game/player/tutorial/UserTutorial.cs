using KOL.Vantor.Table;
using Newtonsoft.Json;

/// <summary>How far the player has come in the tutorial.</summary>
[JsonObject(MemberSerialization.OptIn)]
public class UserTutorial : BaseUser
{
    [JsonProperty] readonly List<TutorialType> m_Completions = [];

    /// <summary>The topic that is being played.</summary>
    [JsonProperty] public TutorialType TutorialInProgress;
    /// <summary>The next topic of the chain that every new player goes through.</summary>
    [JsonProperty] public int TutorialSequenceId;
    [JsonProperty] public int CapturableCount;
    [JsonProperty] public int CaptureSuccessCount;

    /// <summary>The steps of the topic.</summary>
    public List<TableTutorialData> TableTutorialDatas { get; private set; }

    public bool IsComplete(TutorialType tutorialType) =>
        tutorialType == TutorialType.Unknown || App.TutorialDisabled || m_Completions.Contains(tutorialType);

    public bool IsAllComplete() => App.TutorialDisabled || Table.Tutorial.Values.TrueForAll(step => m_Completions.Contains(step.tutorialType));

    /// <summary>The chain goes on by one, whatever kind the topic was.</summary>
    public void Complete()
    {
        Complete(TutorialInProgress);
        TutorialSequenceId++;
    }

    public void Complete(TutorialType tutorialType)
    {
        m_Completions.Add(tutorialType);
        TutorialInProgress = TutorialType.Unknown;
    }

    public bool IsPlaying() => !App.TutorialDisabled && TutorialInProgress != TutorialType.Unknown;

    /// <summary>Whether the topic has any steps.</summary>
    public bool SetTutorialID(TutorialType tutorialType)
    {
        TutorialInProgress = tutorialType;
        if (Table.Tutorial.GetDatas(tutorialType) is not { Count: > 0 } steps) return false;
        TableTutorialDatas = steps;
        return true;
    }

    public void RemoveCompletion(TutorialType tutorialType) => m_Completions.Remove(tutorialType);

    public bool AnySequenceTutorialExists(int lastStep) => lastStep >= TutorialSequenceId;

    /// <summary>Null behind the last step.</summary>
    public TableTutorialData GetTutorialData(int step) => step >= 0 && step < TableTutorialDatas?.Count ? TableTutorialDatas[step] : null;
}
