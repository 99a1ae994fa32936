/*
 * Deals eight creatures onto eight cards, moves them along every three seconds, and keeps an arrow
 * above the card that holds the chosen key. Open builds the cards, the buttons, the arrow and the
 * dealer. The dealer writes a new key into each card through Show, a button changes only the key
 * the arrow looks for, and the arrow asks TagManager again in each frame. Dealer and arrow
 * therefore hold no reference to each other; the key on the card is all they share.
 */
namespace Gallery;

public class TagsPage : GalleryPage
{
    static readonly (string Name, Color Color)[] creatures =
    [
        ("Ember", Plain.Orange), ("Leaf", Plain.Green), ("Tide", Plain.Blue), ("Petal", Plain.Pink),
        ("Dune", Plain.Sand), ("Bramble", Color.Hex("#b79ae8")), ("Spark", Color.Hex("#ffe27a")), ("Moss", Color.Hex("#6fc7a4")),
    ];

    public override string Hint => "The arrow looks for a card by tag and key, and finds it again when the cards change places. Choose below whom it looks for.";

    public override void Open(SceneObject stage, SceneObject canvas)
    {
        // The division i / 4 is a whole number, so cards 0 to 3 stand at height 95 and cards 4 to
        // 7 at -135. Subtracting 1.5 centres the four columns at -375, -125, 125 and 375.
        for (var i = 0; i < creatures.Length; i++)
            canvas.Add(new SceneObject($"Card ({i})", Place.Center(220, 190).Offset((i % 4 - 1.5f) * 250, 95 - i / 4 * 230)) { new Image { Sprite = Plain.Art("Panel") }, new Card(), new Tag() });
        var arrow = new PointsAt { Name = "Card", Key = "Leaf" };
        for (var i = 0; i < creatures.Length; i++)
        {
            // These locals belong to one turn of the loop, so each button's callback keeps its own
            // name. A callback that read i instead would see its final value, past the end of the
            // array.
            var (name, color) = creatures[i];
            canvas.Add(Plain.Button(name, Place.Bottom(138, 58).Offset((i - 3.5f) * 148, 28), color, () => arrow.Key = name));
        }
        canvas.Add(new SceneObject("Arrow", Place.Center(60, 60)) { new Image { Sprite = Plain.Art("ArrowDown"), Tint = Color.Hex("#e2543a"), TakesPointer = false }, arrow });
        canvas.Add(new SceneObject("Dealer") { new Deals { Table = canvas } });
    }

    /// <summary>Like the element of a list: it gets its creature late, and another one later.</summary>
    class Card : Component, IKeyIndexer
    {
        public string Key { get; private set; } = "";

        public void Show((string Name, Color Color) creature)
        {
            // The last creature and its name go first, or each deal would stack another pair on
            // the card.
            foreach (var old in SceneObject.Children) World.Destroy(old);
            Key = creature.Name;
            SceneObject.Add(new SceneObject("Creature", Place.Center(92, 92).Offset(0, 22))
            {
                new Image { Sprite = Plain.Art("Knob"), Tint = creature.Color },
                Eye(-15),
                Eye(15),
            });
            SceneObject.Add(Plain.Text(creature.Name, Place.BottomStrip(36).Offset(0, 18), bold: true));
        }

        static SceneObject Eye(float x) => new("Eye", Place.Center(12, 16).Offset(x, 6)) { new ShapeRenderer { Fill = Plain.Ink } };
    }

    class Deals : Component
    {
        public SceneObject Table;

        protected override void WhenStarted() => StartRoutine(Deal());

        IEnumerator<Wait> Deal()
        {
            // Collected once, so cards added to the table after this point get no creature.
            var cards = Table.AllInChildren<Card>();
            // Card 0 shows creatures 0, 3, 6, then 9 % 8 = 1. Because 3 and 8 share no divisor, a
            // card shows all eight before one returns, after 24 seconds.
            for (var first = 0; ; first += 3)
            {
                for (var i = 0; i < cards.Count; i++) cards[i].Show(creatures[(i + first) % creatures.Length]);
                yield return Wait.Seconds(3);
            }
        }
    }

    class PointsAt : Component
    {
        public string Name, Key;

        protected override void EachFrame()
        {
            // With no match the arrow simply stays where it is and asks again in the next frame.
            if (TagManager.Find(Name, Key) is not { } tag) return;
            var target = tag.TargetObject.RectTransform;
            // The absolute value turns the wave into bounces between 0 and 14, one about every
            // 0.63 seconds.
            var hop = MathF.Abs(MathF.Sin((float)Time.UnscaledNow * 5)) * 14;
            var above = target.LocalToWorld(new Vector3(0, target.Rect.Top + 22 + hop, 0));
            // The exponential makes the glide independent of the frame rate: a step of 1/60 second
            // covers about 18 percent of the remaining way, and two half steps cover as much as
            // one whole.
            Transform.Position = Vector3.Lerp(Transform.Position, above, 1 - MathF.Exp(-Time.UnscaledStep * 12));
        }
    }
}
