namespace Engine;

/// <summary>A key that went down or repeats, or a text that was typed.</summary>
public readonly record struct Stroke(Key Key, string Text);
