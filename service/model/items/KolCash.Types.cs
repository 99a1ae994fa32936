/*
 * Finds the concrete cash classes among ServiceTypes.All at first use and keeps the kinds and
 * their names for each. The lookups throw for a class that isn't there, such as an abstract one.
 */
namespace KOL.Base;

public abstract partial class KolCash
{
    /// <summary>
    /// Lazy keeps a failure too: if one class can't be read, every later lookup throws the same
    /// error.
    /// </summary>
    static readonly Lazy<Dictionary<Type, (Type Kinds, string[] Names)>> _cashTypes = new(ReadCashTypes);

    /// <summary>Each class of cash with the enumeration of its kinds.</summary>
    public static IEnumerable<(Type Cash, Type Kinds)> GetCashes() => _cashTypes.Value.Select(pair => (pair.Key, pair.Value.Kinds));

    public static Type GetCashType(Type cash) => _cashTypes.Value[cash].Kinds;

    /// <summary>
    /// Fill makes CashValues this long and Receive uses a kind's number as the index, so kinds must
    /// run from 0 without gaps: numbered 1 and 2, the length is 2 and index 2 is out of range.
    /// </summary>
    public static int GetCashTypeCount(Type cash) => _cashTypes.Value[cash].Names.Length;

    public static int GetCashTypeCount<T>() where T : KolCash => GetCashTypeCount(typeof(T));

    /// <summary>The names of the kinds.</summary>
    public static string[] GetCashTypeEnumString(Type cash) => _cashTypes.Value[cash].Names;

    static Dictionary<Type, (Type, string[])> ReadCashTypes() => ServiceTypes.All
        .Where(type => type is { IsAbstract: false, IsGenericType: false } && type.IsSubclassOf(typeof(KolCash)))
        .ToDictionary(type => type, type =>
        {
            // Needs a class derived directly from KolCash<T>; a base without type arguments gives
            // an empty array, and the index fails.
            var kinds = type.BaseType!.GenericTypeArguments[0];
            // GetValues sorts by number, not by place in the source, so with kinds numbered from 0
            // each name stands at its kind's index.
            var names = Enum.GetValues(kinds).Cast<object>().Select(kind => kind.ToString()).ToArray();
            return names.Length > 0 ? (kinds, names) : throw new InvalidOperationException("Cash type enum must have more than one enum value.");
        });
}
