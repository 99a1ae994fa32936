/// <summary>Where the objects of a skill action appear.</summary>
public enum SpawnPosition
{
    Self = 0,
    Target = 1,
    Ground = 2,
}
