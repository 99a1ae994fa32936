/*
 * Names the properties through which KolDefineDataTable reads a constant, one for each type and
 * one for a list of it. They are abstract, so the class that overrides them owns the backing
 * fields that ColumnFields searches for and can put a DataField order on each, as TableDefineData
 * does.
 */
using BigNum = KOL.Base.BigNum;

namespace KOL.Vantor.Table;

/// <summary>A named constant: a row that carries one value, in the property of its type.</summary>
public abstract class KolDefineTableItem : KolTableItem
{
    public abstract bool BoolValue { get; set; }
    public abstract int IntValue { get; set; }
    public abstract float FloatValue { get; set; }
    public abstract double DoubleValue { get; set; }
    public abstract long LongValue { get; set; }
    public abstract string StringValue { get; set; }
    public abstract ulong ULongValue { get; set; }
    public abstract BigNum BigNumValue { get; set; }
    public abstract List<bool> BoolList { get; set; }
    public abstract List<int> IntList { get; set; }
    public abstract List<float> FloatList { get; set; }
    public abstract List<double> DoubleList { get; set; }
    public abstract List<long> LongList { get; set; }
    public abstract List<string> StringList { get; set; }
    public abstract List<ulong> ULongList { get; set; }
    public abstract List<BigNum> BigNumList { get; set; }
}
