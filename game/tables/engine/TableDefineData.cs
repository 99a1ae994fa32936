/*
 * Stores one value for each type a constant can have, and the packed constructor fills them one
 * after another from the reader. The DataField orders serve the importer and play no part in that
 * reading.
 */
using BigNum = KOL.Base.BigNum;

namespace KOL.Vantor.Table;

/// <summary>A constant of the game's rules. The orders are the numbers of the types, plus 19 for a list of them.</summary>
public partial class TableDefineData : KolDefineTableItem
{
    /// <summary>
    /// Lets the class meet the new() constraint of Table.Rows.
    /// </summary>
    public TableDefineData() { }

    /// <summary>
    /// The reader hands out values in sequence, so these calls must keep the order in which the row
    /// was packed. Each column is read, whichever type the constant has; leaving one out would
    /// shift those after it.
    /// </summary>
    internal TableDefineData(PackedReader reader)
    {
        Key = reader.String();
        BoolValue = reader.Bool();
        IntValue = reader.Int();
        FloatValue = reader.Float();
        DoubleValue = reader.Double();
        LongValue = reader.Long();
        StringValue = reader.String();
        ULongValue = reader.ULong();
        BigNumValue = reader.BigNum();
        BoolList = reader.BoolList();
        IntList = reader.IntList();
        FloatList = reader.FloatList();
        DoubleList = reader.DoubleList();
        LongList = reader.LongList();
        StringList = reader.StringList();
        ULongList = reader.ULongList();
        BigNumList = reader.BigNumList();
    }

    [DataField(0)] public override string Key { get; set; }
    [DataField(1)] public override bool BoolValue { get; set; }
    [DataField(2)] public override int IntValue { get; set; }
    [DataField(3)] public override float FloatValue { get; set; }
    [DataField(4)] public override double DoubleValue { get; set; }
    [DataField(5)] public override long LongValue { get; set; }
    [DataField(6)] public override string StringValue { get; set; }
    [DataField(7)] public override ulong ULongValue { get; set; }
    /// <summary>
    /// The number jumps from 7 to 17, and the list follows it: 17 + 19 = 36.
    /// </summary>
    [DataField(17)] public override BigNum BigNumValue { get; set; }
    /// <summary>
    /// Bool has number 1, so its list has 1 + 19 = 20.
    /// </summary>
    [DataField(20)] public override List<bool> BoolList { get; set; }
    [DataField(21)] public override List<int> IntList { get; set; }
    [DataField(22)] public override List<float> FloatList { get; set; }
    [DataField(23)] public override List<double> DoubleList { get; set; }
    [DataField(24)] public override List<long> LongList { get; set; }
    [DataField(25)] public override List<string> StringList { get; set; }
    [DataField(26)] public override List<ulong> ULongList { get; set; }
    [DataField(36)] public override List<BigNum> BigNumList { get; set; }
}
