using System.Globalization;
using Newtonsoft.Json.Linq;

/// <summary>The times in a save, should the clock have been set back since. They would lie ahead, and hold up or prolong all that counts from them.</summary>
/// <remarks>When the player was last here tells by how much the clock went back: the game goes on as if no time had passed since.</remarks>
readonly struct RememberedTimes
{
    const string Form = "yyyy-MM-dd'T'HH:mm:ss.FFFFFFF'Z'";

    /// <summary>No boost lasts that long, and nothing else is planned that far ahead.</summary>
    static readonly TimeSpan farthest = TimeSpan.FromDays(366);

    readonly DateTime now;
    readonly DateTime lastPlayed;

    public RememberedTimes(JObject save)
    {
        var account = save["UserAccount"] as JObject;
        // As the account sets the clock when it starts.
        now = FixedDateTime.UtcNow + (TimeSpan.TryParse(Text(account?["userOffset"]), CultureInfo.InvariantCulture, out var offset) ? offset : default);
        lastPlayed = TimeIn(account?["lastPlayedAt"]) ?? now;
    }

    public void CatchUp(JObject save)
    {
        foreach (var value in save.Descendants().OfType<JValue>())
            if (TimeIn(value) is { } time && CaughtUp(time) is var right && right != time && !MayLieAhead(value)) value.Value = right.ToString(Form, CultureInfo.InvariantCulture);
    }

    /// <summary>When mail came and when the player began. Moved back, they would be ages ago once the clock is right again, and all mail gone.</summary>
    static bool MayLieAhead(JValue time) => time.Parent is JProperty { Name: nameof(MailData.createdAt) or nameof(UserAccount.activeTimestamp) };

    /// <summary>What is nearer to now than to the last play was remembered before the clock went wrong.</summary>
    DateTime CaughtUp(DateTime time)
    {
        var back = lastPlayed - now;
        if (back > TimeSpan.Zero && time > now + back / 2) time -= back;
        return time > now + farthest ? now : time;
    }

    static DateTime? TimeIn(JToken value) =>
        Text(value) is { Length: >= 20 } text && text[^1] == 'Z' && DateTime.TryParseExact(text, Form, CultureInfo.InvariantCulture, DateTimeStyles.AssumeUniversal | DateTimeStyles.AdjustToUniversal, out var time) ? time : null;

    static string Text(JToken value) => (value as JValue)?.Value as string;
}
