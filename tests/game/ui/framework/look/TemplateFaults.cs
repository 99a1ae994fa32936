/*
 * Searches an object tree for mistakes that would otherwise show only in use, and returns a
 * sentence for each. Of collects the components, inactive ones too, and hands them to six checks:
 * empty fields, buttons without an action, unknown locks, clip events without a receiver, clip
 * tracks without a target, and closing animations that nothing starts. The checks read fields and
 * methods by reflection and change nothing in the tree.
 */
using System.Reflection;

namespace Tests;

/// <summary>What a template lacks of all that the classes on it need.</summary>
static class TemplateFaults
{
    const BindingFlags Own = BindingFlags.Instance | BindingFlags.Public | BindingFlags.NonPublic;

    public static IEnumerable<string> Of(SceneObject root)
    {
        var components = root.AllInChildren<Component>(inactive: true);
        // The order of the checks is the order of the sentences, and WhatIsMissingIsNamed relies
        // on it.
        return [.. components.SelectMany(EmptyFields), .. DeadButtons(components), .. components.SelectMany(UnknownLocks), .. components.SelectMany(LostEvents), .. components.SelectMany(LostTracks), .. components.OfType<Animator>().SelectMany(EndlessClose)];
    }

    static IEnumerable<string> EmptyFields(Component component) =>
        from field in component.GetType().GetFields(BindingFlags.Instance | BindingFlags.Public)
        where IsFilledByLayouts(field) && IsEmpty(field.GetValue(component))
        select $"{component} needs {field.Name}: hand it over with .As(out {field.Name})";

    /// <summary>Setters take what they find.</summary>
    static bool IsFilledByLayouts(FieldInfo field) =>
        field.DeclaringType.Assembly == typeof(Look).Assembly
        && !field.DeclaringType.IsAssignableTo(typeof(UISetter))
        && field.GetCustomAttribute<MayBeMissingAttribute>() is null
        && typeof(EngineObject).IsAssignableFrom(field.FieldType.IsArray ? field.FieldType.GetElementType() : field.FieldType);

    /// <summary>
    /// An array is empty if it is null or has a null among its items; one of length 0 passes.
    /// </summary>
    static bool IsEmpty(object value) => value is null || value is Array array && array.Cast<object>().Any(item => item is null);

    /// <summary>
    /// Null is tested first, so the table is never asked for a null key.
    /// </summary>
    static IEnumerable<string> UnknownLocks(Component component) =>
        from field in component.GetType().GetFields(BindingFlags.Instance | BindingFlags.Public)
        where field.GetCustomAttribute<UnlockKeyAttribute>() is not null
        let key = (string)field.GetValue(component)
        where key is null || Table.Unlock.Get(key) is null
        select $"{component} follows the lock \"{key}\", which has no row";

    /// <summary>One that somebody knows may get its action later.</summary>
    static IEnumerable<string> DeadButtons(List<Component> components)
    {
        // The set holds scene objects, not buttons, so a field for the object itself or for any
        // component on it spares the button.
        var known = components.Where(component => component is not Transform).SelectMany(Known).ToHashSet();
        return from button in components.OfType<Button>()
               where button.Clicked is null && !known.Contains(button.SceneObject)
               where button is not ButtonEx { popupName.Length: > 0 } and not ButtonEx { msg.Length: > 0 }
               select $"{button} does nothing when it is pressed";
    }

    /// <summary>The objects that a component of the game has a field for.</summary>
    static IEnumerable<SceneObject> Known(Component component)
    {
        if (component.GetType().Assembly != typeof(Look).Assembly) return [];
        var values = component.GetType().GetFields(Own).Select(field => field.GetValue(component));
        // A Button[] also matches EngineObject[], since arrays of classes are covariant. Other
        // values become a list of one, with null for what is no engine object, and the nulls are
        // dropped next. A component that refers to itself is left out, or a button could vouch for
        // itself.
        return values.SelectMany(value => value is EngineObject[] several ? several : [value as EngineObject])
            .Where(known => known is not null && !ReferenceEquals(known, component))
            .Select(known => known as SceneObject ?? ((Component)known).SceneObject);
    }

    /// <summary>
    /// Only the components on the player's own object count, not those of its children, and the
    /// method is matched by name alone.
    /// </summary>
    static IEnumerable<string> LostEvents(Component player) =>
        from clip in ClipsOf(player)
        from sent in clip.Events
        where !sent.IsOptional && !player.SceneObject.Components.Any(component => Has(component.GetType(), sent.Method))
        select $"clip \"{clip}\" of {player} calls {sent.Method}, which no component of its object has";

    /// <summary>
    /// A track is lost in two ways: its path leads to no object, or the object is there but Find
    /// gives null for it.
    /// </summary>
    static IEnumerable<string> LostTracks(Component player) =>
        from clip in ClipsOf(player)
        from track in clip.Tracks
        where Below(player.SceneObject, track.Path) is not { } o || track.Find(o) is null
        select $"clip \"{clip}\" of {player} moves \"{track.Path}\", but nothing there can follow it";

    /// <summary>
    /// Animators without a detector pass. For the others only the name of the parameter is looked
    /// at.
    /// </summary>
    static IEnumerable<string> EndlessClose(Animator animator)
    {
        if (animator.Behaviour<AnimatorCloseDetector>() is not null && animator.Parameters.All(parameter => parameter.Name != "Close"))
            yield return $"{animator} waits for the end of a closing animation that no trigger \"Close\" begins";
    }

    /// <summary>
    /// Other components give an empty list, so both clip checks can run over the whole tree.
    /// </summary>
    static IReadOnlyList<Clip> ClipsOf(Component player) => player switch
    {
        Animator animator => animator.Clips,
        ClipPlayer clips => clips.Clips,
        _ => [],
    };

    /// <summary>
    /// Reflection leaves out the private methods of base classes, so each class is asked for its
    /// own and then its base is asked, up to Component, which no longer counts.
    /// </summary>
    static bool Has(Type type, string method) =>
        type is not null && type != typeof(Component) && (type.GetMethods(Own | BindingFlags.DeclaredOnly).Any(found => found.Name == method) || Has(type.BaseType, method));

    /// <summary>
    /// Goes down one name at a time: "A/B" looks for the child A, then for B in it. An empty path
    /// gives the object itself, the first of several equal names wins, and once a name isn't found
    /// the null is carried to the end.
    /// </summary>
    static SceneObject Below(SceneObject o, string path) =>
        path.Split('/', StringSplitOptions.RemoveEmptyEntries).Aggregate((SceneObject)o, (at, name) => at?.Children.FirstOrDefault(child => child.Name == name));
}
