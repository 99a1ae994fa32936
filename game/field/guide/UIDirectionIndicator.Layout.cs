public partial class UIDirectionIndicator : IWidget
{
    public SceneObject Layout()
    {
        var area = new SceneObject(nameof(UIDirectionIndicator), Place.Fill)
        {
            this,
            new SceneObject("Arrow", Place.Center(56, 56)) { new Image { Sprite = Look.Art("Engage_Arrow"), TakesPointer = false } }.SwitchedOff().As(out indicatorTransform),
        };
        // The root fills its parent and serves as the area, so the arrow stays hidden for targets
        // within this widget's own rectangle.
        trackingArea = area.RectTransform;
        return area;
    }
}
