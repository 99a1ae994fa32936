/// <summary>A bar with a marker where it ends.</summary>
public class UIStageProgressInfo : Component, IWidget
{
    public RectTransform rtProgress;
    /// <summary>Fills from the left.</summary>
    public Image imageProgression;

    public SceneObject Layout() => new(nameof(UIStageProgressInfo), Place.Center(260, 40))
    {
        this,
        Look.Gauge(Place.Center(260, 26), Look.Good, part: 0).As("Fill", out imageProgression),
        new SceneObject("Marker", Place.Center(34, 34)) { new Image { Sprite = Look.Art("Star"), KeepsShape = true, TakesPointer = false } }.As(out rtProgress),
    };

    public void Refresh(float fillAmount)
    {
        imageProgression.FillAmount = fillAmount;
        var at = CalcFillAmountPosition(imageProgression);
        rtProgress.AnchoredPosition = new Vector2(at.X, at.Y);
    }

    /// <summary>The right end of what is filled, for an image about its middle.</summary>
    public static Vector3 CalcFillAmountPosition(Image image)
    {
        var rect = image.SceneObject.RectTransform;
        return new Vector3(rect.Width * (Math.Clamp(image.FillAmount, 0, 1) - 0.5f), rect.AnchoredPosition.Y, 0);
    }
}
