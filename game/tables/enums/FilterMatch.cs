/// <summary>Whether those that pass the test stay or go.</summary>
public enum FilterMatch
{
    Include = 0,
    Exclude = 1,
}
