public class UIAutoCaptureSettingPopupParam;

/// <summary>The place where the player chooses whom to catch without looking.</summary>
public partial class UIAutoCaptureSettingPopup : BaseUIPopup<UIAutoCaptureSettingPopupParam>
{
    public Toggler toggle;
    public ButtonEx buttonStart;
    public UICreatureCaptureElement[] uiElements;
}
