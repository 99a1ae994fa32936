/// <summary>A creature in battle.</summary>
public class Creature : Component;
