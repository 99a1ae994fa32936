/*
 * Tints the listed labels and images with one of two colours whenever Toggler applies its state.
 * The choice follows _Toggle, so _inverseSelf swaps the colours, and empty entries are skipped.
 */
namespace UI;

/// <summary>Colours texts and images.</summary>
public class ColorToggler : Toggler
{
    public Color colorDisabled = new(0.5f, 0.5f, 0.5f);
    public Color colorEnabled = Color.White;
    public Label[] texts = [];
    public Image[] images = [];

    public override void Apply()
    {
        base.Apply();
        var color = _Toggle ? colorEnabled : colorDisabled;
        foreach (var text in texts)
            if (text != null) text.Tint = color;
        foreach (var image in images)
            if (image != null) image.Tint = color;
    }
}
