/*
 * A mutable pair, copied on assignment, so a changed copy must be stored back into its list.
 */
namespace Vantor;

public struct KeyValueData<K, V>(K k, V v)
{
    public K Key = k;
    public V Value = v;
}
