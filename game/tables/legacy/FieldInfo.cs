/*
 * Describes one column as plain data; ITable<T>.Import reads only its name, to match it with a
 * field.
 */
namespace Vantor.Table;

/// <summary>A column of a sheet.</summary>
[Serializable]
public class FieldInfo
{
    public string name = "";
    public BasicFieldType type;
    public string enumName = "";
    public bool skip;
    public bool isList;
    public bool is2DList;
    public bool isCustom;
}
