/*
 * Demonstrates modal cards that stack, a loading screen, and the order in which their parts
 * appear. Open registers the templates, then starts a scene whose Deals component opens three
 * cards and listens for keys. Each Card holds its number as an observable value; CardView reads it
 * to place and tint the card, and NumberSetter writes it on the label. Closing a card reports the
 * number back to Deals, which drops it from its list.
 */
using qo;

namespace Gallery;

/// <summary>Screens in layers: cards that open over each other, part by part, and show what their context holds.</summary>
public class LayersPage : GalleryPage
{
    static readonly string[] colors = ["#ffe6b8", "#c8ecff", "#d9f5c6", "#ffd3dc"];

    public override string Hint => "Cards open over each other, part by part. Space: one more.  Enter: only the first stays.  Tab: the loading screen.";

    public override void Open(SceneObject stage, SceneObject canvas)
    {
        // Registration goes before Deals joins the stage, because Deals opens cards by itself once
        // started.
        KTemplates.Register();
        KTemplates.RegisterView<Card>(Card.Layout);
        stage.Add(new SceneObject("Start") { new KSimpleScene(), new KAppInitializer { lazyBinding = false }, new Deals() });
    }

    /// <summary>Managers and canvas would outlive every scene.</summary>
    public override void Close()
    {
        World.DestroyNow(World.Find<KUIRootCanvas>().SceneObject);
        World.DestroyNow(KManagerRoot.GlobalInstance.SceneObject);
    }

    class Deals : Component
    {
        readonly List<Card> cards = [];

        protected override void WhenStarted() => StartRoutine(DealThree());

        IEnumerator<Wait> DealThree()
        {
            for (var i = 0; i < 3; i++)
            {
                Deal();
                yield return Wait.Seconds(0.3f);
            }
        }

        /// <summary>
        /// The number goes in through Init and comes back from OnClosed; the callback uses it to
        /// find the card to forget.
        /// </summary>
        void Deal() => cards.Add(Card.OpenUI(cards.Count + 1, number => cards.RemoveAll(card => card.Number.Value == number)));

        protected override void EachFrame()
        {
            if (Input.WasPressed(Key.Space)) Deal();
            // The first card in the list is the one to keep, so an empty list must be ruled out.
            if (Input.WasPressed(Key.Enter) && cards.Count > 0) cards[0].CloseAbove(includeMyself: false);
            // The check for an instance keeps a second loading screen from opening over the first.
            if (Input.WasPressed(Key.Tab) && KUIScreenSceneLoading.Instance is null) StartRoutine(Load(KUIScreenSceneLoading.OpenUI(null)));
        }

        static IEnumerator<Wait> Load(KUIScreenSceneLoading loading)
        {
            // Progress grows by the time of each frame, so the bar is full after about one second.
            for (; loading.LoadingProgress < 1; loading.LoadingProgress += Time.Step) yield return Wait.Frame;
            loading.Close();
        }
    }

    public class Card : KUIModal<Card, int, int>
    {
        public readonly Observable<int> Number = new(0);

        public override void Init(int param) => Number.Value = param;

        public override int OnClosed() => Number.Value;

        public static SceneObject Layout()
        {
            // Held in a local because the button needs it: the context is looked up at the click,
            // not while the layout is built. The card's parts wait for the card to appear, and the
            // card waits for its parts before it disappears.
            var view = new CardView { layerID = 1 };
            return new SceneObject(nameof(Card), Place.Center(420, 260))
            {
                view,
                new KUIAnimation { disappearAfterChildren = true },
                Pops(0.3f),
                Look.Panel(),
                new SceneObject("Number", Place.Top(300, 110).Offset(0, -24))
                {
                    new KUIAnimation { appearAfterParent = true },
                    Pops(0.25f),
                    new Label { Size = 84, Bold = true, Tint = Look.Text },
                    new NumberSetter { Source = context => ((Card)context).Number },
                },
                Animated(Look.MainButton(Place.Bottom(200, 72).Offset(0, 30), "Localize_Common_Confirm", () => view.Context.Close())),
            };
        }

        static SceneObject Animated(SceneObject part)
        {
            part.Add(new KUIAnimation { appearAfterParent = true, appearAniDelay = 0.1f });
            part.Add(Pops(0.25f));
            return part;
        }

        /// <summary>
        /// Stays in Hidden until "Opened" arrives, then grows from nothing with a slight overshoot.
        /// Closing takes 0.7 of the opening time: 0.21 seconds for 0.3.
        /// </summary>
        static Animator Pops(float seconds) => new()
        {
            new AnimatorState("Hidden") { StateChange.To("Open").On("Opened") },
            new AnimatorState("Open", new Clip("Open").Ease(Ease.OutBack).Scale((0, 0), (seconds, 1))) { StateChange.To("Close").On("Closed") },
            new AnimatorState("Close", new Clip("Close").Ease(Ease.InBack).Scale((0, 1), (seconds * 0.7f, 0))),
        };
    }

    class CardView : KUIModalView<Card>
    {
        /// <summary>Each lies a little beside the one below it.</summary>
        public override void OnAppearAniPlaying()
        {
            var number = Context.Number.Value;
            // Card 2 lies in the middle, card 1 at (-130, 44) and card 3 at (130, -44).
            SceneObject.RectTransform.AnchoredPosition = new Vector2((number - 2) * 130, (number - 2) * -44);
            // Colours repeat after four cards: card 4 takes entry 0, card 5 the same entry as card
            // 1.
            Get<Image>().Tint = Color.Hex(colors[number % colors.Length]);
        }
    }

    class NumberSetter : ValueSetter<Label, int>
    {
        public override void UpdateTargetValue(Label label, int number) => label.Text = number.ToString();
    }
}
