/// <summary>What one sees and hears of a try: the stone bursts with light, or it fizzles out.</summary>
public class UpgradeShow : Component, IWidget
{
    /// <summary>
    /// Layout creates this many sparks and Success animates them by the same numbers, so both have
    /// to use it.
    /// </summary>
    const int Sparks = 10;
    /// <summary>
    /// How far the even sparks fly from the middle; the odd ones get 0.72 of it, which is 93.6.
    /// </summary>
    const float Reach = 130;

    public UIArtifactInfo info;
    public Animator anim;
    public Clip success;
    public Clip fail;

    /// <summary>Called by the clips.</summary>
    public void PlaySound(string sound) => SoundManager.Instance.OnPlay(sound);

    /// <summary>
    /// Creates the info, the clips and the animator, so the popup reads those fields after this
    /// call. Both states fall back to Idle at their end, ready for the next trigger.
    /// </summary>
    public SceneObject Layout()
    {
        info = new UIArtifactInfo { Larger = 1.8f };
        var stone = info.Layout();
        // The clips find their targets by path, here "Stone/Picture". Renaming this or one of the
        // lights below would part it from its animation.
        stone.Name = "Stone";
        (success, fail) = (Success(), Fail());
        var middle = Place.Left(0, 0).Offset(UIArtifactElement.Width * 0.64f * 0.9f, 0);
        return new(nameof(UpgradeShow), Place.TopStrip(UIArtifactInfo.Height * 1.8f))
        {
            this,
            new Animator
            {
                new AnimatorState("Idle"),
                new AnimatorState("Success", success) { StateChange.To("Idle").AtEnd() },
                new AnimatorState("Fail", fail) { StateChange.To("Idle").AtEnd() },
                StateChange.To("Success").On("SUCCESS"),
                StateChange.To("Fail").On("FAIL"),
            }.As(out anim),
            Light("Rays", "Rays", middle, 330),
            stone,
            Light("Flash", "Puff", middle, 210),
            new SceneObject("Sparks", middle) { Enumerable.Range(0, Sparks).Select(static number => Light("Spark" + number, "Spark", Place.Center(0, 0), 40)) },
            new SceneObject("Smoke", middle) { Enumerable.Range(0, 4).Select(static number => Light("Puff" + number, "Puff", Place.Center(0, 0), 64)) },
        };
    }

    /// <summary>
    /// A picture centred on its place and fully transparent, so it stays unseen until a clip tints
    /// it. The clips bring it back to zero alpha at their end.
    /// </summary>
    static SceneObject Light(string name, string sprite, Place place, float size) => new(name, place with { ExtraSize = new Vector2(size, size), Pivot = new Vector2(0.5f, 0.5f) })
    {
        new Image { Sprite = Look.Art(sprite), Tint = Color.White.WithAlpha(0), TakesPointer = false },
    };

    /// <summary>
    /// The stone shrinks until 0.18 and then bursts as the flash peaks; sparks and rays follow. The
    /// last key is at 1, and the popup waits for the clip's length before the next try.
    /// </summary>
    static Clip Success()
    {
        var clip = new Clip("SUCCESS")
            .Child("Stone/Picture").Ease(Ease.InOutSine).Scale((0, 1), (0.18f, 0.82f), (0.3f, 1.28f), (0.5f, 0.96f), (0.65f, 1)).Rotation((0, 0), (0.06f, 4), (0.12f, -4), (0.18f, 0))
            .Child("Flash").Tint((0, Look.LightText.WithAlpha(0)), (0.18f, Look.LightText), (0.45f, Look.LightText.WithAlpha(0))).Scale((0.18f, 0.4f), (0.45f, 1.7f))
            .Child("Rays").Tint((0, Look.Accent.WithAlpha(0)), (0.2f, Look.Accent.WithAlpha(0)), (0.32f, Look.Accent), (1, Look.Accent.WithAlpha(0))).Scale((0.2f, 0.3f), (0.4f, 1)).Rotation((0.2f, 0), (1, 50));
        for (var i = 0; i < Sparks; i++)
        {
            // Spreads the sparks evenly in a circle, 36 degrees apart. Spark 0 ends at (130, 0)
            // and spark 5, an odd one opposite, at (-93.6, 0).
            var (sin, cos) = MathF.SinCos(MathF.Tau * i / Sparks);
            var reach = Reach * (i % 2 == 0 ? 1 : 0.72f);
            clip.Child("Sparks/Spark" + i).Ease(Ease.OutQuad).Position((0.2f, 0, 0), (0.75f, cos * reach, sin * reach)).Scale((0.2f, 0.4f), (0.4f, 1.2f), (0.8f, 0.2f))
                .Tint((0, Look.Accent.WithAlpha(0)), (0.19f, Look.Accent.WithAlpha(0)), (0.2f, Look.LightText), (0.8f, Look.Accent.WithAlpha(0)));
        }
        // The sound falls on the moment the sparks light up.
        return clip.Event(0.2f, nameof(PlaySound), (string)SoundKey.Sound_Common_Upgrade);
    }

    /// <summary>
    /// The stone shakes with shrinking swings while smoke rises; the last keys are at 0.7, so a
    /// failure is over sooner than a success.
    /// </summary>
    static Clip Fail()
    {
        var clip = new Clip("FAIL")
            .Child("Stone/Picture").Ease(Ease.InOutSine).Rotation((0, 0), (0.06f, 7), (0.14f, -7), (0.22f, 6), (0.3f, -4), (0.38f, 0)).Scale((0, 1), (0.2f, 0.9f), (0.45f, 1));
        // The four puffs that Layout puts under Smoke.
        for (var i = 0; i < 4; i++)
        {
            // Gives x of -39, -13, 13 and 39, and starts from 0.1 to 0.25. Puff 0 drifts from
            // -23.4 to -50.7, so the puffs spread apart as they rise.
            var (x, start) = (i * 26f - 39, 0.1f + i * 0.05f);
            clip.Child("Smoke/Puff" + i).Ease(Ease.OutQuad).Position((start, x * 0.6f, 20), (0.7f, x * 1.3f, 95)).Scale((start, 0.4f), (0.7f, 1.3f))
                .Tint((0, Look.SoftText.WithAlpha(0)), (start, Look.SoftText.WithAlpha(0.85f)), (0.7f, Look.SoftText.WithAlpha(0)));
        }
        return clip.Event(0.05f, nameof(PlaySound), (string)SoundKey.Sound_Common_Spray_1);
    }
}
