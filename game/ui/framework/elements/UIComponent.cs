/// <summary>
/// Adds nothing to Component but a common type to derive from.
/// </summary>
public abstract class UIComponent : Component;
