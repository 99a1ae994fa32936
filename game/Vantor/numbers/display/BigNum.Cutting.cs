namespace Vantor;

public partial struct BigNum
{
    /// <summary>Drops what follows the decimal point of the whole number.</summary>
    public BigNum Truncate()
    {
        if (u >= 11)
            return this;
        double whole = u == 0 ? v + Math.CopySign(Tolerance, v) : WithoutNoise(UpScale(v, u));
        v = Math.Truncate(whole);
        u = 0;
        return this;
    }

    /// <summary>Keeps so many decimals of the value; the unit stays.</summary>
    public BigNum CutOff(int cutter, CUTOFF_TYPE type)
    {
        double scale = Math.Pow(10, cutter);
        double scaled = WithoutNoise(_value * scale);
        v = type switch
        {
            CUTOFF_TYPE.Ceil => Math.Ceiling(scaled),
            CUTOFF_TYPE.Round => Math.Round(scaled),
            CUTOFF_TYPE.Floor => Math.Floor(scaled),
            _ => throw new ArgumentOutOfRangeException(nameof(type)),
        } / scale;
        return this;
    }

    /// <summary>Keeps so many significant digits of the value.</summary>
    public BigNum CutOffLiveDigit(int liveDigit, CUTOFF_TYPE type)
    {
        int cutter = _GetCutterLiveDigit(liveDigit);
        return cutter < 1 ? this : CutOff(cutter, type);
    }

    public void _CutOffLiveDigit()
    {
        int liveDigit = BigNumSetting.InUse.LiveDigit;
        if (liveDigit != 0)
            CutOffLiveDigit(liveDigit, CUTOFF_TYPE.Floor);
    }

    public int _GetCutterLiveDigit(int liveDigit) => Math.Max(0, liveDigit - BigNumEx.GetDigitCount(_value));

    // 1.15 × 100 is 114.99999999999999. A decimal keeps the fifteen digits that can be trusted.
    static double WithoutNoise(double value) => Math.Abs(value) < 1e15 ? (double)(decimal)value : value;
}
