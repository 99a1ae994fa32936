/*
 * Makes the global JObjectHelper available in this namespace; without global:: the name would mean
 * this class itself.
 */
using Newtonsoft.Json;
using Newtonsoft.Json.Linq;

namespace Vantor;

public static class JObjectHelper
{
    public static JsonSerializer Serializer => global::JObjectHelper.Serializer;

    public static JObject FromObject(object value) => global::JObjectHelper.FromObject(value);
}
