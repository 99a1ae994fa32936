/*
 * Keeps a knob and a scroll view in step, in both directions. After each frame the knob's anchors
 * are set from the part of the content that is seen and its position; a press or drag reads those
 * anchors back and sets the view's position. The knob itself is not moved by the finger, but
 * follows the view. Without a knob or a view the bar does nothing of this.
 */
namespace Engine;

/// <summary>Shows how much of a scroll view is seen, and moves it. Its child "Knob" is hidden while there is nothing to scroll.</summary>
/// <remarks>It belongs to the view around it or beside it. A bar that is higher than wide scrolls up and down.</remarks>
public sealed class ScrollBar : Control, IDraggable
{
    const float ShortestKnob = 0.08f;

    RectTransform? knob;
    float grip;

    public ScrollBar() => Transition = Transition.Color;

    public ScrollView? View { get; set; }

    public override void OnPointerDown(PointerEvent eventData)
    {
        base.OnPointerDown(eventData);
        if (knob is null || View is null) return;
        var (from, to) = Ends;
        var at = PlaceOf(eventData);
        // The distance from the start of the knob to the finger. A press beside the knob takes
        // half its length, which centres it there: a knob from 0.2 to 0.5 pressed at 0.8 gets 0.15
        // and starts at 0.65.
        grip = at >= from && at <= to ? at - from : (to - from) / 2;
        Follow(at);
    }

    public void OnBeginDrag(PointerEvent eventData) { }
    public void OnDrag(PointerEvent eventData) => Follow(PlaceOf(eventData));

    protected internal override void WhenCreated()
    {
        knob = Parts.Find(SceneObject, "Knob");
        if (knob?.SceneObject.Get<Graphic>() is { } graphic) Target = graphic;
        View ??= InParents<ScrollView>(inactive: true) ?? SceneObject.Parent?.InChildren<ScrollView>(inactive: true);
    }

    protected internal override void AfterFrame()
    {
        if (knob is null || View is null) return;
        var part = Axis(View.SeenPart);
        if (knob.SceneObject.Active != part < 1) knob.SceneObject.Active = part < 1;
        if (part >= 1) return;
        // A view that shows 0.02 of its content still gets a knob of 0.08, whose start then runs
        // from 0 to 0.92.
        var length = MathF.Max(part, ShortestKnob);
        // Clamped because an elastic view can be pulled beyond its edges.
        var from = (1 - length) * Math.Clamp(Axis(View.Position), 0, 1);
        knob.AnchorMin = IsUpright ? new Vector2(knob.AnchorMin.X, from) : new Vector2(from, knob.AnchorMin.Y);
        knob.AnchorMax = IsUpright ? new Vector2(knob.AnchorMax.X, from + length) : new Vector2(from + length, knob.AnchorMax.Y);
    }

    bool IsUpright => SceneObject.RectTransform!.Height >= SceneObject.RectTransform.Width;

    (float From, float To) Ends => (Axis(knob!.AnchorMin), Axis(knob.AnchorMax));

    float Axis(Vector2 v) => IsUpright ? v.Y : v.X;

    float PlaceOf(in PointerEvent pointer)
    {
        var area = SceneObject.RectTransform!.Rect;
        return Axis((pointer.In(Transform) - area.Min) / area.Size);
    }

    void Follow(float at)
    {
        if (knob is null || View is null) return;
        var (from, to) = Ends;
        var room = 1 - (to - from);
        // A knob that fills the bar has nowhere to go, and the division below needs room above 0.
        if (room <= 0) return;
        var place = Math.Clamp((at - grip) / room, 0, 1);
        View.Position = IsUpright ? View.Position with { Y = place } : View.Position with { X = place };
    }
}
