/*
 * Fills the stage with 300 small squares that wander and turn, so that many sprites overlap and
 * change their order all the time.
 */
namespace Gallery;

public class SpritesPage : GalleryPage
{
    public override string Hint => "Turning sprites: those lower on the map cover those higher.";

    public override void Open(SceneObject stage, SceneObject canvas)
    {
        for (var i = 0; i < 300; i++)
        {
            var turning = new SceneObject("Sprite " + i)
            {
                new SpriteRenderer { Sprite = Sprite.White, Size = new Vector2(0.5f, 0.5f), Tint = new Color(i % 7 / 7f, 0.6f, i % 11 / 11f) },
                new Orbits { Phase = i },
            };
            stage.Add(turning);
        }
    }

    class Orbits : Component
    {
        public float Phase;

        protected override void EachFrame()
        {
            // Phase is the sprite's index, which gives each its own point on the path and its own
            // angle.
            var t = (float)Time.Now * 0.4f + Phase;
            // The sines keep x within 5.5 and y within 2.8 of the centre.
            Transform.LocalPosition = new Vector3(MathF.Sin(t * 1.3f) * 5.5f, MathF.Sin(t * 0.7f + Phase) * 2.8f, 0);
            Transform.LocalRotation = t * 90;
        }
    }
}
