/*
 * Draws four shapes from one renderer with different settings, each hopping above a soft shadow.
 * Standing pairs a body with its shadow, and both carry the same Stands component, set
 * differently: the body hops and stretches, the shadow keeps its place and is pressed flat.
 * Position and scale are worked out anew from the clock each frame, so whatever else sets them is
 * overwritten.
 */
namespace Gallery;

public class ShapesPage : GalleryPage
{
    static readonly Color ink = Color.Hex("#3a2f4b");

    public override string Hint => "Circles, boxes and rings with clean edges at any size, and soft shadows below them.";

    public override void Open(SceneObject stage, SceneObject canvas)
    {
        stage.Add(Standing(-4.4f, "#ff8a5c", corner: float.PositiveInfinity, fill: true));
        stage.Add(Standing(-1.5f, "#ffd166", corner: 0.4f, fill: true));
        stage.Add(Standing(1.5f, "#4ecdc4", corner: 0, fill: true));
        stage.Add(Standing(4.4f, "#ff6b9d", corner: float.PositiveInfinity, fill: false));
    }

    static SceneObject Standing(float x, string color, float corner, bool fill) => new("Shape")
    {
        new SceneObject("Shadow") { new ShapeRenderer { Size = new(2, 2), Fill = ink.WithAlpha(0.35f), Softness = 0.8f }, new Stands { At = new(x, -1.4f), Flat = 0.25f } },
        new SceneObject("Body")
        {
            new ShapeRenderer
            {
                // An endless corner rounds the square into a circle. Without fill, the colour
                // moves to a broad outline of 0.35 about a clear middle, which makes the ring.
                Size = new(2, 2),
                Corner = corner,
                Fill = fill ? Color.Hex(color) : Color.Clear,
                Outline = fill ? ink : Color.Hex(color),
                OutlineWidth = fill ? 0.1f : 0.35f,
            },
            new Stands { At = new(x, 0), Hops = true, Phase = x },
        },
    };

    class Stands : Component
    {
        public Vector2 At;
        public bool Hops;
        public float Phase, Flat = 1;

        protected override void EachFrame()
        {
            // The absolute sine turns each half wave into one hop, about 1.26 seconds long. Phase
            // is the shape's x, so the four do not hop in step.
            var hop = MathF.Abs(MathF.Sin((float)Time.Now * 2.5f + Phase));
            Transform.LocalPosition = At.WithZ() + new Vector3(0, Hops ? hop * 0.8f : 0, 0);
            // On the ground (hop 0) the body is 1.08 wide and 0.92 high; at the top (hop 1) it is
            // back to 1 by 1.
            if (Hops) Transform.LocalScale = new Vector3(1.08f - hop * 0.08f, 0.92f + hop * 0.08f, 1);
            else Transform.LocalScale = new Vector3(1, Flat, 1);
        }
    }
}
