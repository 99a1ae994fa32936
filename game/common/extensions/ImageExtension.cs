/// <summary>
/// Assigns a material only when it differs from the current one, so that repeated calls don't run
/// the setter again.
/// </summary>
public static class ImageExtension
{
    public static void SetMaterial(this Graphic graphic, Material material)
    {
        if (graphic.Material != material) graphic.Material = material;
    }
}
