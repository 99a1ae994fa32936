/*
 * Turns a press or drag along a track into a number between two limits, and draws that number
 * through the anchors of its fill and knob. User input and changed limits go through Value, which
 * tells the listeners only if the fitted number differs from the one before. Until the slider is
 * created the number is stored as given; WhenCreated then fits it without telling anybody.
 */
namespace Engine;

/// <summary>Chooses a number. Its children "Fill" and "Knob" follow the value inside their parents, from left to right or from the bottom up.</summary>
public class Slider : Control, IDraggable
{
    float min, max = 1, value;
    bool wholeNumbers;
    RectTransform? fill, knob;
    Vector2 grip;

    public Slider() => Transition = Transition.Color;

    public Action<float>? Changed { get; set; }

    public bool IsVertical { get; set; }

    public float Min { get => min; set => Limit(ref min, value); }
    public float Max { get => max; set => Limit(ref max, value); }
    public bool WholeNumbers { get => wholeNumbers; set => Limit(ref wholeNumbers, value); }

    /// <summary>Always inside the limits.</summary>
    public float Value
    {
        // Before creation the field may lie outside the limits, so it is fitted on reading. With
        // 50 set before Max becomes 100, the 50 is kept.
        get => Created ? value : Fit(value);
        set
        {
            var before = this.value;
            SetQuietly(value);
            if (Created && this.value != before) Listeners.Call(Changed, this.value, this);
        }
    }

    /// <summary>Without a word to anybody.</summary>
    public void SetQuietly(float wanted)
    {
        // Before it lives the limits may still follow.
        value = Created ? Fit(wanted) : wanted;
        Show();
    }

    public override void OnPointerDown(PointerEvent eventData)
    {
        base.OnPointerDown(eventData);
        if (!Interactable) return;
        // A knob stays where the finger holds it; elsewhere it jumps there.
        var held = knob is not null && knob.Rect.Contains(eventData.In(knob));
        // The offset from the knob's position to the finger, which Follow takes off again. Without
        // it the knob would jump at the first drag.
        grip = held ? eventData.In(Track) - knob!.LocalPosition.XY() : Vector2.Zero;
        if (!held) Follow(eventData);
    }

    public bool TakesDrag(PointerEvent eventData)
    {
        var moved = Vector2.Abs(eventData.Position - eventData.PressedAt);
        // A drag mostly across the slider is refused; equal parts count as along it.
        return Interactable && (IsVertical ? moved.Y >= moved.X : moved.X >= moved.Y);
    }

    public void OnBeginDrag(PointerEvent eventData) { }

    public void OnDrag(PointerEvent eventData)
    {
        if (Interactable) Follow(eventData);
    }

    protected internal override void WhenCreated()
    {
        fill = Parts.Find(SceneObject, "Fill");
        knob = Parts.Find(SceneObject, "Knob");
        if (knob?.SceneObject.Get<Graphic>() is { } graphic) Target = graphic;
        SetQuietly(value);
    }

    /// <summary>
    /// The knob's anchors are fractions of its parent, so the pointer is measured in that same
    /// rectangle.
    /// </summary>
    RectTransform Track => (knob?.SceneObject.Parent ?? SceneObject).RectTransform!;

    void Follow(in PointerEvent pointer)
    {
        var area = Track.Rect;
        var at = (pointer.In(Track) - grip - area.Min) / area.Size;
        // With limits 10 and 20, a quarter of the way along the track gives 12.5.
        Value = min + (max - min) * Math.Clamp(IsVertical ? at.Y : at.X, 0, 1);
    }

    float Fit(float wanted)
    {
        if (float.IsNaN(wanted)) return min;
        if (wholeNumbers) wanted = MathF.Round(wanted, MidpointRounding.AwayFromZero);
        // The lower limit is applied last, so it wins if the limits are crossed.
        return MathF.Max(min, MathF.Min(max, wanted));
    }

    void Limit<T>(ref T field, T limit)
    {
        field = limit;
        // Lowering Max to 5 while the value is 8 sets it to 5 and tells the listeners.
        if (Created) Value = value;
        Show();
    }

    void Show()
    {
        var part = max > min ? (value - min) / (max - min) : 0;
        // Only the far anchor of the fill moves, so it grows; both anchors of the knob move, so it
        // keeps its size.
        if (fill is not null) fill.AnchorMax = IsVertical ? new Vector2(fill.AnchorMax.X, part) : new Vector2(part, fill.AnchorMax.Y);
        if (knob is null) return;
        knob.AnchorMin = IsVertical ? new Vector2(knob.AnchorMin.X, part) : new Vector2(part, knob.AnchorMin.Y);
        knob.AnchorMax = IsVertical ? new Vector2(knob.AnchorMax.X, part) : new Vector2(part, knob.AnchorMax.Y);
    }
}
