using Vantor;

namespace UI;

/// <summary>Counts from nothing to a big number, in the unit of that number from the start.</summary>
public class BigNumCounter : CountingLabel<BigNum>
{
    public void Initialize() => displayText.Text = "0";

    protected override string TextAt(BigNum target, float part) => target.u == 0
        ? new BigNum(target.v * part).ToString()
        : BigNum._ToString(target.u, target.v * part, BigNumSetting.Instance.PointDigit, showUnit: true);

    protected override string TextOf(BigNum target) => target.ToString();
}
