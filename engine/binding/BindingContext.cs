namespace Engine;

/// <summary>What a part of the screen shows: its observable values are written into components by setters.</summary>
public abstract class BindingContext;
