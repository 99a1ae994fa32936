namespace Engine;

public static partial class DebugGui
{
    public static void Label(string text, DebugStyle? style = null, float width = 0, float height = 0) =>
        Add(DebugKind.Text, style ?? DebugStyle.Label, text, width, height);

    /// <returns>Whether it was pressed and let go.</returns>
    public static bool Button(string text, DebugStyle? style = null, float width = 0, float height = 0) =>
        IsClicked(Add(DebugKind.Button, style ?? DebugStyle.Button, text, width, height));

    public static bool Toggle(string text, bool isOn, DebugStyle? style = null, float width = 0, float height = 0)
    {
        var node = Add(DebugKind.Toggle, style ?? DebugStyle.Toggle, text, width, height);
        isOn ^= IsClicked(node);
        node.Value = isOn ? 1 : 0;
        return isOn;
    }

    /// <summary>One line that can be written in, until Enter or Escape or a press elsewhere.</summary>
    public static string Field(string text, DebugStyle? style = null, float width = 0, float height = 0)
    {
        var node = Add(DebugKind.Field, style ?? DebugStyle.Field, text, width, height);
        node.Stretches = width == 0 && nodes[node.Parent].IsRow;
        if (node.Id != DebugPointer.Writing) return text;
        text = DebugPointer.Write(text);
        node.Text.Set(text, node.Style);
        return text;
    }

    public static float Slider(float value, float min, float max, DebugStyle? style = null, float width = 0, float height = 0)
    {
        var node = Add(DebugKind.Slider, style ?? DebugStyle.Slider, "", width, height);
        node.Stretches = width == 0 && nodes[node.Parent].IsRow;
        if (node.Id == DebugPointer.Held) value = float.Lerp(min, max, DebugPointer.Value);
        node.Value = max == min ? 0 : Math.Clamp((value - min) / (max - min), 0, 1);
        return value;
    }

    /// <summary>Keeps the next widget of the group away from the last one.</summary>
    public static void Space(float size) => Add(DebugKind.Space, DebugStyle.None, "", size, size);

    /// <summary>Takes the room that the others leave, and so pushes what follows to the far end.</summary>
    public static void Stretch() => Add(DebugKind.Space, DebugStyle.None, "").Stretches = true;

    static bool IsClicked(DebugNode node) => node.Id == DebugPointer.Clicked;
}
