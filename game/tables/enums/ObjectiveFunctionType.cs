/// <summary>What the player can do with an object of the field.</summary>
public enum ObjectiveFunctionType
{
    None = 0,
    Battle = 1,
    Capture = 2,
    Dialogue = 3,
}
