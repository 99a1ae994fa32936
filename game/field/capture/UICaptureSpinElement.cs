/*
 * Shows one table row as a wedge of the wheel, with the icon and the colour both taken from the
 * row's net type.
 */
using KOL.Vantor.Table;

/// <summary>One net of the wheel.</summary>
public partial class UICaptureSpinElement : Component
{
    public Image imageIcon;
    [MayBeMissing] public UIText textName;
    public Image imageGround;

    public TableFieldCaptureSpinData TableFieldCaptureSpinData { get; private set; }

    /// <summary>
    /// Runs again whenever the wheel is initialized, as after a paid retry; it only overwrites, so
    /// repeating it does no harm.
    /// </summary>
    public void Initialize(TableFieldCaptureSpinData tableFieldCaptureSpinData)
    {
        TableFieldCaptureSpinData = tableFieldCaptureSpinData;
        imageIcon.Sprite = ResourceManager.GetNetIconSprite(tableFieldCaptureSpinData.netType);
        imageGround.Tint = UICaptureSpin.ColorOf(tableFieldCaptureSpinData.netType);
    }
}
