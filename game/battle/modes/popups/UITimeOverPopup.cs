public class UITimeOverPopupParam;

/// <summary>The player's side has run out of time.</summary>
public partial class UITimeOverPopup : BaseUIPopup<UITimeOverPopupParam>;
