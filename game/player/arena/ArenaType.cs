/// <summary>There is one arena so far.</summary>
public enum ArenaType
{
    Normal,
}
