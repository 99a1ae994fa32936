namespace qo;

/// <summary>Marks for an editor of fields. The running game doesn't read them.</summary>
[AttributeUsage(AttributeTargets.Field)]
public class ReadOnlyOnRuntimeAttribute : Attribute;

[AttributeUsage(AttributeTargets.Field)]
public class ReadOnlyOnEditorAttribute : Attribute;

[AttributeUsage(AttributeTargets.Field)]
public class BeginReadOnlyAttribute : Attribute;

[AttributeUsage(AttributeTargets.Field)]
public class EndReadOnlyAttribute : Attribute;
