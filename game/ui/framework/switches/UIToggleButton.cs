/// <summary>Hears which state the player asks for.</summary>
public delegate void UIToggleButtonHandler(bool isOn);

/// <summary>A switch with a knob. A touch only asks its owner, who then sets it.</summary>
public class UIToggleButton : Component
{
    public Image ImageBG;
    public RectTransform OffsetHandle;
    public Color On = new Color32(50, 212, 37);
    public Color Off = new Color32(242, 51, 49);
    public float TweenDuration = 0.2f;
    public bool isOn;
    public UIToggleButtonHandler toggleHandler;

    public void Initialize(bool isOn, UIToggleButtonHandler handler)
    {
        toggleHandler = handler;
        SetToggle(isOn, instant: true);
    }

    public void SetToggle(bool isOn, bool instant)
    {
        this.isOn = isOn;
        ImageBG.KillTweens();
        OffsetHandle.KillTweens();

        var color = isOn ? On : Off;
        var leftEdge = OffsetHandle.LocalPosition.X + OffsetHandle.Rect.Left;
        var side = new Vector2(isOn ? 1 : 0, 0.5f);
        OffsetHandle.Place = OffsetHandle.Place with { Pivot = side, AnchorMin = side, AnchorMax = side, Position = Vector2.Zero };
        if (instant)
        {
            ImageBG.Tint = color;
            return;
        }
        // It sets out from where it was seen.
        OffsetHandle.LocalPosition = OffsetHandle.LocalPosition with { X = leftEdge - OffsetHandle.Rect.Left };
        OffsetHandle.SlideTo(Vector2.Zero, TweenDuration).Unscaled();
        ImageBG.TintTo(color, TweenDuration).Unscaled();
    }

    public void OnTouch() => toggleHandler?.Invoke(!isOn);

    public void Release() => toggleHandler = null;
}
