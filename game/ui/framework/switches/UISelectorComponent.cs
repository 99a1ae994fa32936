/// <summary>
/// Adds no members of its own to UIComponent.
/// </summary>
public class UISelectorComponent : UIComponent;
