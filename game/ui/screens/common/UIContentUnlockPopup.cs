public class UIContentUnlockPopupParam;

/// <summary>Says that something new is open.</summary>
public partial class UIContentUnlockPopup : BaseUIPopup<UIContentUnlockPopupParam>;
