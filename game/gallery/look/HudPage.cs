/*
 * Puts small lobby and battle widgets on one canvas and plays their effects together. Open needs
 * its order: Layout builds the objects, GameParts.Prepare puts them on the canvas and sets up
 * player and managers, and Show then fills them. Show ends with a first Celebrate, which Space
 * repeats.
 */
namespace Gallery;

public class HudPage : GalleryPage
{
    public override string Hint => "Small widgets of the lobby and of battles.  Space: a banner, a new costume, an effect, more or less power.";

    public override void Open(SceneObject stage, SceneObject canvas)
    {
        var widgets = new Widgets();
        GameParts.Prepare(stage, canvas, widgets.Layout());
        widgets.Show();
    }

    /// <summary>
    /// Being a component within its own layout, it gets the frames for the key and learns of its
    /// end.
    /// </summary>
    class Widgets : Component, IWidget
    {
        readonly UITamerInfoElement card = new();
        readonly UILocalCharacter character = new();
        readonly UIStep steps = new();
        readonly UIStageProgressInfo progress = new();
        readonly UIStageStart banner = new();
        readonly UICurrencyElementBase gold = new();
        readonly UISpawner_UIEffectObject effects = new();

        /// <summary>
        /// Turns round and shrinks to 60 % before each showing: -2500 is never shown itself, then
        /// come 1500, -900, 540 and so on.
        /// </summary>
        float gain = -2500;

        public SceneObject Layout() => new("Widgets", Place.Fill)
        {
            this,
            At(-460, -60, card),
            At(-220, -250, character),
            At(60, -50, steps),
            At(60, -105, progress),
            At(60, -165, gold),
            new SceneObject("Portrait", Place.Center(120, 120).Offset(60, -260)) { effects, Look.Icon(Place.Fill, "Fernip_Icon") },
            At(440, -60, new UIJoystick()),
            banner.Layout(),
        };

        public void Show()
        {
            // The with expression makes a copy under another name and leaves TamerProfile as it
            // is.
            card.Initialize(PlayerProfile.TamerProfile with { Nickname = "Mira" });
            character.Initialize();
            steps.Refresh(5, 2);
            progress.Refresh(0.4f);
            gold.Initialize("Currency_Energy");
            Celebrate();
        }

        protected override void EachFrame()
        {
            if (Input.WasPressed(Key.Space)) Celebrate();
        }

        /// <summary>
        /// The page has no Close of its own, so the character is released here, when the page's
        /// objects are destroyed.
        /// </summary>
        protected override void WhenDestroyed() => character.Release();

        void Celebrate()
        {
            banner.Play();
            effects.Create(effects.Transform);
            EventManager.UI.Send(EventName.Account.GetNewSkin);
            gain = -gain * 0.6f;
            // Takes the new power and the change: the first time 410220 and 1500.
            UICombatPower.Show(408720 + gain, gain);
            character.Refresh();
        }

        /// <summary>
        /// The wrapper has no size and serves to move the widget to a point measured from the
        /// middle.
        /// </summary>
        static SceneObject At(float x, float y, IWidget widget) => new("Place", Place.Center(0, 0).Offset(x, y)) { widget.Layout() };
    }
}
