/// <summary>What the collection book asks for.</summary>
public enum IndexMissionType
{
    /// <summary>Having got the creature so many times, however it came.</summary>
    Get = 0,
    Capture = 1,
    /// <summary>Having seen it grow up.</summary>
    Evolution = 2,
}
