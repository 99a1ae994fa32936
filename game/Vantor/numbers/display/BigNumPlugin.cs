namespace Vantor;

/// <summary>How a tween moves a big number.</summary>
public class BigNumPlugin
{
    const int UpdatesPerSecond = 15;

    public static BigNumPlugin Instance { get; } = new();

    // The last step that was shown, by the tween's id.
    readonly Dictionary<string, float> dict = [];

    public void Reset(BigNumTween tween) { }

    /// <summary>Turns the way round: from the end value to where the number is now.</summary>
    public void SetFrom(BigNumTween tween, bool isRelative)
    {
        BigNum current = tween.Getter();
        tween.StartValue = isRelative ? current + tween.EndValue : tween.EndValue;
        tween.EndValue = current;
        tween.Setter(tween.StartValue);
    }

    public void SetFrom(BigNumTween tween, BigNum fromValue, bool setImmediately, bool isRelative)
    {
        if (isRelative)
        {
            BigNum current = tween.Getter();
            fromValue += current;
            tween.EndValue += current;
        }
        tween.StartValue = fromValue;
        if (setImmediately)
            tween.Setter(fromValue);
    }

    public BigNum ConvertToStartValue(BigNumTween tween, BigNum value) => value;

    public void SetRelativeEndValue(BigNumTween tween) => tween.EndValue += tween.StartValue;

    public void SetChangeValue(BigNumTween tween)
    {
        if (tween.Id != null)
            dict[tween.Id] = 0;
        tween.ChangeValue = tween.EndValue - tween.StartValue;
    }

    public float GetSpeedBasedDuration(BigNumOptions options, float unitsXSecond, BigNum changeValue) => 1 / unitsXSecond;

    public void EvaluateAndApply(BigNumTween tween, float elapsed)
    {
        bool isOver = elapsed >= tween.Duration;
        float way = tween.Ease(isOver ? 1 : elapsed / tween.Duration);
        if (!IsDue(tween, way) && !isOver)
            return;
        // The way is rounded to seven digits, so the end is given and not calculated.
        tween.Setter(isOver && way == 1 ? tween.EndValue : BigNum.Lerp(tween.StartValue, tween.StartValue + tween.ChangeValue, way));
    }

    bool IsDue(BigNumTween tween, float way)
    {
        if (tween.Id == null)
            return true;
        float step = (int)(tween.Duration * UpdatesPerSecond * way);
        if (dict.GetValueOrDefault(tween.Id) >= step)
            return false;
        dict[tween.Id] = step;
        return true;
    }
}
