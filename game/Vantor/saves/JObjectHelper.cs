/*
 * Turns objects into JSON trees, with one serializer shared by all calls.
 */
using Newtonsoft.Json;
using Newtonsoft.Json.Linq;

public static class JObjectHelper
{
    public static JsonSerializer Serializer { get; } = JsonSerializer.CreateDefault();

    public static JObject FromObject(object value) => JObject.FromObject(value, Serializer);
}
