/*
 * A list under its own type name, created only through the parameterless constructor.
 */
namespace Vantor;

[Serializable]
public class SerializeList<T> : List<T>;
