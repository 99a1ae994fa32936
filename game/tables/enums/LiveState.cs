/// <summary>Whether a search wants the living or the dead.</summary>
[Flags]
public enum LiveState
{
    None = 0,
    Live = 2,
    Dead = 4,
}
