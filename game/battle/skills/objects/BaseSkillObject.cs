using KOL.Vantor.Table;

/// <summary>What can be taken back when its skill is cancelled.</summary>
public interface ISkillObject
{
    void Cancel();
}

/// <summary>Something that a skill has put on the map.</summary>
public abstract class BaseSkillObject : Component, ISkillSpawnable, ISkillObject
{
    Vector3 m_End;

    public Creature Owner { get; private set; }
    public Skill Skill { get; private set; }
    public TableSkillObjectData ObjectData { get; private set; }
    public TableSkillActionData ActionData { get; private set; }
    public TableSkillData SkillData { get; private set; }
    /// <summary>Whom it was made for, or null.</summary>
    public Creature Target { get; private set; }
    public Vector3 Start { get; private set; }

    /// <summary>Follows the target, if there is one.</summary>
    public Vector3 End
    {
        get => Target == null ? m_End : m_End = Target.GetSocketPosition(ActionData.targetSocket);
        set => m_End = value;
    }

    public string Key => SkillData.Key;
    public string Name => SkillData.debugName;

    public abstract Vector3 Position { get; }

    public abstract void Cancel();

    public virtual void Initialize(Creature owner, Skill skill, SkillAction action, Vector3 start, Vector3 end, Creature target)
    {
        (Owner, Skill, SkillData) = (owner, skill, skill.Data);
        (ActionData, ObjectData) = (action.Data, action.Data.TableSkillObjectData);
        (Target, Start, m_End) = (target, start, end);
        Transform.LocalScale = owner.Transform.LocalScale * ObjectData.GetScale();
    }
}
