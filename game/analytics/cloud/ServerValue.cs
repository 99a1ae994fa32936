using Newtonsoft.Json.Linq;

/// <summary>Stands for values that only the database knows.</summary>
public static class ServerValue
{
    /// <summary>The database's time, in milliseconds since 1970.</summary>
    public static JToken Timestamp => new JObject { [".sv"] = "timestamp" };

    internal static JToken Resolve(JToken value)
    {
        if (JToken.DeepEquals(value, Timestamp)) return DateTimeOffset.UtcNow.ToUnixTimeMilliseconds();
        if (value is JObject members)
            foreach (var member in members.Properties()) member.Value = Resolve(member.Value);
        return value;
    }
}
