using Newtonsoft.Json.Linq;
using Vantor;

/// <summary>The players in the order of their combat power.</summary>
public class RankingManager : Singleton<RankingManager>
{
    const string Name = "playerName", Power = "score";

    static DatabaseReference Scores => FirebaseManager.Instance.Ref.Child("scores");

    public async void SubmitScore()
    {
        try
        {
            await Scores.Child(User.Account.UserId).UpdateChildrenAsync(new JObject { [Name] = User.Account.Nickname, [Power] = CombatPower.GetPlayerPower() });
        }
        catch (Exception error)
        {
            EngineLog.Exception(error, "the player's score");
        }
    }

    /// <summary>The highest first. Whoever has no score that can be read is left out.</summary>
    public async Task<List<PlayerScore>> GetRankingsAsync(int limit)
    {
        var highest = await Scores.OrderByChild(Power).LimitToLast(limit).GetValueAsync();
        return [.. highest.Reverse().Where(static entry => entry.Child(Power).Value is not null).Select((entry, place) => new PlayerScore(entry.Key)
        {
            PlayerName = (string)entry.Child(Name).Value ?? "",
            Score = (long)entry.Child(Power).Value,
            Rank = place + 1,
        })];
    }
}
