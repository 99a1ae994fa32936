/// <summary>A map of the field: its ground, and who and what is placed on it.</summary>
public class FMData
{
    /// <summary>The template of the ground.</summary>
    public string prefabName;
    public List<FMObjectData> fieldObjects = [];
    public int version = 1;
    public string createdDate;
    public string modifiedDate;
}
