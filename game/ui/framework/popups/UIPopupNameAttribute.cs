/// <summary>The field names the template of a popup.</summary>
[AttributeUsage(AttributeTargets.Field)]
public sealed class UIPopupNameAttribute : Attribute;
