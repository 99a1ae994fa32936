/// <summary>Holds whole numbers, whatever its name says.</summary>
public class FloatProperty : IntProperty;
