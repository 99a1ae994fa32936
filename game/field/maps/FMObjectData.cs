/// <summary>A place on a map for a row of FieldObject.</summary>
public class FMObjectData
{
    /// <summary>For whoever draws maps.</summary>
    public string objectKey;
    public Vector3Data position;
    public string fieldObjectKey;
    public Dictionary<string, object> metadata = [];
}
