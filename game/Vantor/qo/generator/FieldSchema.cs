/// <summary>A property of a data class, as the generator of implementations sees it.</summary>
public class FieldSchema
{
    public string OwnerType;
    public string AttributeName;
    public string AttributeValue;
    public Type PropertyType;
    public string propertyName;
    public bool IsGetVirtual;
    public bool IsSetVirtual;
}
