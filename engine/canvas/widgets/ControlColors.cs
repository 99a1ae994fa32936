namespace Engine;

/// <summary>What the states of a control do to the colour of its target.</summary>
public readonly record struct ControlColors(Color Normal, Color Highlighted, Color Pressed, Color Selected, Color Disabled)
{
    public static ControlColors Usual { get; } = new(Color.White, Gray(0.94f), Gray(0.85f), Color.White, new Color(0.72f, 0.72f, 0.72f, 0.75f));

    static Color Gray(float light) => new(light, light, light);
}
