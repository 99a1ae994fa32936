/// <summary>What descriptions of data classes and of data interfaces share.</summary>
public abstract class DataSchema
{
    public Dictionary<string, FieldSchema> FieldSchemaDatas = [];

    /// <summary>By the name of the type parameter.</summary>
    public Dictionary<string, Type[]> GenericConstraintsDic = [];

    public string Namespace;
    public string ImplName;
    public bool IsInheritKolPlayData;
    public bool IsContainsCollection;
    public bool IsGenericType;
}
