/// <summary>Says that a stage is won.</summary>
public partial class UIStageClearPopup : BaseUIPopup;
