namespace Vantor;

/// <summary>The shape of a motion that a template chooses: a named one or a curve of its own.</summary>
public class EasingType
{
    public enum EasingKind { None, Ease, Curve }

    public EasingKind easeKind;
    public Curve curve;
    public EaseType ease;

    public static implicit operator EasingType(EaseType ease) => new() { easeKind = EasingKind.Ease, ease = ease };
    public static implicit operator EasingType(Curve curve) => new() { easeKind = EasingKind.Curve, curve = curve };
}
