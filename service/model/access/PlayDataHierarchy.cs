using System.Collections.Concurrent;
using System.Reflection;

namespace KOL.Base;

public enum PlayDataHierarchyItemType
{
    GroupStart = 0,
    GroupEnd = 1,
    Field = 2,
}

/// <summary>The beginning or the end of a group or field.</summary>
public class PlayDataHierarchyItem
{
    public string Name { get; init; }
    /// <summary>With the names of all that it stands in, joined by dots.</summary>
    public string FullName { get; init; }
    /// <summary>The block that a group is stored in.</summary>
    public string CategoryId { get; init; }
    public PropertyInfo Property { get; init; }
    public int StartIndexOnList { get; init; }
    public bool IsGroup { get; init; }
    public bool IsStart { get; init; }
    public int Depth { get; init; }

    public PlayDataHierarchyItemType ItemType => !IsGroup ? PlayDataHierarchyItemType.Field : IsStart ? PlayDataHierarchyItemType.GroupStart : PlayDataHierarchyItemType.GroupEnd;
}

/// <summary>A player's data as a flat list of its members.</summary>
class PlayDataHierarchy
{
    public const string Root = "default";

    static readonly ConcurrentDictionary<Type, PlayDataHierarchy> known = [];

    public List<PlayDataHierarchyItem> Items { get; } = [];
    /// <summary>The first and the last entry of each path.</summary>
    public Dictionary<string, (int Start, int End)> Places { get; } = [];

    public static PlayDataHierarchy Of(Type userGameDataType) => known.GetOrAdd(userGameDataType, static type => new PlayDataHierarchy(type));

    /// <summary>The groups that are being added, each within the one before it.</summary>
    readonly Stack<Type> around = [];

    PlayDataHierarchy(Type userGameDataType) => Add(new PlayDataHierarchyItem { Name = Root, FullName = Root, CategoryId = Root, IsGroup = true, IsStart = true }, userGameDataType);

    void Add(PlayDataHierarchyItem start, Type type)
    {
        Items.Add(start);
        if (typeof(KolPlayData).IsAssignableFrom(type)) AddMembers(start, type);
        Places.Add(start.FullName, (start.StartIndexOnList, Items.Count));
        Items.Add(new PlayDataHierarchyItem { Name = start.Name, Property = start.Property, IsGroup = start.IsGroup, StartIndexOnList = start.StartIndexOnList });
    }

    void AddMembers(PlayDataHierarchyItem parent, Type type)
    {
        if (around.Contains(type)) throw new InvalidOperationException($"{around.Peek().Name}.{parent.Property.Name} stands in a {type.Name} and is one itself, without end. Make it a list.");
        around.Push(type);
        foreach (var property in type.GetProperties())
        {
            if (KolTypeCache.GetDataAccessAttr(property) is not { } attribute) continue;
            var isGroup = attribute is PlayDataAttribute;
            attribute.StartOrder = Items.Count;
            Add(new PlayDataHierarchyItem
            {
                Name = attribute.Name,
                FullName = $"{parent.FullName}.{attribute.Name}",
                CategoryId = isGroup ? Inside(parent.CategoryId, attribute.Name) : parent.CategoryId,
                Property = property,
                StartIndexOnList = Items.Count,
                IsGroup = isGroup,
                IsStart = true,
                Depth = parent.Depth + 1,
            }, property.PropertyType);
            attribute.EndOrder = Items.Count - 1;
        }
        around.Pop();
    }

    /// <summary>The id of a category within another one.</summary>
    public static string Inside(string categoryId, string name) => categoryId is null or Root ? name : $"{categoryId}.{name}";
}
