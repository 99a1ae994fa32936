public partial class AimSystem
{
    /// <summary>Circles on the ground are seen from the side.</summary>
    const float Flat = 0.45f;

    static readonly Color calm = Color.Hex("#ffc93c"), eager = Color.Hex("#ff7a4d");

    /// <summary>A ring on the ground that breathes around the nearest opponent, and beats around the one that is chased.</summary>
    public static SceneObject Layout() => new(nameof(AimSystem))
    {
        new AimSystem(),
        new SceneObject("Marker")
        {
            new Animator
            {
                new AnimatorState("Near", Beat("Near", 1.2f, 1.08f, calm)) { StateChange.To("Chased").When("Selected").Blend(0.1f) },
                new AnimatorState("Chased", Beat("Chased", 0.5f, 1.2f, eager)) { StateChange.To("Near").Unless("Selected").Blend(0.1f) },
            },
            Ring("Outer", 1.3f),
            Ring("Inner", 0.95f),
        },
    };

    static Clip Beat(string name, float seconds, float wide, Color color) => new Clip(name) { Wrap = Wrap.Loop }
        .Child("Outer").Scale((0, 1, Flat), (seconds / 2, wide, wide * Flat), (seconds, 1, Flat)).Tint((0, color))
        .Child("Inner").Scale((0, 1, Flat)).Tint((0, color.WithAlpha(0.5f)));

    static SceneObject Ring(string name, float size) => new(name)
    {
        new ShapeRenderer { Size = new Vector2(size), Fill = Color.Clear, Outline = Color.White, OutlineWidth = 0.1f, SortingLayer = "UpperGround" },
    };
}
