/*
 * Shows two levels of drawing order with three overlapping hands of four cards. Each hand has a
 * sorting group with an order of its own, and its cards have small orders inside it. The Lifts
 * component keeps the hands' groups and, when Space is pressed, raises the lowest above the
 * others.
 */
namespace Gallery;

public class SortingPage : GalleryPage
{
    static readonly Color[] colors = [Plain.Orange, Plain.Green, Plain.Blue];

    public override string Hint => "Each hand of cards has an order, and each card one inside it.  Space: the hand that lies below comes up.";

    public override void Open(SceneObject stage, SceneObject canvas)
    {
        // Select also passes the index, which Hand uses for both order and place: the hands get
        // orders 0, 10 and 20.
        var hands = colors.Select(Hand).ToArray();
        foreach (var hand in hands) stage.Add(hand);
        stage.Add(new SceneObject("Dealer") { new Lifts { Hands = [.. hands.Select(static hand => hand.Get<SortingLayerBase>())] } });
    }

    static SceneObject Hand(Color color, int index)
    {
        var hand = new SceneObject("Hand") { new SortingLayerRenderers { _sortingLayerName = "Object", _sortingOrder = index * 10 } };
        hand.Transform.LocalPosition = new Vector3(index * 1.5f - 1.5f, index * 0.6f - 1, 0);
        for (var i = 0; i < 4; i++)
        {
            var card = new SceneObject("Card")
            {
                new ShapeRenderer { Size = new Vector2(1.8f, 2.5f), Corner = 0.2f, Fill = Color.Lerp(color, Color.White, i * 0.2f), Outline = Plain.Ink, OutlineWidth = 0.05f },
                new SortingLayerRenderer { _sortingOrder = i },
            };
            // Later cards lie further right and have the higher order, so each covers part of the
            // one before.
            card.Transform.LocalPosition = new Vector3(i * 0.35f, i * 0.1f, 0);
            hand.Add(card);
        }
        return hand;
    }

    class Lifts : Component
    {
        public SortingLayerBase[] Hands;

        protected override void EachFrame()
        {
            if (!Input.WasPressed(Key.Space)) return;
            var lowest = Hands.MinBy(static hand => hand._sortingOrder);
            // Adding 30 takes the lowest past the highest and keeps the gaps of ten: 0, 10, 20
            // becomes 30, 10, 20, and the next press gives 30, 40, 20.
            lowest._sortingOrder += Hands.Length * 10;
            // The new number is set first and then applied; includeChild takes the cards along
            // with their hand.
            lowest.SetSortingLayer(null, includeChild: true);
        }
    }
}
