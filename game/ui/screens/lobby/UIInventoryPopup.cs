public class UIInventoryPopupParam;

/// <summary>Room for what the player owns. Nothing leads there yet.</summary>
public partial class UIInventoryPopup : BaseUIPopup<UIInventoryPopupParam>;
