/// <summary>Marks the picture of an item in a layout.</summary>
public class UIItem : Component;
