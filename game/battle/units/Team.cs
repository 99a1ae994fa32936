/// <summary>The sides of a battle.</summary>
[Flags]
public enum Team
{
    Nothing = 0,
    Player1 = 2,
    Player2 = 4,
    Everything = -1,
}
