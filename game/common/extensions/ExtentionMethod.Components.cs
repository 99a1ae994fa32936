using System.Reflection;

namespace Bremik;

public static partial class ExtentionMethod
{
    const BindingFlags OwnMembers = BindingFlags.Instance | BindingFlags.Public | BindingFlags.NonPublic | BindingFlags.DeclaredOnly;

    /// <summary>Ends the object with the frame. Logs nothing, in spite of the name.</summary>
    public static void DestroyLog(this SceneObject obj) => World.Destroy(obj);

    public static void SetActiveSelf(this SceneObject obj, bool active) => obj.Active = active;

    public static T GetSelfOrParentComponent<T>(this Component component) where T : class =>
        component.Get<T>() ?? component.InParents<T>(inactive: true);

    public static T GetSmartComponent<T>(this SceneObject obj) where T : Component, new() => obj.GetOrAdd<T>();
    public static T GetSmartComponent<T>(this Transform tm) where T : Component, new() => tm.SceneObject.GetOrAdd<T>();

    /// <summary>Takes over what the class itself declares, from a component of exactly the same class.</summary>
    public static void CopyFrom(this Component component, Component source)
    {
        var type = component.GetType();
        if (source.GetType() != type) return;
        foreach (var property in type.GetProperties(OwnMembers))
        {
            if (!property.CanWrite) continue;
            try
            {
                property.SetValue(component, property.GetValue(source));
            }
            catch (Exception error) when (error is ArgumentException or TargetException or TargetInvocationException or TargetParameterCountException)
            {
                // One that can't be read or refuses the value is left out.
            }
        }
        foreach (var field in type.GetFields(OwnMembers)) field.SetValue(component, field.GetValue(source));
    }
}
