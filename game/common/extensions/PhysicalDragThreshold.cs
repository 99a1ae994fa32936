/// <summary>Drags begin after the same distance on every screen, whatever its pixels.</summary>
public class PhysicalDragThreshold : Component
{
    const float inchToCm = 2.54f;

    public float DragThresholdCm = 0.5f;

    protected override void WhenStarted() => SetPixelDragThreshold();

    public void SetPixelDragThreshold() => CanvasInput.DragThreshold = (int)(DragThresholdCm * Screen.DotsPerInch / inchToCm);
}
