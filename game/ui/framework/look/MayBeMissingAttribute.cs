/// <summary>A field that layouts may leave empty. All others of a widget are asked for when the templates are checked.</summary>
[AttributeUsage(AttributeTargets.Field)]
public sealed class MayBeMissingAttribute : Attribute;
