namespace KOL.Vantor;

// What the shared files use of the game's collections.
class SerializeDictionaryInt<V> : Dictionary<int, V>;

class SerializeList<T> : List<T>;
