/*
 * Stores boosts by key in the order they were added and decides which of them still count. Adding
 * a known key moves its end instead of making a second entry. An entry that has run out stays
 * until it is removed, so the queries for active boosts test IsActive or clear out the old ones
 * first.
 */
using Newtonsoft.Json;

/// <summary>The boosts of the player, one of each kind at most.</summary>
[JsonObject(MemberSerialization.OptIn)]
public class UserBoost : BaseUser
{
    [JsonProperty] internal readonly OrderedDictionary<string, BoostData> m_BoostDatas = [];

    public IReadOnlyDictionary<string, BoostData> BoostDatas => m_BoostDatas;

    /// <summary>More time for a boost that is there already.</summary>
    public void AddBoost(string boostKey, float durationInSeconds)
    {
        if (GetBoostData(boostKey) is { } known)
        {
            // A permanent boost has no end to move and stays permanent.
            known.ExtendDuration(durationInSeconds);
            return;
        }
        var added = new BoostData(boostKey);
        added.SetDuration(durationInSeconds);
        m_BoostDatas.Add(boostKey, added);
    }

    public void RemoveBoost(string boostKey) => m_BoostDatas.Remove(boostKey);

    /// <summary>Null when there is none.</summary>
    public BoostData GetBoostData(string boostKey) => m_BoostDatas.GetValueOrDefault(boostKey);

    public bool HasActiveBoost(string boostKey) => GetBoostData(boostKey)?.IsActive() ?? false;

    /// <summary>Returns their keys.</summary>
    public IReadOnlyList<string> RemoveExpiredBoosts()
    {
        List<string> expired = null;
        // The index moves on only past an active boost: removing the one at 0 brings the next one
        // to 0, and a step would skip it.
        for (var i = 0; i < m_BoostDatas.Count;)
        {
            var (key, boost) = m_BoostDatas.GetAt(i);
            if (boost.IsActive())
            {
                i++;
                continue;
            }
            (expired ??= []).Add(key);
            m_BoostDatas.RemoveAt(i);
        }
        return expired ?? (IReadOnlyList<string>)[];
    }

    public List<BoostData> GetActiveBoosts()
    {
        RemoveExpiredBoosts();
        return [.. m_BoostDatas.Values];
    }

    /// <summary>
    /// Leaves expired ones in place, so that RemoveExpiredBoosts can still return their keys.
    /// </summary>
    public List<BoostData> GetActiveBoostsByType(BoostType type) =>
        [.. m_BoostDatas.Values.Where(boost => boost.IsActive() && boost.TableBoostData.type == type)];
}
