/// <summary>Who controls a side.</summary>
public enum Player
{
    User = 0,
    Computer = 1,
}
