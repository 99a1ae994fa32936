using System.Reflection;

namespace Vantor;

public partial class Util
{
    /// <summary>Copies the public properties and fields that T declares or inherits; what can't be read or written is left alone.</summary>
    public static void CopyAllTo<T>(T source, T target)
    {
        const BindingFlags Members = BindingFlags.Instance | BindingFlags.Public;
        foreach (var property in typeof(T).GetProperties(Members))
        {
            if (!property.CanRead || !property.CanWrite || property.GetIndexParameters().Length > 0) continue;
            try
            {
                property.SetValue(target, property.GetValue(source));
            }
            catch (TargetInvocationException)
            {
            }
        }
        foreach (var field in typeof(T).GetFields(Members)) field.SetValue(target, field.GetValue(source));
    }

    /// <summary>A copy of the object and of all that it refers to.</summary>
    public static T DeepClone<T>(T source)
    {
        if (!typeof(T).IsDefined(typeof(SerializableAttribute), false))
            throw new ArgumentException("The type must be serializable.", nameof(source));
        return source is null ? default : GraphCopy.Of(source);
    }
}
