using Newtonsoft.Json;

/// <summary>The one form of JSON in which the game keeps its own data. Members without a value are written too.</summary>
public static class JsonHelper
{
    public static JsonSerializerSettings Settings { get; } = new() { NullValueHandling = NullValueHandling.Include };

    public static string SerializeObject(object value) => JsonConvert.SerializeObject(value, Settings);

    public static object DeserializeObject(string value, Type type) => JsonConvert.DeserializeObject(value, type, Settings);
    public static T DeserializeObject<T>(string value) => JsonConvert.DeserializeObject<T>(value, Settings);

    /// <summary>Fills an object that is there already; what the text doesn't name stays.</summary>
    public static void DeserializeObjectOverwrite(string value, object obj) => JsonConvert.PopulateObject(value, obj);
}
