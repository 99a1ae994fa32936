namespace Vantor;

/// <summary>Marks fields that the authoring tools fill in. The running game doesn't read them.</summary>
[AttributeUsage(AttributeTargets.Field)]
public abstract class AttachPropertyAttribute : Attribute;

public class GetComponentAttribute : AttachPropertyAttribute;

public class FindObjectOfTypeAttribute : AttachPropertyAttribute;

public class AddComponentAttribute : AttachPropertyAttribute;

public class GetComponentInChildrenAttribute : AttachPropertyAttribute
{
    public GetComponentInChildrenAttribute(bool includeInactive = false) => IncludeInactive = includeInactive;
    public GetComponentInChildrenAttribute(string childName) => ChildName = childName;

    public bool IncludeInactive { get; }
    public string ChildName { get; }
}
