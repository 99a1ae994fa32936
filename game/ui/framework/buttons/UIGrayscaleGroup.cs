/// <summary>Turns several pictures and texts grey together: all below it unless set.</summary>
public class UIGrayscaleGroup : Component
{
    public Material materialTarget;
    [MayBeMissing] public Graphic[] graphics;

    public bool Grayscale { set => SetGrayscale(value); }

    public void SetGrayscale(bool isGrayscale)
    {
        // Turning grey off passes null, not a material remembered from before.
        foreach (var graphic in graphics) graphic.SetMaterial(isGrayscale ? materialTarget : null);
    }

    /// <summary>
    /// A snapshot: graphics added below later are left out until this is called again.
    /// </summary>
    public void LoadGraphics() => graphics = [.. SceneObject.AllInChildren<Graphic>(inactive: true)];

    protected override void WhenCreated()
    {
        materialTarget ??= ResourceManager.GetMaterial("Common_UI_Grayscale");
        // Graphics that were set beforehand stay, even an empty array.
        if (graphics is null) LoadGraphics();
    }
}
