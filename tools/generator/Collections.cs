namespace KOL.Vantor;

// What the shared files use of the game's collections.
public class SerializeDictionaryInt<V> : Dictionary<int, V>;

public class SerializeList<T> : List<T>;
