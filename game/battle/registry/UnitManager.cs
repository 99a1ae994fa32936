using Vantor;

public delegate void CreatureAddHandler(Creature creature);
public delegate void CreatureRemoveHandler(Creature creature);

/// <summary>Knows everything that acts on the battle map and moves it on, once in each frame and always in the same order.</summary>
public partial class UnitManager : MonoSingleton<UnitManager>
{
    const float TalkPause = 30;

    readonly KdTree<Creature> m_kdCreatures = new(just2D: false);
    readonly List<Tamer> m_Characters = [];
    readonly List<SkillObject> m_SkillObjects = [];
    // What comes or goes within a frame counts from the next one on.
    readonly List<SkillObject> m_AddSkills = [];
    readonly List<SkillObject> m_RemoveSkills = [];
    float m_LastTalkAt;

    public event CreatureAddHandler OnCreatureAdded;
    public event CreatureRemoveHandler OnCreatureRemoved;

    /// <summary>Off, everybody on the map stands still.</summary>
    public bool UpdateEnabled { get; set; }

    /// <summary>While the field is explored its figures animate by themselves.</summary>
    static bool IsField => GameManager.IsValid() && GameManager.Instance.IsState<FieldState>();

    public void Initialize() => UpdateEnabled = true;

    public void Release()
    {
        OnCreatureAdded = null;
        OnCreatureRemoved = null;
    }

    public void Add(Creature creature)
    {
        if (creature.Skeleton is { } skeleton) skeleton.Clock = IsField ? SkeletonClock.Scaled : SkeletonClock.ByHand;
        m_kdCreatures.Add(creature);
        OnCreatureAdded?.Invoke(creature);
    }

    public void Remove(Creature creature)
    {
        m_kdCreatures.Remove(creature);
        OnCreatureRemoved?.Invoke(creature);
    }

    public void AddCharacter(Tamer character) => m_Characters.Add(character);
    public void RemoveCharacter(Tamer character) => m_Characters.Remove(character);
    public void AddSkillObject(SkillObject skillObject) => m_AddSkills.Add(skillObject);
    public void RemoveSkillObject(SkillObject skillObject) => m_RemoveSkills.Add(skillObject);

    /// <summary>The player's side goes first from now on.</summary>
    public void StartUnits()
    {
        var tamers = m_Characters.OrderBy(tamer => tamer.Team).ToList();
        Util.Copy(m_Characters, tamers);
        m_kdCreatures.Sort(static (a, b) => (int)a.Team - (int)b.Team);
    }

    /// <summary>Ends the lives of all that is left on the map.</summary>
    public void RemoveAll()
    {
        for (var i = m_Characters.Count - 1; i >= 0; i--) m_Characters[i].Release();
        m_Characters.Clear();
        foreach (var creature in Enumerable.Reverse(m_kdCreatures.ToList())) creature.Release();
        m_kdCreatures.Clear();
        for (var i = m_SkillObjects.Count - 1; i >= 0; i--) m_SkillObjects[i].Release();
        m_SkillObjects.Clear();
        m_AddSkills.Clear();
        m_RemoveSkills.Clear();
    }

    /// <summary>Has the tamer say something, unless somebody has just spoken.</summary>
    public void Talk(Tamer character)
    {
        if (character == null || !Util.IsPassTime(m_LastTalkAt, TalkPause)) return;
        m_LastTalkAt = (float)Time.Now;
        character.Talk(Localize.Get(UtilRandom.Range(Table.Talk.Values).message));
    }

    /// <summary>Chases begin in silence.</summary>
    public void Talk() { }

    public void ForceTalk() { }

    public void ResetTalkCooldown() => m_LastTalkAt = float.MinValue;

    protected override void EachFrame()
    {
        if (UpdateEnabled) Step(App.DeltaTime);
    }

    void Step(float deltaTime)
    {
        foreach (var creature in m_kdCreatures)
            if (creature.IsUpdate) creature.OnUpdateSkeleton(deltaTime);
        if (GameMode.InProgress) StepBattle(deltaTime);

        foreach (var skillObject in m_SkillObjects) skillObject.OnUpdate(deltaTime);
        m_SkillObjects.AddRange(m_AddSkills);
        m_AddSkills.Clear();
        foreach (var skillObject in m_RemoveSkills) m_SkillObjects.Remove(skillObject);
        m_RemoveSkills.Clear();
    }

    void StepBattle(float deltaTime)
    {
        // All have moved since the last frame.
        m_kdCreatures.UpdatePositions();
        foreach (var character in m_Characters)
            if (character.IsUpdate) character.OnUpdate(deltaTime);
        foreach (var creature in m_kdCreatures)
            if (creature.IsUpdate) creature.OnUpdate(deltaTime);
    }
}
