/// <summary>Marks a place for a creature on the battle map.</summary>
public class FormationSlot : Component;
