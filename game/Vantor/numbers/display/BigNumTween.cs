namespace Vantor;

/// <summary>A counter that rolls up or down to a new total.</summary>
public class BigNumTween(Func<BigNum> getter, Action<BigNum> setter, BigNum endValue, float duration, string id)
{
    public Func<BigNum> Getter { get; } = getter;
    public Action<BigNum> Setter { get; } = setter;
    public float Duration { get; } = duration;

    /// <summary>With an id, the counter changes at most 15 times a second, so that its digits can be read.</summary>
    public string Id { get; } = id;

    /// <summary>From the part of the time that has passed to the part of the way, both from 0 to 1.</summary>
    public Func<float, float> Ease { get; set; } = time => time;

    /// <summary>What moves it: pause, end or await the counter here.</summary>
    public Tween Running { get; private set; }

    public BigNum StartValue { get; set; }
    public BigNum EndValue { get; set; } = endValue;
    public BigNum ChangeValue { get; set; }

    public static BigNumTween To(Func<BigNum> getter, Action<BigNum> setter, BigNum endValue, float duration, string id)
    {
        var tween = new BigNumTween(getter, setter, endValue, duration, id);
        tween.StartValue = BigNumPlugin.Instance.ConvertToStartValue(tween, getter());
        BigNumPlugin.Instance.SetChangeValue(tween);
        tween.Running = Tween.Value(0, duration, duration, tween.Update).Ease(Engine.Ease.Linear);
        return tween;
    }

    /// <summary>Shows the counter as it stands so many seconds after its start.</summary>
    public void Update(float elapsed) => BigNumPlugin.Instance.EvaluateAndApply(this, elapsed);
}
