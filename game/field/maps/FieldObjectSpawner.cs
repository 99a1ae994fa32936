/*
 * Ties a place to its row in the field object table by key and picks an icon name from the row's
 * type and function; the row is looked up at each read, so a changed key shows at once.
 */
using KOL.Vantor.Table;

/// <summary>Marks a place of a field for whoever draws maps.</summary>
public class FieldObjectSpawner : Component
{
    public string fieldObjectKey;

    public FieldObjectData FieldObjectData { get; set; }

    public FieldActor Actor { get; set; }

    /// <summary>Null for a key without a row.</summary>
    public TableFieldObjectData Data => Table.FieldObject?.GetData(fieldObjectKey);

    /// <summary>
    /// An Npc whose function is neither Dialogue nor Battle gets null, not Img_Unknown.
    /// </summary>
    public string Icon => Data switch
    {
        null => "Img_Unknown",
        { objType: ObjectiveType.Start } => "Img_Start",
        { objType: ObjectiveType.Npc, funcType: ObjectiveFunctionType.Dialogue } => "Img_Npc_Dialogue",
        { objType: ObjectiveType.Npc, funcType: ObjectiveFunctionType.Battle } => "Img_Npc_Battle",
        { objType: ObjectiveType.Wild or ObjectiveType.WildForce } => "Img_Wild",
        { objType: ObjectiveType.Platform } => "Img_Platform",
        _ => null,
    };

    public void SetPosition(Vector3 position) => Transform.Position = position;
}
