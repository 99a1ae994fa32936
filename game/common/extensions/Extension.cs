using System.Reflection;

namespace R;

public static class Extension
{
    /// <summary>Reads an instance field, public or not, by its exact name; null when there is none.</summary>
    public static T GetFieldValue<T>(this object obj, string name) =>
        (T)obj.GetType().GetField(name, BindingFlags.Instance | BindingFlags.Public | BindingFlags.NonPublic)?.GetValue(obj);

    /// <summary>Removes the last element that equals the item.</summary>
    public static bool RemoveInverse<T>(this List<T> list, T item)
    {
        for (var i = list.Count - 1; i >= 0; i--)
        {
            if (!list[i].Equals(item)) continue;
            list.RemoveAt(i);
            return true;
        }
        return false;
    }
}
