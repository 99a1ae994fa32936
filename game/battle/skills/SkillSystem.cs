public delegate void SkillUseHandler(Skill skill);

/// <summary>The skills of a creature and the energy that pays for them.</summary>
public partial class SkillSystem(Creature owner)
{
    readonly Dictionary<SkillType, List<Skill>> m_Skills = new()
    {
        [SkillType.BasicAttack] = [],
        [SkillType.Active] = [],
        [SkillType.Passive] = [],
    };

    /// <summary>An active skill has been handed to the state machine.</summary>
    public event SkillUseHandler OnSkillUsed;

    public Creature Owner { get; } = owner;
    public Skill BasicAttack { get; private set; }
    /// <summary>What the creature casts right now, or null. Its states keep it up to date.</summary>
    public Skill UsingSkill { get; set; }
    public bool CastAutoEnabled { get; private set; } = true;

    public IReadOnlyDictionary<SkillType, List<Skill>> Skills => m_Skills;
    public List<Skill> ActiveSkills => m_Skills[SkillType.Active];
    public List<Skill> PassiveSkills => m_Skills[SkillType.Passive];

    public float Energy { get; set; }
    public float MaxEnergy => Table.Define.CREATURE_MAX_ENERGY;

    /// <summary>Makes the skills that the creature has unlocked.</summary>
    public void Initialize()
    {
        Release();
        Energy = 0;
        m_ReservedSkillIndex = 0;
        var (keys, levels) = (Owner.TableCreatureData.skills, Owner.Info.skillLevels);
        for (var i = 0; i < keys.Count; i++) AddSkill(keys[i], i < levels?.Count ? levels[i] : 0);
        BasicAttack = m_Skills[SkillType.BasicAttack].FirstOrDefault();
        // In a stable order, so that equal priorities keep that of the row.
        m_Skills[SkillType.Active] = [.. ActiveSkills.OrderBy(skill => skill.Data.priority)];
    }

    /// <summary>Nothing that its skills have started goes on.</summary>
    public void Release()
    {
        foreach (var skills in m_Skills.Values)
        {
            foreach (var skill in skills) skill.Release();
            skills.Clear();
        }
        Scheduler.StopTag(this);
        BasicAttack = UsingSkill = null;
        OnSkillUsed = null;
    }

    /// <summary>A skill below level 1 is locked.</summary>
    public void AddSkill(string skillKey, int level)
    {
        if (level < 1 || string.IsNullOrEmpty(skillKey)) return;
        var skill = new Skill();
        skill.Initialize(this, Owner, skillKey, level);
        // A row of no type is no skill that anybody could use.
        if (HasSkill(skill.SkillType)) m_Skills[skill.SkillType].Add(skill);
    }

    public void Remove(string key)
    {
        foreach (var skills in m_Skills.Values)
        {
            var place = skills.FindIndex(skill => skill.Key == key);
            if (place < 0) continue;
            skills[place].Release();
            skills.RemoveAt(place);
            return;
        }
    }

    /// <summary>Charges the energy. Cooldowns run for all but the basic attack.</summary>
    public void OnUpdate(float deltaTime)
    {
        if (!GameMode.InProgress || Owner.IsDead()) return;
        AddEnergy(deltaTime * Owner.StatSystem.SkillChargeSpeed);
        foreach (var skill in ActiveSkills) skill.Update(deltaTime);
        foreach (var skill in PassiveSkills) skill.Update(deltaTime);
    }

    /// <summary>Nothing while the owner is dead.</summary>
    public void AddEnergy(float amount)
    {
        if (!Owner.IsDead()) SetEnergy(amount);
    }

    /// <summary>Adds, too, but also to the dead.</summary>
    public void SetEnergy(float amount) => Energy = Math.Clamp(Energy + amount, 0, MaxEnergy);
    public void ResetEnergy() => Energy = 0;
    public void FillEnergy() => Energy = MaxEnergy;

    public bool HasSkill(SkillType type) => m_Skills.ContainsKey(type);
    public bool IsUsing() => UsingSkill != null;
    public bool HasEnoughEnergy() => HasEnoughEnergy(Energy);
    public bool HasEnoughEnergy(float energy) => energy >= MaxEnergy;
    public bool IsActiveSkillEnable() => HasEnoughEnergy();
    public bool IsActiveType(Skill skill) => skill.SkillType is SkillType.BasicAttack or SkillType.Active;
    public void UpdateCastAuto(bool enabled) => CastAutoEnabled = enabled;
}
