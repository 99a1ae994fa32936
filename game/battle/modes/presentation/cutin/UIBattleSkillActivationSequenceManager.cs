/*
 * Freezes the battle for the cut-in of an active skill and puts the caster in front, then sets
 * both back. An event leads to Show, which activates the cut-in; the cut-in in turn raises three
 * events that are handled here: activated stops time and enlarges the caster, restore lets time
 * run while the clip plays out, and deactivated puts the caster back. Initialize must connect a
 * cut-in first and Release must disconnect it, or nothing is shown.
 */
using Vantor;

/// <summary>Holds the battle while a creature of the player shows off its active skill, and lifts the caster out of the crowd.</summary>
public class UIBattleSkillActivationSequenceManager : MonoSingleton<UIBattleSkillActivationSequenceManager>, IEventListener
{
    /// <summary>
    /// One above the sorting order of the cut-in's canvas, which is 100 in the same UI layer, so
    /// the caster is drawn in front of the band.
    /// </summary>
    const int AboveAll = 101;
    const float Larger = 1.5f;
    const float SecondsToShrink = 0.01f;

    /// <summary>That of the battle of the moment; null between battles, and in those that show none.</summary>
    [MayBeMissing] public UIBattleSkillActivationSequence uiBattleSkillActivationSequence;

    /// <summary>The caster's own, for afterwards.</summary>
    public int LastSortingOrder { get; private set; }
    /// <summary>
    /// False only from the start of a cut-in until its time is given back; it keeps
    /// OnBattleSkillDeactivated from doing that twice.
    /// </summary>
    public bool HasTimeScaleRestored { get; private set; }

    public void Initialize(UIBattleSkillActivationSequence uiBattleSkillActivationSequence)
    {
        this.uiBattleSkillActivationSequence = uiBattleSkillActivationSequence;
        uiBattleSkillActivationSequence.OnBattleSkillActivated += OnBattleSkillActivated;
        uiBattleSkillActivationSequence.OnBattleSkillTimeScaleRestore += OnBattleSkillTimeScaleRestore;
        uiBattleSkillActivationSequence.OnBattleSkillDeactivated += OnBattleSkillDeactivated;
    }

    /// <summary>A cut-in that is under way gives the time back first.</summary>
    public void Release()
    {
        // Must come before the handlers are removed: ending the cut-in raises the event through
        // which time and caster are restored.
        Hide();
        uiBattleSkillActivationSequence.OnBattleSkillActivated -= OnBattleSkillActivated;
        uiBattleSkillActivationSequence.OnBattleSkillTimeScaleRestore -= OnBattleSkillTimeScaleRestore;
        uiBattleSkillActivationSequence.OnBattleSkillDeactivated -= OnBattleSkillDeactivated;
        uiBattleSkillActivationSequence = null;
    }

    public void OnEvent(EventMessage msg)
    {
        if (msg.Msg == EventName.Battle.ShowSkillActivation) OnShowSkillActivation(msg);
    }

    /// <summary>Only one at a time: the next one ends it.</summary>
    public void Show(Skill skill)
    {
        if (uiBattleSkillActivationSequence == null) return;
        // The running cut-in has to put its caster back before the next one starts. Otherwise
        // LastSortingOrder would be overwritten, and the same creature casting twice would have
        // 101 remembered as its own order.
        uiBattleSkillActivationSequence.Deactivate();
        uiBattleSkillActivationSequence.Activate(skill);
    }

    public void Hide()
    {
        if (uiBattleSkillActivationSequence != null) uiBattleSkillActivationSequence.Deactivate();
    }

    protected override void WhenCreated()
    {
        base.WhenCreated();
        EventManager.Game.Add(this);
    }

    protected override void WhenDestroyed()
    {
        base.WhenDestroyed();
        EventManager.Game.Remove(this);
    }

    void OnShowSkillActivation(EventMessage msg)
    {
        if (!msg.InParams.TryCast(out Creature caster, out Skill skill)) return;
        // Other teams' skills and simulated battles go on without a cut-in.
        if (GameMode.Current is not ModeSimulation && caster.Team == Team.Player1) Show(skill);
    }

    void OnBattleSkillActivated(Creature creature)
    {
        // Remembered before it is overwritten in the next line.
        LastSortingOrder = creature.SortingOrder;
        creature.SortingOrder = AboveAll;
        creature.SetSortingLayerID(SortingLayers.UI);
        creature.Skeleton.Transform.LocalScale = new Vector3(Larger);
        // Time scale and unit updates are both halted here and must both be resumed in
        // OnBattleSkillTimeScaleRestore.
        TimeScale.Begin(0, TimeScaleLayer.Engine);
        UnitManager.Instance.SetUpdate(false);
        HasTimeScaleRestored = false;
    }

    void OnBattleSkillTimeScaleRestore(Creature creature)
    {
        UnitManager.Instance.SetUpdate(true);
        TimeScale.End(TimeScaleLayer.Engine);
        HasTimeScaleRestored = true;
        creature.Skeleton.Transform.ScaleTo(1, SecondsToShrink);
    }

    void OnBattleSkillDeactivated(Creature creature)
    {
        // A cut-in that is ended before its clip reaches 0.8 seconds hasn't given the time back
        // yet, so it is done here; after a full run this is skipped.
        if (!HasTimeScaleRestored) OnBattleSkillTimeScaleRestore(creature);
        // The shrinking may still be under way, or have been started just above. It is stopped
        // first, so that it can't change the size after it is set to normal.
        creature.Skeleton.Transform.KillTweens();
        creature.Skeleton.Transform.LocalScale = Vector3.One;
        creature.SortingOrder = LastSortingOrder;
        // Unlike the sorting order, the former layer isn't remembered: the creature ends up in the
        // Object layer whatever it was in before.
        creature.SetSortingLayerID(SortingLayers.Object);
    }
}
