/*
 * Spawns a short notice of the team's power and despawns it when its animation is over. Show gets
 * an instance, and Initialize fills in the texts, picks a mark and restarts the sequence that
 * WhenCreated built for reuse. The static m_Cur remembers the notice on screen, so that a newer
 * one can end it first. End is reached from that takeover or as the last step of the sequence.
 */
using System.Globalization;

/// <summary>Tells how strong the team is now, and by how much that changed. A new one takes the place of the last.</summary>
public partial class UICombatPower : Component
{
    static UICombatPower m_Cur;

    public CanvasGroup canvasGroup;
    public Label textPower;
    public Label textGap;
    public RectTransform offset;
    public SceneObject goUp;
    public SceneObject goDown;
    public Color colorUp = Look.Good;
    public Color colorDown = Look.Bad;

    TweenSequence sequence;

    public static void Show(float totalPower, float gap) =>
        ObjectManager.UI.Spawn<UICombatPower>(RootManager.Root.UICombatPower)?.Initialize(totalPower, gap);

    public void Initialize(float power, float gap)
    {
        // Spawn may hand back the very instance that is current; ending that one would despawn
        // what is about to be shown. End also clears m_Cur, so the new value has to be set
        // afterwards.
        if (m_Cur != null && m_Cur != this) m_Cur.End();
        m_Cur = this;
        goUp.Active = gap > 0;
        goDown.Active = gap < 0;
        // The three sections are for above, below and exactly zero: 12.5 gives "+12.50", -3 gives
        // "-3.00" and 0 gives "0.00".
        textGap.Text = gap.ToString("+0.00;-0.00;0.00", CultureInfo.InvariantCulture);
        textGap.Tint = gap < 0 ? colorDown : colorUp;
        textPower.Text = power.ToString("F2", CultureInfo.InvariantCulture);
        PlayTween();
    }

    public void PlayTween() => sequence.Restart();

    public void StopTween() => sequence.Pause();

    /// <summary>
    /// The fade in runs along with the punch; the wait of 1.5 seconds follows. Unscaled keeps it
    /// going while game time stands still.
    /// </summary>
    protected override void WhenCreated() => sequence = Tween.Sequence()
        .Then(() => Transform.LocalPosition = Vector3.Zero)
        .Then(offset.PunchScale(new Vector3(1.05f), 0.4f, vibrations: 1, elasticity: 0.5f))
        .With(Tween.Value(0.33f, 1, 0.5f, alpha => canvasGroup.Alpha = alpha))
        .Wait(1.5f)
        .Then(Tween.Value(1, 0, 0.5f, alpha => canvasGroup.Alpha = alpha))
        .Then(End)
        .Unscaled();

    protected override void WhenDestroyed()
    {
        offset.KillTweens();
        sequence.Kill();
    }

    void End()
    {
        StopTween();
        m_Cur = null;
        ObjectManager.UI.Despawn(this);
    }
}
