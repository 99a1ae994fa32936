/*
 * Shows one picture under seven renderer settings, side by side, and below them sixty figures that
 * walk round three flat rings. Open builds it all, putting the sprites on the stage and their
 * names on the canvas. From then on Flashes and Circles work out each frame from the clock alone,
 * so neither keeps a state of its own.
 */
namespace Gallery;

public class SpritesPage : GalleryPage
{
    static readonly string[] figures = ["Cindle_Icon", "Mizzle_Icon", "Fernip_Icon", "Cobbo_Icon", "Pipwit_Icon", "Lullow_Icon", "Capkin_Icon", "Zizzip_Icon"];

    public override string Hint => "What can happen to a sprite's colours. Below, those lower on the map cover those higher.";

    public override void Open(SceneObject stage, SceneObject canvas)
    {
        (string Name, SpriteRenderer Sprite)[] changes =
        [
            ("as drawn", new()),
            ("tint", new() { Tint = Color.Hex("#ff9f80") }),
            ("hit", new()),
            ("grey", new() { Material = new Material("grey") { Gray = 1 } }),
            ("filled", new() { Material = new Material("filled") { FillColor = Color.Hex("#5b4b8a"), FillPhase = 1 } }),
            ("light", new() { Material = new Material("light") { Glows = true }, Tint = Color.Hex("#ffb040") }),
            ("mirrored", new() { FlipX = true }),
        ];
        for (var i = 0; i < changes.Length; i++)
        {
            // Seven entries around index 3 run from -5.1 to 5.1. The name uses the same x times
            // 100, which keeps it under its sprite.
            var x = (i - 3) * 1.7f;
            changes[i].Sprite.Sprite = Plain.Art(figures[0]);
            var shown = new SceneObject(changes[i].Name) { changes[i].Sprite };
            // The flash is tied to the entry's name, so changing that name also takes the flash
            // away.
            if (changes[i].Name == "hit") shown.Add(new Flashes());
            shown.Transform.LocalPosition = new Vector3(x, 1.5f, 0);
            stage.Add(shown);
            canvas.Add(Plain.Text(changes[i].Name, Place.Center(160, 30).Offset(x * 100, 62), 20));
        }
        for (var i = 0; i < 60; i++) stage.Add(new SceneObject("Walker") { new SpriteRenderer { Sprite = Plain.Art(figures[i % figures.Length]) }, new Circles { Phase = i } });
    }

    /// <summary>Its dark parts turn white and back.</summary>
    class Flashes : Component
    {
        protected override void EachFrame()
        {
            // Falls from 1 to -1 over 0.8 seconds: the first half fades from white, the second is
            // below zero and shows no flash.
            var left = 1 - (float)(Time.Now % 0.8) / 0.4f;
            Get<SpriteRenderer>().Dark = left > 0 ? new Color(left, left, left) : Color.Clear;
        }
    }

    class Circles : Component
    {
        public float Phase;

        protected override void EachFrame()
        {
            // Sixty walkers share one turn, each a sixtieth further on. The remainder by 3 then
            // picks the ring, with half-widths 5.4, 3.8 and 2.2.
            var t = (float)Time.Now * 0.3f + Phase * MathF.Tau / 60;
            var ring = Phase % 3;
            Transform.LocalPosition = new Vector3(MathF.Cos(t) * (5.4f - ring * 1.6f), -1.7f + MathF.Sin(t) * (1.15f - ring * 0.35f), 0);
            Transform.LocalScale = new Vector3(0.75f, 0.75f + MathF.Abs(MathF.Sin(t * 20)) * 0.06f, 1);
        }
    }
}
