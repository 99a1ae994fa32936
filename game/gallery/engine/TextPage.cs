/*
 * Shows what labels can do: rich text, links, wrapping, shrinking, cutting off, outlines,
 * alignment and typing. Open places the samples round the canvas, mostly through Card, which puts
 * a label on a panel and lets Breathes change the panel's width so that the text has to fit itself
 * anew. The small components at the end read the clock or the pointer each frame and write to the
 * label or transform they drive. TellsLink is the one that reads a label on another object.
 */
namespace Gallery;

public class TextPage : GalleryPage
{
    static readonly Color ink = Color.Hex("#4a3b32"), dark = Color.Hex("#33402a");

    public override string Hint => "Texts wrap, shrink, shorten and are typed. Point at the underlined word.";

    public override void Open(SceneObject stage, SceneObject canvas)
    {
        canvas.Add(Card(Place.TopLeft(560, 290).Offset(40, -95), narrow: 380,
            new Label
            {
                Text = "The <b>Moss Otter</b> collects <color=orange>warm stones</color> and gives up to <size=140%><color=green>+25%</color></size> more energy to those with <u><link=\"shine\">Shine</link></u>.\n" +
                    "<b>이끼 수달</b>은 <color=orange>따뜻한 돌</color>을 모으고 동료에게 <size=140%><color=green>+25%</color></size>의 에너지를 나누어 줍니다.",
                Size = 23,
                Tint = ink,
                Align = Align.TopLeft,
            }));
        // The search for a label runs while this object is still outside the canvas and before the
        // other samples are added, so it meets the card with the link. Moved further down, it
        // could find a different label.
        canvas.Add(new SceneObject("Link", Place.TopLeft(560, 30).Offset(40, -390)) { new Label { Size = 20, Tint = dark }, new TellsLink { Of = canvas.InChildren<Label>() } });

        canvas.Add(Title("Wild creature!\n야생의 크리처!", Place.TopRight(560, 130).Offset(-40, -95)));
        canvas.Add(Alignments(Place.TopRight(560, 150).Offset(-40, -235)));

        // With wrapping off, the text can only answer a narrower card by shrinking, from 34 down
        // to 18.
        canvas.Add(Card(Place.BottomLeft(560, 70).Offset(40, 200), narrow: 235, new Label { Text = "1,234,567 gold  금화", Size = 34, SmallestSize = 18, Bold = true, Wraps = false, Tint = ink }));
        canvas.Add(Card(Place.BottomLeft(560, 110).Offset(40, 70), narrow: 300, new Label { Text = "A story that is too long for its two lines ends with dots, and the player sees that there is more to it than fits here.", Size = 22, MostLines = 2, Tint = ink, Align = Align.Left }));
        canvas.Add(Card(Place.BottomRight(560, 200).Offset(-40, 70), narrow: 560,
            new Label { Text = "“Psst! <color=blue>Behind the waterfall</color> somebody has left a <b>golden egg</b>.”\n“쉿! <color=blue>폭포 뒤에</color> 누가 <b>황금 알</b>을 두고 갔어.”", Size = 26, Tint = ink, Align = Align.Left },
            new Types()));
    }

    /// <summary>
    /// The content sits on an inner object that fills the card less a margin, so it narrows along
    /// with the card. Place and narrow work together: a narrow equal to the place's width, as with
    /// the typed card, keeps the card still.
    /// </summary>
    static SceneObject Card(Place place, float narrow, params Component[] content)
    {
        var inner = new SceneObject("Text", Place.Fill.Inset(24, 16, 24, 18));
        foreach (var component in content) inner.Add(component);
        return new SceneObject("Card", place) { new Image { Sprite = Assets.Load<Sprite>("Panel") }, new Breathes { Narrow = narrow }, inner };
    }

    static SceneObject Title(string text, Place place) => new("Title", place)
    {
        new Label { Text = text, Size = 50, Bold = true, Tint = Color.Hex("#ffd84a"), Outline = Color.Hex("#5a2f1a"), OutlineWidth = 4, Shadow = new Color(0.2f, 0.1f, 0, 0.5f), ShadowOffset = new Vector2(0, -5), ShadowBlur = 5 },
        new Bounces(),
    };

    static SceneObject Alignments(Place place)
    {
        var box = new SceneObject("Alignments", place) { new Image { Tint = Color.Hex("#5fa84f") } };
        // The nine labels fill the same box and overlap, so their alignment alone decides where
        // the words appear.
        foreach (var (align, text) in new[]
        {
            (Align.TopLeft, "top left"), (Align.Top, "위"), (Align.TopRight, "top right"),
            (Align.Left, "왼쪽"), (Align.Center, "center\n가운데"), (Align.Right, "오른쪽"),
            (Align.BottomLeft, "bottom left"), (Align.Bottom, "아래"), (Align.BottomRight, "bottom right"),
        })
            box.Add(new SceneObject(text, Place.Fill.Inset(10)) { new Label { Text = text, Align = align, Size = 22, Bold = true, Outline = dark } });
        return box;
    }

    class Breathes : Component
    {
        public float Narrow;
        float wide;

        /// <summary>
        /// The full width is taken once, before the frames begin to overwrite it; read later, it
        /// would be a width that has already shrunk.
        /// </summary>
        protected override void WhenStarted() => wide = SceneObject.RectTransform.Width;

        /// <summary>
        /// The cosine swings the share from -0.5 to 1.5 and the clamp cuts it to 0 to 1. The card
        /// thus rests at either end for about a third of each cycle of nearly 8 seconds.
        /// </summary>
        protected override void EachFrame() =>
            SceneObject.RectTransform.Width = Narrow + (wide - Narrow) * Math.Clamp(0.5f + MathF.Cos((float)Time.Now * 0.8f), 0, 1);
    }

    class Bounces : Component
    {
        protected override void EachFrame()
        {
            // Drops from 1 to 0 in the first 0.4 seconds of every two, then stays 0, which leaves
            // the scale at 1. As it also weighs the sine below, the wobble dies away smoothly.
            var beat = MathF.Max(0, 1 - (float)Time.Now % 2 * 2.5f);
            Transform.LocalScale = new Vector3(1 + beat * 0.2f * MathF.Sin(beat * 9), 1 + beat * 0.2f * MathF.Sin(beat * 9), 1);
        }
    }

    class Types : Component
    {
        protected override void EachFrame()
        {
            var label = Get<Label>();
            // Types 25 characters a second. The 60 added to the count give 2.4 seconds with the
            // whole text on view before it starts over, and keep the divisor above zero for an
            // empty label.
            label.VisibleCharacters = (int)(Time.Now * 25) % (label.CharacterCount + 60);
        }
    }

    class TellsLink : Component
    {
        public Label Of;

        protected override void EachFrame()
        {
            // The pointer comes in screen coordinates and the label is asked in world ones, so it
            // goes through the camera first. No link gives null, which empties the line.
            var link = Of.LinkAt(Camera.Main.ScreenToWorld(Input.Pointer).XY());
            Get<Label>().Text = link is null ? "" : $"The pointer is on the link \"{link}\".";
        }
    }
}
