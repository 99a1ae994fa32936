/// <summary>A button that turns grey while what it offers is not to be had. It can still be pressed.</summary>
public class ButtonGrayscale : Button
{
    public void SetEnable(bool isAvailable) => Target.SetMaterial(isAvailable ? null : ResourceManager.UIGrayscale);
}
