using Newtonsoft.Json;

namespace qo;

/// <summary>The field is a choice among the items of a list that another member of its object holds.</summary>
[AttributeUsage(AttributeTargets.Field)]
public class DropdownAttribute : Attribute
{
    public delegate string GetItemNameCallback(object baseMaster, object obj);

    static readonly GetItemNameCallback defaultNamer = NameOf;

    public Type Type;

    // Paths that ReflectionSystem reads: to the list, and inside an item to its name and index.
    public string ListPath;
    public string ItemNameProperty = "";
    public string ItemIndexProperty = "";

    public List<object> List = [];
    public int SelectedID = -1;
    public GetItemNameCallback GetItemName;

    public DropdownAttribute(string listPath)
    {
        ListPath = listPath;
        GetItemName = defaultNamer;
    }

    public DropdownAttribute(string listPath, string ItemNameProperty) : this(listPath)
    {
        this.ItemNameProperty = ItemNameProperty;
        GetItemName = (baseMaster, obj) => ReflectionSystem.GetValue(baseMaster, obj, ItemNameProperty)?.ToString();
    }

    public DropdownAttribute(string listPath, string ItemNameProperty, string ItemIndexProperty) : this(listPath, ItemNameProperty) =>
        this.ItemIndexProperty = ItemIndexProperty;

    static string NameOf(object baseMaster, object master) => master switch
    {
        SceneObject o => o.Name,
        EngineObject o => o.ToString(),
        string text => text,
        null => null,
        _ when master.GetType().IsPrimitive => master.ToString(),
        _ => JsonConvert.SerializeObject(master),
    };
}
