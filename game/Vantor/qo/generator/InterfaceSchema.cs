public class InterfaceSchema : DataSchema
{
    public Type Owner_InerfaceType;
    public Type Inherit_InterfaceType;
    public HashSet<Type> ImplementedInterfaces = [];
    public List<Type> Implement_InterfaceTypeLists;
    public string Inherit_InterfaceTypeName;
    public string InterfaceName;
}
