/*
 * Collects what a command asks of other services while it runs. A KolCommandServiceCaller belongs
 * to one profile, and its methods only append messages and score changes to serviceCallData, so
 * nothing is sent from here. The lists keep the order of the calls and have to be read by whoever
 * holds the caller once the command is done.
 */
namespace KOL.Base.Test;

/// <summary>What a command wants from other services. The server sees to it; the device only notes it.</summary>
public class KolCommandServiceCall
{
    public List<UserProfileMessageData> MessagesToSend { get; set; } = [];
    public List<RankingScoreUpdateData> MyRankingScoreToUpdate { get; set; } = [];
}

/// <summary>
/// One score change for the caller's own profile. The profile isn't named in here, so it has to be
/// taken from the caller.
/// </summary>
public class RankingScoreUpdateData
{
    public UserBattleType ServiceType { get; set; }
    public string ContentId { get; set; }
    public string SeasonId { get; set; }
    public bool IsIncremental { get; set; }
    public long ChangedScore { get; set; }
    public BattleStatTag StatTag { get; set; }
    public string BoardTag { get; set; }
}

public class KolCommandServiceCaller(string profileId)
{
    /// <summary>
    /// Inside the methods the name means this field. The constructor's parameter serves only to
    /// fill it.
    /// </summary>
    public readonly string profileId = profileId;
    public readonly KolCommandServiceCall serviceCallData = new();

    /// <summary>
    /// The caller's own profile is the single receiver. The dates are passed on as they are, so an
    /// expireAt that is left out becomes 30 days from now in SendMessage.
    /// </summary>
    public void SendMessageToMe(string messageCategory, string messageType, string defaultTitle, string defaultBody, Dictionary<string, string> data, KolItemUpdate[] Rewards,
        Dictionary<string, string> localizedTitle = null, Dictionary<string, string> localizedBody = null, DateTime expireAt = default, DateTime notValidBefore = default) =>
        SendMessage(MessageReceiverType.Profile, [profileId], messageCategory, messageType, defaultTitle, defaultBody, data, Rewards, localizedTitle, localizedBody, expireAt, notValidBefore);

    /// <param name="expireAt">30 days from now unless it is given.</param>
    public void SendMessage(MessageReceiverType receiverType, string[] receiverIds, string messageCategory, string messageType, string defaultTitle, string defaultBody,
        Dictionary<string, string> data, KolItemUpdate[] Rewards, Dictionary<string, string> localizedTitle = null, Dictionary<string, string> localizedBody = null,
        DateTime expireAt = default, DateTime notValidBefore = default) => serviceCallData.MessagesToSend.Add(new UserProfileMessageData
        {
            Receiver = new MessageReceiver { Type = receiverType, Ids = receiverIds },
            Category = messageCategory,
            MessageType = messageType,
            Title = new LocalizedText { DefaultText = defaultTitle, LocalizedTextDictionary = localizedTitle },
            Body = new LocalizedText { DefaultText = defaultBody, LocalizedTextDictionary = localizedBody },
            Data = data,
            Rewards = Rewards,
            ExpireAt = expireAt == default ? DateTime.UtcNow.AddDays(30) : expireAt,
            NotValidBefore = notValidBefore,
        });

    /// <summary>
    /// Entries are not merged: two calls for the same content leave two entries, in the order of
    /// the calls. Tournament, LeagueLeaderBoard and SimpleLeaderBoard are accepted.
    /// </summary>
    public void UpdateMyScore(UserBattleType serviceType, string contentId, long changedScore, bool isIncremental, BattleStatTag statTag)
    {
        // Refused before the list is touched, so a failed call leaves no entry behind.
        if (serviceType is UserBattleType.NoRank or UserBattleType.SwapLeaderBoard) throw new ArgumentException("Invalid service type for ranking score update.", nameof(serviceType));
        // SeasonId and BoardTag are not set here and stay null.
        serviceCallData.MyRankingScoreToUpdate.Add(new RankingScoreUpdateData
        {
            ServiceType = serviceType,
            ContentId = contentId,
            StatTag = statTag,
            IsIncremental = isIncremental,
            ChangedScore = changedScore,
        });
    }
}
