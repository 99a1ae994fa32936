/// <summary>Something that is placed on a field, for whoever only wants to know what there is.</summary>
public record FieldObjectInfo(string Key, Vector3 Position, ObjectiveType ObjectType, ObjectiveFunctionType FunctionType)
{
    public override string ToString() => $"[{Key}] Type:{ObjectType}, Function:{FunctionType}, Pos:{Position}";
}
