public delegate void BattleSkillActivateHandler(Creature creature);
public delegate void BattleSkillDeactivateHandler(Creature creature);
public delegate void BattleSkillTimeScaleRestore(Creature creature);

/// <summary>The cut-in: for a moment the battle belongs to the creature that casts its active skill.</summary>
public partial class UIBattleSkillActivationSequence : Component
{
    public Skeleton skeletonCaster;
    public Label textSkillName;

    public event BattleSkillActivateHandler OnBattleSkillActivated;
    public event BattleSkillDeactivateHandler OnBattleSkillDeactivated;
    public event BattleSkillTimeScaleRestore OnBattleSkillTimeScaleRestore;

    public Skill Skill { get; private set; }

    /// <summary>Null while there is no cut-in.</summary>
    public Creature Creature { get; private set; }

    public void Activate(Skill skill)
    {
        SceneObject.Active = true;
        (Skill, Creature) = (skill, skill.Owner);
        skeletonCaster.SetSkeletonAnimation(Creature.TableCreatureEvoData.spine, loop: true, "Idle");
        textSkillName.Text = Localize.Get(skill.Data.name);
        if (skill.SkillType == SkillType.Active) Effect.SkillEffect("Effect_Common_SkillActivation", Creature.Transform);
        OnBattleSkillActivated?.Invoke(Creature);
    }

    public void Deactivate()
    {
        SceneObject.Active = false;
        if (Creature == null) return;
        OnBattleSkillDeactivated?.Invoke(Creature);
        Creature = null;
    }

    /// <summary>Called by the clip: the battle goes on while the rest of it is seen.</summary>
    public void OnActivationSequenceRestoreTimeScale() => OnBattleSkillTimeScaleRestore?.Invoke(Creature);

    /// <summary>Called by the clip.</summary>
    public void OnActivationSequenceFinished() => Deactivate();
}
