// In a crowd the texts would cover each other: each gives way upwards to those that came after it.
public partial class FloatingText
{
    const float LineHeight = 1.05f;
    const float Gap = 1;
    const float GiveWaySeconds = 0.12f;

    /// <summary>The last one came last.</summary>
    static readonly List<FloatingText> shown = [];

    /// <summary>Moved by this class; within it the clip moves what is seen. Fights that nobody watches have neither.</summary>
    [MayBeMissing] public RectTransform room;
    [MayBeMissing] public RectTransform seen;

    /// <summary>Where it is seen from its own place when it has found room.</summary>
    Vector2 wanted;
    Vector2 size;
    SmoothFollow moving;

    Vector2 Spot => RectTransform.AnchoredPosition + wanted + seen.AnchoredPosition * Transform.LocalScale.X;

    void LookForRoom()
    {
        if (room == null) return;
        wanted = room.AnchoredPosition = Vector2.Zero;
        moving.Stop();
        var icon = imageIcon != null && imageIcon.SceneObject.Active ? textMessage.Size * LineHeight : 0;
        size = new Vector2(textMessage.PreferredWidth + icon, textMessage.Size * LineHeight) * Transform.LocalScale.X;
    }

    void MakeRoom()
    {
        if (room == null) return;
        var own = shown.IndexOf(this);
        for (var i = own + 1; i < shown.Count; i++)
        {
            var least = (size + shown[i].size) / 2;
            var away = Spot - shown[i].Spot;
            if (MathF.Abs(away.X) >= least.X || MathF.Abs(away.Y) >= least.Y) continue;
            wanted.Y += least.Y - away.Y + Gap;
            // Up there it may meet one that it has passed already.
            i = own;
        }
        wanted.Y = Math.Min(wanted.Y, RoomAbove());
        var at = moving.Step(room.AnchoredPosition.WithZ(), (wanted / Transform.LocalScale.X).WithZ(), GiveWaySeconds, Time.Step).XY();
        // The clip lifts it on faster than it gives way.
        room.AnchoredPosition = at with { Y = Math.Min(at.Y, RoomAbove() / Transform.LocalScale.Y) };
    }

    /// <summary>Nothing leaves the window at the top.</summary>
    float RoomAbove()
    {
        if (Camera.Main is not { } camera) return float.MaxValue;
        var top = Transform.Parent.WorldToLocal(new Vector3(0, camera.View.Max.Y, 0)).Y;
        return top - size.Y / 2 - (Spot.Y - wanted.Y);
    }

    protected override void WhenEnabled() => shown.Add(this);

    protected override void WhenDisabled() => shown.Remove(this);
}
