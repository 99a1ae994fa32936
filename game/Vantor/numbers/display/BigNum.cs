/*
 * Holds the state of a big number and keeps it normalized. Constructors normalize at once; the
 * setters of v and u only mark the number dirty, and the next read through a getter rescales it,
 * so both parts can be set in turn without a rescale in between. As this is a struct, such changes
 * reach only the variable they are made on. A value below 1 stays as it is at unit 0.
 */
using Newtonsoft.Json;

namespace Vantor;

/// <summary>An idle game's amount: a value from 1 to below 1000 times 1000 to the power of a unit, which is shown as letters.</summary>
[JsonObject(MemberSerialization.OptIn)]
public partial struct BigNum : IEquatable<BigNum>, IComparable<BigNum>
{
    public const double UNIT_SCALE = 1000.0;
    public const double UNIT_INVSCALE = 0.001;

    public static readonly BigNum Zero = new(0.0);
    public static readonly BigNum OnePercent = new(0.01);
    public static readonly BigNum One = new(1.0);
    public static readonly BigNum Two = new(2.0);
    public static readonly BigNum Five = new(5.0);
    public static readonly BigNum Ten = new(10.0);
    public static readonly BigNum Rate2Per = new(100.0);
    /// <summary>
    /// Normalize puts these two in place of infinity, so MinValue is far below zero and not the
    /// smallest fraction.
    /// </summary>
    public static readonly BigNum MaxValue = new(99, uint.MaxValue);
    public static readonly BigNum MinValue = new(-99, uint.MaxValue);

    [JsonProperty("v")] double _value;
    [JsonProperty("u")] uint _unit;
    /// <summary>
    /// While this is set, _value and _unit may be out of range; only v and u are sure to be
    /// normalized.
    /// </summary>
    bool _dirty;

    public BigNum(double value) : this(value, 0) { }

    public BigNum(double value, uint unit)
    {
        _value = value;
        _unit = unit;
        Normalize();
    }

    // Without these, C# would take an integer through float, which keeps only seven digits of it.
    public BigNum(long value) : this((double)value) { }
    public BigNum(ulong value) : this((double)value) { }
    public BigNum(float value) : this((double)value) { }

    public BigNum(double value, string unitStr) : this(value, ParseUnit(unitStr)) { }
    public BigNum(BigNum num) : this(num.v, num.u) { }
    /// <summary>
    /// Scientific text that can't be parsed throws, whereas other unreadable text becomes 0.
    /// </summary>
    public BigNum(string bigNumStr) =>
        this = Util.IsScientificNotation(bigNumStr) ? FromScientific(bigNumStr) : FromString(bigNumStr);

    public double v
    {
        get { Refresh(); return _value; }
        set { _value = value; _dirty = true; }
    }

    public uint u
    {
        get { Refresh(); return _unit; }
        set { _unit = value; _dirty = true; }
    }

    /// <summary>
    /// The tolerance makes 0.00001 count as zero, also for the division, which then throws.
    /// </summary>
    public bool IsZero => BigNumEx.Approximately(v, 0, Tolerance) && u == 0;
    public bool IsOne => BigNumEx.Approximately(v, 1, Tolerance) && u == 0;
    public bool IsPositive => v > 0;
    public bool IsNegative => v < 0;

    void Refresh()
    {
        if (_dirty)
            Normalize();
    }

    void Normalize()
    {
        _dirty = false;
        // Spares the loop below from lowering the unit of a zero one step at a time.
        if (_value == 0)
            _unit = 0;
        // No division brings infinity below 1000, so it is replaced before the loops.
        if (double.IsInfinity(_value))
            this = _value > 0 ? MaxValue : MinValue;

        // 0.0005 at unit 2 becomes 0.5 at unit 1, then 500 at unit 0.
        while (Math.Abs(_value) < 1 && _unit > 0)
        {
            _value *= UNIT_SCALE;
            _unit--;
        }

        // One division at the end, so that 1,234,567 becomes exactly 1.234567.
        double scale = 1;
        // The highest unit ends the loop, so a value there may stay at 1000 or more.
        while (Math.Abs(_value / scale) >= UNIT_SCALE && _unit < uint.MaxValue)
        {
            scale *= UNIT_SCALE;
            _unit++;
        }
        _value /= scale;
    }
}
