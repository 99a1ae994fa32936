/*
 * Gives dictionaries with a fixed key type, value type or both a name of their own, and adds no
 * behaviour. Constructors aren't inherited, so no capacity or comparer can be passed.
 */
namespace Vantor;

[Serializable]
public class SerializeDictionaryString<T> : Dictionary<string, T>;

[Serializable]
public class SerializeDictionaryInt<V> : Dictionary<int, V>;

[Serializable]
public class SerializeDictionaryStringSprite : Dictionary<string, Sprite>;

[Serializable]
public class SerializeDictionaryStringFontAsset : Dictionary<string, FontAsset>;

[Serializable]
public class SerializeDictionarySystemLanguageString : Dictionary<SystemLanguage, string>;

[Serializable]
public class DictionaryStringString : Dictionary<string, string>;
