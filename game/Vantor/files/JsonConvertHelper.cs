/*
 * Forwards to Json.NET from two classes of one name, told apart by namespace; the one in
 * KOL.Vantor can also indent and read into a type known only at run time.
 */
using Newtonsoft.Json;

namespace Vantor
{
    public static class JsonConvertHelper
    {
        public static string SerializeObject(object value) => JsonConvert.SerializeObject(value);

        public static T DeserializeObject<T>(string value) => JsonConvert.DeserializeObject<T>(value);
    }
}

namespace KOL.Vantor
{
    public static class JsonConvertHelper
    {
        static readonly JsonSerializerSettings indented = new() { Formatting = Formatting.Indented };

        /// <summary>
        /// Null settings leave Json.NET on its defaults.
        /// </summary>
        public static string SerializeObject(object value, bool pretty = false) => JsonConvert.SerializeObject(value, pretty ? indented : null);

        public static object DeserializeObject(string value, Type targetType) => JsonConvert.DeserializeObject(value, targetType);

        /// <summary>
        /// Indentation concerns writing, so pretty doesn't change the object that is read.
        /// </summary>
        public static T DeserializeObject<T>(string value, bool pretty = false) => JsonConvert.DeserializeObject<T>(value, pretty ? indented : null);
    }
}
