/// <summary>Somebody or something on the map of a field.</summary>
public abstract class FieldActor : Component;
