public class ClassSchema : DataSchema
{
    public Type Owner_ClassType;
    public string ClassName;
}
