/// <summary>The wheel of nets. Its pointer stops at the one that is thrown.</summary>
public partial class UICaptureSpin : Component
{
    /// <summary>A way to come to rest.</summary>
    /// <param name="debug">What it is like.</param>
    /// <param name="idle">Seconds before it begins.</param>
    public readonly record struct SpinData(string debug, float idle, float duration, Curve curve);

    /// <summary>So far the pointer turns. Its first moment must not tell where it will stop.</summary>
    const float Turn = 1217;

    /// <summary>Turns to the result.</summary>
    public Transform offset;
    public Transform pointer;
    public UICaptureSpinElement[] uiElements;

    public float speed = 1;
    public SpinData[] spinDatas =
    [
        new("evenly", 0, 1.6f, new Curve(new CurveKey(0, 0, Out: 2.6f), new CurveKey(1, 1))),
        new("creeps over the last border", 0, 1.6f, new Curve(new CurveKey(0, 0, Out: 3), new CurveKey(0.7f, 0.967f, 0.06f, 0.06f), new CurveKey(1, 1))),
        new("goes too far and falls back", 0, 1.6f, new Curve(new CurveKey(0, 0, Out: 2.8f), new CurveKey(0.8f, 1.02f), new CurveKey(1, 1))),
    ];

    /// <summary>One for each of them.</summary>
    public float[] weights = [5, 3, 2];
    public bool clockwise = true;

    Routine m_Spinning;

    public void Initialize()
    {
        for (var i = 0; i < uiElements.Length; i++)
        {
            uiElements[i].SceneObject.Active = true;
            uiElements[i].Transform.LocalRotation = AngleOf(i);
            uiElements[i].Initialize(Table.FieldCaptureSpin.Values[i]);
        }
    }

    public void SetSpinResult(int index) => offset.LocalRotation = AngleOf(index);

    /// <summary>Comes to rest at the result.</summary>
    public void Spin() => m_Spinning = StartRoutine(ComeToRest(GetRandomSpinData()));

    public bool IsSpinning() => m_Spinning is { IsRunning: true };

    public SpinData GetRandomSpinData() => UtilRandom.Range(spinDatas, weights);

    IEnumerator<Wait> ComeToRest(SpinData spin)
    {
        yield return Wait.UnscaledSeconds(spin.idle);
        var piece = 0;
        yield return Tween.Value(clockwise ? Turn : -Turn, 0, spin.duration / speed, Show).Ease(spin.curve).On(pointer).Unscaled();

        void Show(float angle)
        {
            pointer.LocalRotation = angle;
            var passed = (int)MathF.Round(angle / AngleOf(1));
            if (passed != piece) SoundManager.Instance.OnPlay(SoundKey.Sound_Common_Typewrite);
            piece = passed;
        }
    }

    float AngleOf(int index) => 360f / uiElements.Length * index;
}
