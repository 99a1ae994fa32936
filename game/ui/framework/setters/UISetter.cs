/// <summary>The base of widgets that fill several texts and images from one record. Each may be missing from a layout.</summary>
public abstract class UISetter : Component
{
    protected static void SetText(Label label, string text)
    {
        if (label != null) label.Text = text;
    }

    /// <summary>
    /// The tint stays on the label afterwards, as the overload without a color changes the text
    /// alone.
    /// </summary>
    protected static void SetText(Label label, string text, Color color)
    {
        if (label == null) return;
        label.Text = text;
        label.Tint = color;
    }

    /// <summary>
    /// Unlike the overloads for Label, this one passes an option along with the text, so that a
    /// change can be animated.
    /// </summary>
    protected static void SetText(UIText uiText, string text)
    {
        if (uiText != null) uiText.SetText(text, UIText.Option.PlayAniOnChanged);
    }

    /// <summary>
    /// Only the image is checked: a null sprite is assigned like any other.
    /// </summary>
    protected static void SetSprite(Image image, Sprite sprite)
    {
        if (image != null) image.Sprite = sprite;
    }

    protected static void SetColor(Image image, Color color)
    {
        if (image != null) image.Tint = color;
    }

    /// <summary>
    /// The data has to come before Play, so that "Idle" is started on the new skeleton and not on
    /// the one it replaces. Data given here needs an animation of that name.
    /// </summary>
    protected static void SetSkeletonData(Skeleton skeleton, SkeletonData data)
    {
        if (skeleton == null) return;
        skeleton.Data = data;
        skeleton.Play("Idle", loop: true);
    }

    protected static void SetSkin(Skeleton skeleton, string skinName)
    {
        if (skeleton != null) skeleton.Skin = skinName;
    }

    protected static void SetSkeleton(UISetterCreatureSkeleton setter, string evoKey)
    {
        if (setter != null) setter.Set(evoKey);
    }

    protected static void SetSkeleton(UISetterCreatureSkeleton setter, string creatureKey, int evo)
    {
        if (setter != null) setter.Set(creatureKey, evo);
    }

    protected static void SetToggle(Toggler toggle, bool isOn)
    {
        if (toggle != null) toggle.SetToggle(isOn);
    }

    /// <summary>
    /// One factor for all three axes: 0.5 gives (0.5, 0.5, 0.5), whatever the scale was before.
    /// </summary>
    protected static void SetLocalScale(Transform target, float scale)
    {
        if (target != null) target.LocalScale = new Vector3(scale);
    }

    /// <summary>
    /// Switches the object itself, so everything below it appears and disappears with it.
    /// </summary>
    protected static void SetActive(SceneObject obj, bool isOn)
    {
        if (obj != null) obj.Active = isOn;
    }
}
