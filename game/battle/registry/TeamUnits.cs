/// <summary>Walks the creatures of some teams in the order in which they act. Meanwhile others may come and go.</summary>
public struct TeamUnits(KdTree<Creature> creatures, Team team)
{
    KdTree<Creature>.Enumerator all = creatures.GetEnumerator();

    public readonly Creature Current => all.Current;

    public readonly TeamUnits GetEnumerator() => this;

    public bool MoveNext()
    {
        while (all.MoveNext())
            if (TeamSystem.IsWithin(Current.Team, team)) return true;
        return false;
    }
}
