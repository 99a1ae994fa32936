public class UICaptureLogPopupParam;

/// <summary>The place for a list of all catches.</summary>
public partial class UICaptureLogPopup : BaseUIPopup<UICaptureLogPopupParam>
{
    public ListView scroller;
    [MayBeMissing] public ListCell cellView;
    public float elementSize = 100;
}
