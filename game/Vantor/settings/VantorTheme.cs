/*
 * Keeps the font and the scales, curves and durations of buttons in one asset. The static
 * properties pass on the fields of Instance, so they need the asset to exist, and a change to a
 * field shows at the next read.
 */
namespace Vantor;

/// <summary>How buttons feel when they are pressed and let go.</summary>
public class VantorTheme : AssetSingleton<VantorTheme>
{
    /// <summary>None for the usual one.</summary>
    public FontAsset fontAsset;
    public Material fontMaterial;
    public Vector3 buttonInScale = new(0.96f);
    public Vector3 buttonOutScale = Vector3.One;
    public Curve buttonInCurve = Curve.Straight;
    /// <summary>
    /// Rises to 2 halfway and settles at 1. Taken as the part of the way from 0.96 to 1, the 2
    /// means 1.04: the button overshoots before it rests.
    /// </summary>
    public Curve buttonOutCurve = new((0, 0), (0.5f, 2), (1, 1));
    public float buttonInDuration = 0.1f;
    public float buttonOutDuration = 0.2f;

    public static FontAsset FontAsset => Instance.fontAsset;
    public static Material FontMaterial => Instance.fontMaterial;
    public static Vector3 ButtonInScale => Instance.buttonInScale;
    public static Vector3 ButtonOutScale => Instance.buttonOutScale;
    public static Curve ButtonInCurve => Instance.buttonInCurve;
    public static Curve ButtonOutCurve => Instance.buttonOutCurve;
    public static float ButtonInDuration => Instance.buttonInDuration;
    public static float ButtonOutDuration => Instance.buttonOutDuration;
}
