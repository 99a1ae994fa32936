/*
 * Draws the state of a Toggler on four separate lists: texts and imagesByColor are tinted, images
 * exchange their material, and buttons become pressable or not. The choice follows _Toggle, so
 * _inverseSelf turns it round.
 */
namespace UI;

/// <summary>Greys out what is not to be had, and switches its buttons off. Disabled, it only leads its children.</summary>
public class GrayToggler : Toggler
{
    public Color colorDisabled = new(0.5f, 0.5f, 0.5f);
    public Color colorEnabled = Color.White;
    public Material matDisabled = UICanvas.matGrayScaledSprite;
    public Material matEnabled;
    public UIText[] texts = [];
    public Image[] images = [];
    public Image[] imagesByColor = [];
    public Button[] buttons = [];

    public override void Apply()
    {
        // Comes before the check of Enabled, so that the children get the state even when this one
        // draws nothing itself.
        base.Apply();
        if (!Enabled) return;
        var color = _Toggle ? colorEnabled : colorDisabled;
        foreach (var text in texts)
            if (text != null) text.color = color;
        // Only the material changes here; the tint of these images is left alone.
        foreach (var image in images)
            if (image != null) image.Material = _Toggle ? matEnabled : matDisabled;
        foreach (var image in imagesByColor)
            if (image != null) image.Tint = color;
        foreach (var button in buttons)
            if (button != null) button.Interactable = _Toggle;
    }
}
