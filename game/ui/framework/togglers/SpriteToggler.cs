namespace UI;

/// <summary>Exchanges the picture of an image. It follows the state as it is, never inverted.</summary>
public class SpriteToggler : Toggler
{
    public Image image;
    public Sprite spriteOn;
    public Sprite spriteOff;

    public override void Apply()
    {
        base.Apply();
        if (image != null && spriteOn is not null && spriteOff is not null) image.Sprite = _toggle ? spriteOn : spriteOff;
    }
}
