/*
 * Shows the ways an image can fill its space: frames that stretch or repeat, bars that fill from
 * four sides, radial clocks, and a picture that keeps its proportions. Open lays them out, and two
 * small components keep them moving. Stretches changes an object's size, Fills changes the fill of
 * the Image beside it, and both take their value straight from the running time.
 */
namespace Gallery;

public class ImagesPage : GalleryPage
{
    static readonly Color dark = Color.Hex("#4a3b32");

    static readonly (ImageFill Fill, string Name, string Tint)[] bars =
    [
        (ImageFill.FromLeft, "from the left", "#ff7a59"),
        (ImageFill.FromRight, "from the right", "#4fb0ff"),
        (ImageFill.FromBottom, "from the bottom", "#3fc9a0"),
        (ImageFill.FromTop, "from the top", "#b07aff"),
    ];

    public override string Hint => "Frames stretch or repeat their middle, bars fill from each side, clocks run around.";

    public override void Open(SceneObject stage, SceneObject canvas)
    {
        canvas.Add(Framed("Panel", repeats: false, Place.At(0.25f, 0.66f, 480, 240)));
        canvas.Add(Framed("Bricks", repeats: true, Place.At(0.75f, 0.66f, 480, 240)));

        // The bars stand 58 apart from 236 down to 62, in the order of the array.
        for (var i = 0; i < bars.Length; i++) canvas.Add(Bar(i, Place.BottomLeft(380, 44).Offset(60, 236 - i * 58)));
        for (var i = 0; i < 3; i++) canvas.Add(Clock(Place.Bottom(140, 140).Offset(-60 + i * 170, 100), i));
        // The pale image fills the whole changing area, so one can see how much of it the leaf
        // leaves free to keep its shape.
        canvas.Add(new SceneObject("Undistorted", Place.BottomRight(200, 200).Offset(-60, 70))
        {
            new Image { Tint = new Color(1, 1, 1, 0.5f) },
            new Image { Sprite = Assets.Load<Sprite>("Leaf"), KeepsShape = true },
            new Stretches { Small = new Vector2(70, 70) },
        });
    }

    static SceneObject Framed(string sprite, bool repeats, Place place) => new(sprite, place)
    {
        new Image { Sprite = Assets.Load<Sprite>(sprite), Repeats = repeats },
        new Stretches { Small = new Vector2(120, 90) },
    };

    /// <summary>
    /// The bar's number is also its phase, so the four don't fill in step. The inset of 5 leaves
    /// the dark bar behind showing as a rim.
    /// </summary>
    static SceneObject Bar(int number, Place place)
    {
        var (fill, name, tint) = bars[number];
        var bar = Assets.Load<Sprite>("Bar");
        return new SceneObject(name, place)
        {
            new Image { Sprite = bar, Tint = dark },
            new SceneObject("Filling", Place.Fill.Inset(5)) { new Image { Sprite = bar, Tint = Color.Hex(tint), Fill = fill }, new Fills { Phase = number } },
            new SceneObject("Name", Place.Fill) { new Label { Text = name, Size = 20, Bold = true, Outline = dark } },
        };
    }

    /// <summary>
    /// The clocks start at 0, 90 and 180 degrees, and only the middle one runs counterclockwise.
    /// The dim leaf behind shows the part not yet filled.
    /// </summary>
    static SceneObject Clock(Place place, int turn) => new("Clock", place)
    {
        new Image { Sprite = Assets.Load<Sprite>("Leaf"), Tint = new Color(0.45f, 0.45f, 0.5f) },
        new SceneObject("Hand", Place.Fill) { new Image { Sprite = Assets.Load<Sprite>("Leaf"), Fill = ImageFill.Radial, FillStart = turn * 90, FillClockwise = turn != 1 }, new Fills { Phase = turn } },
    };

    class Fills : Component
    {
        public float Phase;

        /// <summary>
        /// Swings between -0.1 and 1.1 in about 5.2 seconds. Going past 0 and 1 gives each round a
        /// moment at the empty and at the full end.
        /// </summary>
        protected override void EachFrame() => Get<Image>().FillAmount = 0.5f - 0.6f * MathF.Cos((float)Time.Now * 1.2f + Phase);
    }

    class Stretches : Component
    {
        public Vector2 Small;
        Vector2 large;

        /// <summary>
        /// The size from the layout has to be read before the first change, as every later size is
        /// worked out from it.
        /// </summary>
        protected override void WhenStarted() => large = SceneObject.RectTransform.Size;

        protected override void EachFrame()
        {
            var time = (float)Time.Now;
            // A factor of 0 gives the large size and 1 the small one. Width takes about 6.3
            // seconds for a round and height about 3.9, so the proportions keep changing too.
            SceneObject.RectTransform.Size = large - (large - Small) * new Vector2(0.5f - 0.5f * MathF.Cos(time), 0.5f - 0.5f * MathF.Cos(time * 1.6f));
        }
    }
}
