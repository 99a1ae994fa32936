/// <summary>A creature shines and takes turns with the one that it becomes, faster and faster, until that one stays.</summary>
public class FormChange : Component
{
    /// <summary>Until the new form is there.</summary>
    public const float Seconds = 2.2f;

    /// <summary>
    /// One material for both skeletons, so a single number in the clip lights them together; each
    /// FormChange has its own.
    /// </summary>
    readonly Material light = new("Light") { FillColor = Look.Accent };

    public static SceneObject Layout(Place place, out UISetterCreatureSkeleton before, out UISetterCreatureSkeleton after)
    {
        // The clip finds its two figures by the names Before and After, so these must match the
        // names in Change. After starts switched off.
        var change = new SceneObject(nameof(FormChange), place)
        {
            new FormChange(),
            new ClipPlayer { Unscaled = true, Default = Change() },
            new SceneObject("Before", Place.Bottom(0, 0)) { Look.Element(Place.Bottom(0, 0), out before) },
            new SceneObject("After", Place.Bottom(0, 0)) { Look.Element(Place.Bottom(0, 0), out after) }.SwitchedOff(),
        };
        return change;
    }

    /// <summary>Called by the clip.</summary>
    public void OnChanged() => SoundManager.Instance.OnPlay(SoundKey.Sound_Common_CreatureEvolution);

    protected override void WhenCreated()
    {
        // Includes inactive children, or the hidden After figure would miss the light.
        foreach (var skeleton in SceneObject.AllInChildren<Skeleton>(inactive: true)) skeleton.Material = light;
    }

    static Clip Change()
    {
        // Moments of each swap in seconds. The gaps shrink from 0.25 to 0.07, and the last swap
        // comes just before Seconds.
        ReadOnlySpan<float> turns = [1, 1.25f, 1.45f, 1.62f, 1.76f, 1.88f, 1.98f, 2.06f, 2.13f];
        var before = new (float, bool)[turns.Length + 1];
        var after = new (float, bool)[turns.Length + 1];
        for (var i = 0; i <= turns.Length; i++)
        {
            // Entry 0 starts with the old form, and each turn flips the pair: new at 1, old at
            // 1.25. With nine turns the last entry is odd and leaves the new form standing; an
            // even count would end on the old one.
            var time = i == 0 ? 0 : turns[i - 1];
            (before[i], after[i]) = ((time, i % 2 == 0), (time, i % 2 != 0));
        }
        return new Clip("Change")
            .Number<FormChange>(static (change, phase) => change.light.FillPhase = phase, (0, 0), (0.3f, 0), (0.9f, 1), (Seconds, 1), (Seconds + 0.5f, 0))
            .Child("Before").Active(before).Ease(Ease.InOutSine).Scale((0, 1), (0.5f, 1.05f, 0.95f), (1, 0.92f, 1.08f))
            .Child("After").Active(after).Ease(Ease.OutBack).Scale((0, 0.8f), (Seconds - 0.1f, 0.8f), (Seconds + 0.2f, 1.2f), (Seconds + 0.4f, 1))
            .Child("").Event(Seconds, nameof(OnChanged));
    }
}
