/*
 * Keeps the captures in the order they were added, as part of what is saved, and tells listeners
 * of each new one.
 */
using Newtonsoft.Json;

/// <summary>The latest captures.</summary>
[JsonObject(MemberSerialization.OptIn)]
public class UserCreatureCaptureLog : BaseUser
{
    public delegate void CreatureCaptureLogAddHandler(CreatureCaptureLogData log);

    const int Capacity = 100;

    [JsonProperty] readonly List<CreatureCaptureLogData> m_Logs = [];

    public event CreatureCaptureLogAddHandler OnCreatureCaptureLogAdded;

    public IReadOnlyList<CreatureCaptureLogData> Logs => m_Logs;

    public void Add(string creatureKey, int stageLevel, RewardData rewardData, DateTime capturedAt)
    {
        var log = new CreatureCaptureLogData(creatureKey) { stageLevel = stageLevel, rewardData = rewardData, capturedAt = capturedAt };
        // Makes room before adding: 100 logs lose the oldest one and become 100 again, and a list
        // of 120 would lose 21.
        if (m_Logs.Count >= Capacity) m_Logs.RemoveRange(0, m_Logs.Count - Capacity + 1);
        m_Logs.Add(log);
        OnCreatureCaptureLogAdded?.Invoke(log);
    }

    public void ClearAll() => m_Logs.Clear();
}
