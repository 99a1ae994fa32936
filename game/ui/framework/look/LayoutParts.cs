/// <summary>Hands parts of a layout to the fields of its screen: <c>Look.Body(place).As(out popup.textMessage)</c>.</summary>
public static class LayoutParts
{
    public static SceneObject As(this SceneObject part, out SceneObject field) => field = part;

    public static T As<T>(this T component, out T field) where T : Component => field = component;

    /// <summary>The first component of the type on it or inside.</summary>
    public static SceneObject As<T>(this SceneObject part, out T field) where T : class
    {
        field = part.InChildren<T>(inactive: true) ?? throw new InvalidOperationException($"{part.Name} has no {typeof(T).Name} inside.");
        return part;
    }

    /// <summary>The one of the child with this name: <c>Look.ItemSlot(place).As("Picture", out popup.imageIcon)</c>.</summary>
    public static SceneObject As<T>(this SceneObject part, string child, out T field) where T : class
    {
        part.Part(child).As(out field);
        return part;
    }

    public static SceneObject As(this SceneObject part, string child, out UIText field)
    {
        part.Part(child).As(out field);
        return part;
    }

    public static SceneObject As(this SceneObject part, string child, out SceneObject field)
    {
        field = part.Part(child);
        return part;
    }

    public static SceneObject As(this SceneObject part, out UIText field)
    {
        part.As(out Label label);
        field = label.SceneObject.GetOrAdd<UIRichText>();
        return part;
    }

    public static SceneObject Named(this SceneObject part, string name)
    {
        part.Name = name;
        return part;
    }

    /// <summary>Known to the tutorial by a name of content/tutorial.md.</summary>
    public static SceneObject Tagged(this SceneObject part, string name)
    {
        part.Add(new Tag());
        return part.Named(name);
    }

    /// <summary>The same for a part that keeps its own name. The mark can be switched off.</summary>
    public static SceneObject Marked(this SceneObject part, string name)
    {
        part.Add(new SceneObject(name, Place.Center(0, 0)) { new Tag { targetObject = part } }.StandsFree());
        return part;
    }

    /// <summary>What a row that asks its parts gives it.</summary>
    public static SceneObject Wide(this SceneObject part, float width)
    {
        part.GetOrAdd<LayoutHint>().Width = width;
        return part;
    }

    /// <summary>With all that is on it, about its pivot.</summary>
    public static SceneObject Scaled(this SceneObject part, float scale)
    {
        part.Transform.LocalScale = new Vector3(scale);
        return part;
    }

    /// <summary>Hidden until the toggler is on: <c>Look.Badge().ShownBy(out toggleRedDot)</c>.</summary>
    public static SceneObject ShownBy(this SceneObject part, out ActiveToggler toggler)
    {
        toggler = part.Add(new ActiveToggler { _group = [part] });
        return part.SwitchedOff();
    }

    /// <summary>Seen while the toggler is off.</summary>
    public static SceneObject HiddenBy(this SceneObject part, ActiveToggler toggler)
    {
        toggler.child.Add(part.Add(new ActiveToggler { _group = [part], _inverseSelf = true }));
        return part;
    }

    /// <summary>Keeps its place inside a parent that arranges the others, as headers, close buttons and badges do.</summary>
    public static SceneObject StandsFree(this SceneObject part)
    {
        part.GetOrAdd<LayoutHint>().StandsFree = true;
        return part;
    }

    static SceneObject Part(this SceneObject of, string name) =>
        of.Children.FirstOrDefault(child => child.Name == name) ?? throw new InvalidOperationException($"{of.Name} has no part \"{name}\".");
}
