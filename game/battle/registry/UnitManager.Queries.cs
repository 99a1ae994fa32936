public partial class UnitManager
{
    /// <summary>In the order in which they act. It is the same list each time: be done with it before the next read.</summary>
    public IReadOnlyList<Creature> Creatures => m_kdCreatures.ToCachedList();

    public IReadOnlyList<Tamer> Characters => m_Characters;

    /// <summary>The player's tamer, or null.</summary>
    public Tamer LocalPlayer => m_Characters.Find(static tamer => tamer.IsLocalPlayer);

    /// <summary>The creatures of these teams, living and dead, without making a list.</summary>
    public TeamUnits UnitsOf(Team team) => new(m_kdCreatures, team);

    public IReadOnlyList<Creature> FindUnits(Team team) => Any(team);

    public List<Creature> Any(Team team)
    {
        var units = new List<Creature>();
        foreach (var creature in UnitsOf(team)) units.Add(creature);
        return units;
    }

    public bool HasStatus(Team team, Status status)
    {
        foreach (var creature in UnitsOf(team))
            if (creature.HasStatus(status)) return true;
        return false;
    }

    public int GetAllyAliveCount(Team team)
    {
        var count = 0;
        foreach (var creature in UnitsOf(team))
            if (creature.IsAlive()) count++;
        return count;
    }

    /// <param name="minimumDist">The largest distance that counts.</param>
    public Creature FindNearestCreature(Unit source, float minimumDist, Predicate<Creature> match) =>
        m_kdCreatures.FindClosest(source.Position, minimumDist, match);

    /// <summary>The same for a test that needs something to compare with, without allocating.</summary>
    public Creature FindNearestCreature<C>(Unit source, float minimumDist, C context, Func<Creature, C, bool> match) =>
        m_kdCreatures.FindClosest(source.Position, minimumDist, context, match);

    /// <summary>The nearest living creature, itself included.</summary>
    public Creature FindNearUnit(Creature source, float minimumDist = float.MaxValue) =>
        FindNearestCreature(source, minimumDist, 0, static (other, _) => !other.IsDead());

    /// <summary>The nearest enemy that it may attack. Only while the player explores by hand it has to be in sight.</summary>
    public Creature FindInSight(Creature source)
    {
        var radius = IsField && source.IsLocalPlayer && !Ini.IsAutoBattleOn ? source.Sight : float.MaxValue;
        var teams = TeamSystem.FindTarget(source, true, PrimaryTargetGroup.ENEMY);
        return FindNearestCreature(source, radius, (source, teams), static (other, aim) =>
            other != aim.source && !other.IsDead() && other.IsTargetable(aim.source) && TeamSystem.IsWithin(other.Team, aim.teams));
    }

    public bool FindInSight(Creature source, out Creature target) => (target = FindInSight(source)) != null;

    public static Team Enemey(Team team) => TeamSystem.GetOpponent(team);

    public void SetAIEnable(bool enable)
    {
        foreach (var creature in m_kdCreatures) creature.SetAIEnable(enable);
    }

    /// <summary>Holds all creatures, or lets them go on.</summary>
    public void SetUpdate(bool enable)
    {
        foreach (var creature in m_kdCreatures) creature.SetUpdate(enable);
    }

    public void SetSortingLayer(string sortingOrder)
    {
        foreach (var creature in m_kdCreatures) creature.SetSortingLayer(sortingOrder);
    }
}
