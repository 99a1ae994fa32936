// The throw as it is seen: the pointer slows down, the net flies, the creature struggles, and only then one knows.
public partial class UICapturePopup
{
    /// <summary>Seconds: the pointer has stopped, the net leaves, lies over the creature, and has proved itself or not.</summary>
    const float Stopped = 1.6f, Flies = 2.3f, Lands = 2.7f, Decided = 4.5f;

    /// <summary>
    /// Adds a layer to what the base makes. Enter has no clip and only branches: after a battle the
    /// creature is known, so Meet is skipped. SwingNet leads from Idle to Swing, and the end of
    /// that clip, at 4.5 seconds, to Caught or Missed, so Success has to be set by then. Missed
    /// waits for Retry, and RetryAllowed, set beforehand, chooses between Idle and Escape. Caught
    /// and Escape have no way out.
    /// </summary>
    protected override Animator Motion(SceneObject[] layout)
    {
        var motion = base.Motion(layout);
        motion.Add(new AnimatorLayer
        {
            new AnimatorState("Enter") { StateChange.To("Idle").When("AfterBattle"), StateChange.To("Meet").Unless("AfterBattle") },
            new AnimatorState("Meet", Meet()) { StateChange.To("Idle").AtEnd() },
            new AnimatorState("Idle", Idle()) { StateChange.To("Swing").On("SwingNet") },
            new AnimatorState("Swing", Swing()) { StateChange.To("Caught").When("Success").AtEnd(), StateChange.To("Missed").Unless("Success").AtEnd() },
            new AnimatorState("Caught", Caught()),
            new AnimatorState("Missed", Missed()) { StateChange.To("Idle").On("Retry").When("RetryAllowed"), StateChange.To("Escape").On("Retry").Unless("RetryAllowed") },
            new AnimatorState("Escape", Escape()),
        });
        return motion;
    }

    /// <summary>Called by clips, with a row of the sound table.</summary>
    public void PlaySound(string sound) => SoundManager.Instance.OnPlay(sound);

    /// <summary>On the field it was but a shadow.</summary>
    static Clip Meet() => Begin("Meet", Wrap.Once)
        .Child("Creature/Stand/Figure").Tint((0, Color.Black), (0.55f, Color.Black), (0.85f, Color.White))
        .Child("Creature/Stand").Ease(Ease.OutBack).Scale((0, 0.6f), (0.35f, 1), (0.55f, 0.94f), (0.8f, 1))
        .Child("Name").Ease(Ease.OutBack).Scale((0, 0), (0.6f, 0), (0.9f, 1))
        .Event(0.6f, nameof(PlaySound), (string)SoundKey.Sound_Common_Equipment_Found);

    /// <summary>
    /// Puts the creature's colour, place, turn and size back to rest, as a missed throw also leads
    /// here. The pointer turns at an even 40 degrees a second, and since -360 looks the same as 0,
    /// the loop has no visible seam.
    /// </summary>
    static Clip Idle() => Begin("Idle", Wrap.Loop, "Throw")
        .Child("Throw").Active((0, true))
        .Child("Creature/Stand/Figure").Tint((0, Color.White))
        .Child("Creature/Stand").Position((0, 0, 0)).Rotation((0, 0)).Scale((0, 1))
        .Child("Wheel/Result/Pointer").Ease(Ease.Linear).Rotation((0, 0), (9, -360));

    static Clip Swing()
    {
        // The net needs 0.4 seconds from the wheel at x 330 to the creature at -270, rising from
        // 60 to 220 and falling back to 60. At 2.7 seconds it goes off in the moment the mesh
        // comes on, both at scale 1.5, so they pass for one net. Throw is not among the names
        // given to Begin, so the button is gone during the swing.
        var clip = Begin("Swing", Wrap.Once, "Winner", "Net", "Mesh")
            .Child("Winner").Active((0, false), (Stopped, true)).Ease(Ease.OutBack).Scale((Stopped, 0.3f), (Stopped + 0.25f, 1))
            .Child("Net").Active((0, false), (Flies, true), (Lands, false))
            .Ease(Ease.Linear).Position((Flies, WheelX, 60), (Flies + 0.13f, 150, 210), (Flies + 0.27f, -80, 220), (Lands, CreatureX, 60))
            .Rotation((Flies, 0), (Lands, 540)).Scale((Flies, 0.6f), (Lands, 1.5f))
            .Child("Mesh").Active((0, false), (Lands, true)).Position((0, CreatureX, GroundY + MeshHeight)).Alpha((0, 1)).Ease(Ease.OutBack).Scale((Lands, 1.5f), (Lands + 0.18f, 1))
            .Child("Creature/Stand").Scale((0, 1), (Flies, 1), (Flies + 0.25f, 0.95f, 1.06f), (Lands + 0.08f, 1.16f, 0.78f), (Lands + 0.3f, 1));
        // Mesh and creature get the same keys and so shake as one: from 3 to 3.3 seconds, from
        // 3.55 to 3.85 and from 4.15 to 4.38. The last key, at 4.5, holds them still and stretches
        // the clip, which delays the change to Caught or Missed.
        Struggle(clip.Child("Mesh"));
        Struggle(clip.Child("Creature/Stand"));
        // The events use the same constants as the motion, so a change to Flies or Lands moves
        // sound and picture together. PlayCaptureRateChange falls on the moment the winning net
        // appears.
        return clip
            .Event(Stopped, nameof(PlaySound), (string)SoundKey.Sound_Common_Upgrade)
            .Event(Stopped, nameof(PlayCaptureRateChange))
            .Event(Flies, nameof(PlaySound), (string)SoundKey.Sound_Common_Wave_1)
            .Event(Lands, nameof(PlaySound), (string)SoundKey.Sound_Common_Hit_2);
    }

