/// <summary>The field names a row of the unlock table. The tests check it.</summary>
[AttributeUsage(AttributeTargets.Field)]
public sealed class UnlockKeyAttribute : Attribute;
