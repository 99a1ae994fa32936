/*
 * Reads constants by name, by slot or by key constant. A name goes through the table's dictionary
 * to a slot, a slot goes straight to the row, and a key constant is passed on as its slot number.
 * The row must exist, because Get returns null for an unknown name or an empty slot and the
 * getters read the property without a check. The type asked for picks the property.
 */
using BigNum = KOL.Base.BigNum;

namespace KOL.Vantor.Table;

/// <summary>A table of named constants. Each is read as the type that its row declares; no value is turned into another type.</summary>
public abstract class KolDefineDataTable<K, I>(I[] rows) : DataTable<K, I>(rows) where I : KolDefineTableItem
{
    /// <summary>
    /// Throws a NullReferenceException for a name without a row; Contains tells beforehand whether
    /// there is one.
    /// </summary>
    public bool GetBool(string key) => Get(key).BoolValue;
    public bool GetBool(ushort slot) => Get(slot).BoolValue;
    /// <summary>
    /// A key constant could also turn into its name, but this overload fits better, so the
    /// dictionary isn't searched. C isn't compared with the table's K: a constant of another key
    /// class with index 5 reads slot 5 here.
    /// </summary>
    public bool GetBool<C>(TableItemKey<C> key) => GetBool(key.Index);

    public int GetInt(string key) => Get(key).IntValue;
    public int GetInt(ushort slot) => Get(slot).IntValue;
    public int GetInt<C>(TableItemKey<C> key) => GetInt(key.Index);

    public float GetFloat(string key) => Get(key).FloatValue;
    public float GetFloat(ushort slot) => Get(slot).FloatValue;
    public float GetFloat<C>(TableItemKey<C> key) => GetFloat(key.Index);

    public double GetDouble(string key) => Get(key).DoubleValue;
    public double GetDouble(ushort slot) => Get(slot).DoubleValue;
    public double GetDouble<C>(TableItemKey<C> key) => GetDouble(key.Index);

    /// <summary>
    /// Reads a column of its own, so a constant stored as an int isn't widened to be found here.
    /// </summary>
    public long GetLong(string key) => Get(key).LongValue;
    public long GetLong(ushort slot) => Get(slot).LongValue;
    public long GetLong<C>(TableItemKey<C> key) => GetLong(key.Index);

    public string GetString(string key) => Get(key).StringValue;
    public string GetString(ushort slot) => Get(slot).StringValue;
    public string GetString<C>(TableItemKey<C> key) => GetString(key.Index);

    public ulong GetULong(string key) => Get(key).ULongValue;
    public ulong GetULong(ushort slot) => Get(slot).ULongValue;
    public ulong GetULong<C>(TableItemKey<C> key) => GetULong(key.Index);

    public BigNum GetBigNum(string key) => Get(key).BigNumValue;
    public BigNum GetBigNum(ushort slot) => Get(slot).BigNumValue;
    public BigNum GetBigNum<C>(TableItemKey<C> key) => GetBigNum(key.Index);

    /// <summary>
    /// With TableDefineData this and the other list getters hand out the row's own list, not a
    /// copy. Callers must leave it unchanged, or the constant changes for all who read it.
    /// </summary>
    public List<bool> GetBoolList(string key) => Get(key).BoolList;
    public List<bool> GetBoolList(ushort slot) => Get(slot).BoolList;
    public List<bool> GetBoolList<C>(TableItemKey<C> key) => GetBoolList(key.Index);

    public List<int> GetIntList(string key) => Get(key).IntList;
    public List<int> GetIntList(ushort slot) => Get(slot).IntList;
    public List<int> GetIntList<C>(TableItemKey<C> key) => GetIntList(key.Index);

    public List<float> GetFloatList(string key) => Get(key).FloatList;
    public List<float> GetFloatList(ushort slot) => Get(slot).FloatList;
    public List<float> GetFloatList<C>(TableItemKey<C> key) => GetFloatList(key.Index);

    public List<double> GetDoubleList(string key) => Get(key).DoubleList;
    public List<double> GetDoubleList(ushort slot) => Get(slot).DoubleList;
    public List<double> GetDoubleList<C>(TableItemKey<C> key) => GetDoubleList(key.Index);

    public List<long> GetLongList(string key) => Get(key).LongList;
    public List<long> GetLongList(ushort slot) => Get(slot).LongList;
    public List<long> GetLongList<C>(TableItemKey<C> key) => GetLongList(key.Index);

    public List<string> GetStringList(string key) => Get(key).StringList;
    public List<string> GetStringList(ushort slot) => Get(slot).StringList;
    public List<string> GetStringList<C>(TableItemKey<C> key) => GetStringList(key.Index);

    public List<ulong> GetULongList(string key) => Get(key).ULongList;
    public List<ulong> GetULongList(ushort slot) => Get(slot).ULongList;
    public List<ulong> GetULongList<C>(TableItemKey<C> key) => GetULongList(key.Index);

    public List<BigNum> GetBigNumList(string key) => Get(key).BigNumList;
    public List<BigNum> GetBigNumList(ushort slot) => Get(slot).BigNumList;
    public List<BigNum> GetBigNumList<C>(TableItemKey<C> key) => GetBigNumList(key.Index);
}