    /// <summary>Three times, each a little later than one expects.</summary>
    static void Struggle(Clip clip) => clip.Ease(Ease.InOutSine).Rotation(
        (Lands + 0.3f, 0), (Lands + 0.38f, 8), (Lands + 0.5f, -7), (Lands + 0.6f, 0),
        (Lands + 0.85f, 0), (Lands + 0.93f, -9), (Lands + 1.05f, 8), (Lands + 1.15f, 0),
        (Lands + 1.45f, 0), (Lands + 1.52f, 6), (Lands + 1.6f, -4), (Lands + 1.68f, 0), (Decided, 0));

    /// <summary>
    /// Takes over where Swing ends, with the mesh on the creature at scale 1, and lets it burst
    /// outwards within 0.3 seconds. The creature then jumps three times, 60, 45 and 30 high,
    /// squashed before each jump, and is at rest by 1.5. The two calls at 2.2 wait until the rays
    /// have stopped turning.
    /// </summary>
    static Clip Caught() => Begin("Caught", Wrap.Once, "Mesh", "Rays", "Stars", "Caught")
        .Child("Mesh").Active((0, true), (0.3f, false)).Ease(Ease.OutQuad).Scale((0, 1), (0.3f, 1.5f)).Alpha((0, 1), (0.3f, 0))
        .Child("Rays").Active((0, true)).Ease(Ease.OutQuad).Scale((0, 0), (0.4f, 1)).Ease(Ease.Linear).Rotation((0, 0), (2.2f, 50))
        .Child("Stars").Active((0, false), (0.05f, true))
        .Child("Caught").Active((0, true)).Ease(Ease.OutBack).Scale((0, 0), (0.1f, 0), (0.45f, 1))
        .Child("Creature/Stand").Ease(Ease.InOutSine)
        .Position((0, 0, 0), (0.25f, 0, 0), (0.45f, 0, 60), (0.65f, 0, 0), (0.85f, 0, 45), (1.05f, 0, 0), (1.25f, 0, 30), (1.45f, 0, 0))
        .Scale((0, 1), (0.25f, 1.12f, 0.86f), (0.45f, 0.95f, 1.08f), (0.65f, 1.1f, 0.88f), (0.85f, 0.96f, 1.06f), (1.05f, 1.08f, 0.92f), (1.25f, 1), (1.5f, 1))
        .Event(0, nameof(PlaySound), (string)SoundKey.Sound_Common_Reward_Get)
        .Event(0.4f, nameof(PlaySound), (string)SoundKey.Sound_Common_CreatureGradeUp)
        .Event(2.2f, nameof(OnNetSwang))
        .Event(2.2f, nameof(OnNetSwangFinished));

    /// <summary>
    /// The mesh is flung 190 to the left and 200 up and has faded by 0.45 seconds, while the
    /// creature hops 90 and then 35 high. The two calls come at 1.2 seconds, a second earlier than
    /// after a catch. The end of the clip changes nothing by itself; the state lasts until Retry.
    /// </summary>
    static Clip Missed() => Begin("Missed", Wrap.Once, "Mesh", "Missed")
        .Child("Mesh").Active((0, true), (0.45f, false)).Ease(Ease.OutQuad)
        .Position((0, CreatureX, GroundY + MeshHeight), (0.45f, CreatureX - 190, GroundY + MeshHeight + 200)).Rotation((0, 0), (0.45f, 70)).Alpha((0, 1), (0.2f, 1), (0.45f, 0))
        .Child("Missed").Active((0, true)).Ease(Ease.OutBack).Scale((0, 0), (0.15f, 0), (0.45f, 1))
        .Child("Creature/Stand").Ease(Ease.InOutSine).Position((0, 0, 0), (0.16f, 0, 90), (0.34f, 0, 0), (0.46f, 0, 35), (0.58f, 0, 0))
        .Scale((0, 1.1f, 0.85f), (0.16f, 0.92f, 1.12f), (0.34f, 1.1f, 0.9f), (0.46f, 0.97f, 1.04f), (0.58f, 1))
        .Event(0, nameof(PlaySound), (string)SoundKey.Sound_Common_Spray_1)
        .Event(1.2f, nameof(OnNetSwang))
        .Event(1.2f, nameof(OnNetSwangFinished));

    /// <summary>
    /// The negative x scale mirrors the creature before it runs off to the left, 760 in 1.8
    /// seconds. No part of the throw is named, so the button is off too, and the event at the end
    /// closes the popup.
    /// </summary>
    static Clip Escape() => Begin("Escape", Wrap.Once)
        .Child("Creature/Stand").Ease(Ease.Linear).Scale((0, -1, 1)).Position((0, 0, 0), (1.8f, -760, 0))
        .Event(1.8f, nameof(OnClosePopup));

    /// <summary>Of what belongs to a throw, only these are to be seen.</summary>
    static Clip Begin(string name, Wrap wrap, params ReadOnlySpan<string> seen)
    {
        // Each part that is not named gets a key that switches it off at 0, so nothing lingers
        // from the state before: Idle names only Throw, and the other seven go off. A named part
        // gets no key here, so the clip has to switch it on itself. A new part that belongs to a
        // throw has to join the list below, while Name and Corner are not in it and stay visible
        // throughout.
        var clip = new Clip(name) { Wrap = wrap };
        foreach (var part in (ReadOnlySpan<string>)["Throw", "Mesh", "Net", "Winner", "Rays", "Stars", "Caught", "Missed"])
            if (!seen.Contains(part)) clip.Child(part).Active((0, false));
        return clip;
    }
}
