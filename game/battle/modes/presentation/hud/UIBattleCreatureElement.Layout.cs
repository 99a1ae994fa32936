public partial class UIBattleCreatureElement : IWidget
{
    /// <summary>
    /// Five cells of 24 with four gaps of 1 take 124 units, just the width of the button.
    /// </summary>
    const int BuffCells = 5;

    /// <summary>
    /// The animator has two states and one switch: EachFrame sets "Ready", which leads from
    /// Charging to Ready, and clearing it leads back. The clips find their targets by the paths
    /// "Card" and "Card/Glow", so these names must change together with the clips. The buff row
    /// stands outside the card and therefore keeps still while the card hops.
    /// </summary>
    public SceneObject Layout()
    {
        (uiSkillCost, uiSpawnerEffect, uiHealthBar) = (new UISkillCost(), new UISpawner_UIEffectObject(), new UIHealthBar());
        // The clear image shows nothing but covers the whole button, and it does not turn the
        // pointer off as the pictures on the card do, so a touch between them still counts.
        return new SceneObject("Button_Skill", Place.Left(124, 142).AboutMiddle)
        {
            this,
            new Tag(),
            new Image { Tint = Color.Clear },
            new ButtonEx { Clicked = OnClick },
            new UIGrayscaleGroup().As(out uiGrayscaleGroup),
            new Animator
            {
                new AnimatorState("Charging", Rest()) { StateChange.To("Ready").When("Ready") },
                new AnimatorState("Ready", Beckon()) { StateChange.To("Charging").Unless("Ready") },
            }.As(out animator),
            new SceneObject("Card", Place.Fill)
            {
                new SceneObject("Glow", Place.Top(128, 128).Offset(0, 15)) { new Image { Sprite = Look.Art("Ready"), TakesPointer = false }, Sparkles() }.SwitchedOff(),
                new SceneObject("Panel", Place.Top(98, 98)) { new Image { NeedsSprite = true, TakesPointer = false }.As(out imagePanel), Look.Icon(Place.Fill.Inset(7, 7, 7, 12)).As(out imageIcon) },
                Look.Icon(Place.TopLeft(34, 34).Offset(4, 6)).As(out imageElement),
                Look.Outlined(Place.TopStrip(24).Inset(38, 0, 14, 0).Offset(0, 2), align: Align.Right, size: 19).Named("Level").As(out textLevel),
                Look.Outlined(Place.TopStrip(28).Inset(-10, 0).Offset(0, -78), size: 20).Named("Name").As(out textName),
                Health(uiHealthBar),
                new SceneObject("Energy", Place.Bottom(0, 0).Offset(0, 12)) { uiSkillCost.Layout() },
                new SceneObject("Effects", Place.Top(98, 98)) { uiSpawnerEffect },
            },
            (uiBuffHolder = new UIAppliedBuffHolder()).Layout(Place.TopStrip(24).Offset(0, 28), BuffCells, size: 24),
        };
    }

    /// <summary>
    /// This bar gets a back and a front. Threshold, shield and grid are not set here, so whoever
    /// changes UIHealthBar has to allow for bars without them.
    /// </summary>
    static SceneObject Health(UIHealthBar bar) => new("Health", Place.Bottom(120, 20).Offset(0, 17))
    {
        bar,
        new Image { Sprite = Look.Art("Gauge"), TakesPointer = false },
        new SceneObject("Back", Place.Fill.Inset(3)) { Fill(Color.Hex("#fff0a8")).As(out bar.backHealthBar) },
        new SceneObject("Front", Place.Fill.Inset(3)) { Fill(Look.Good).As(out bar.frontHealthBar) },
    };

    /// <summary>
    /// The sprite gives the shape and the tint the colour, and the bar shortens towards the left as
    /// its fill amount falls.
    /// </summary>
    static Image Fill(Color color) => new() { Sprite = Look.Art("GaugeFill"), Tint = color, Fill = ImageFill.FromLeft, TakesPointer = false };

    /// <summary>As long as a touch would let it cast.</summary>
    ParticleRenderer Sparkles()
    {
        // Over its life a star grows from a fifth of its size to the full size and then shrinks to
        // nothing, so it neither pops up nor vanishes at once.
        var sparkles = new ParticleRenderer { Sprite = Look.Art("Star"), Rate = 5, SourceSize = new Vector2(110, 100), Life = (0.5f, 0.9f), Speed = (10, 40), Direction = 90, Size = (12, 22), SizeOverLife = [0.2f, 1, 0] };
        // ShowOut goes through this array without a null check, so it must be filled even if there
        // is a single effect. It stands inside the glow, which is switched off while the skill
        // charges, so the stars need no switching for that.
        idleEffects = [sparkles];
        return sparkles;
    }

    /// <summary>
    /// Puts back what the other clip changes: the glow goes off and the card returns to its place.
    /// Without the position, a card that leaves Ready in the middle of a hop could stay raised.
    /// Keys begin with the time, then x and y: the hop reaches 9 units at 0.18, lands at 0.36 and
    /// rests until 0.9.
    /// </summary>
    static Clip Rest() => new Clip("Charging").Child("Card/Glow").Active((0, false)).Child("Card").Position((0, 0, 0));

    /// <summary>Hops, so that nobody overlooks it.</summary>
    static Clip Beckon() => new Clip("Ready") { Wrap = Wrap.Loop }
        .Child("Card/Glow").Active((0, true)).Alpha((0, 0.55f), (0.45f, 1), (0.9f, 0.55f))
        .Child("Card").Position((0, 0, 0), (0.18f, 0, 9), (0.36f, 0, 0), (0.9f, 0, 0));
}
