namespace Engine;

/// <summary>A key that went down or repeats, or a text that was typed. Whether Shift and Control were held when it came: a frame may bring several.</summary>
public readonly record struct Stroke(Key Key, string Text, bool Shift, bool Control);
