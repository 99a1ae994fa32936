/// <summary>Notices who walks without getting anywhere, behind a friend or beside an obstacle.</summary>
public sealed class Treadmill
{
    const float Longest = 1;
    const float Step = 0.3f;

    readonly Dictionary<Creature, (Vector3 Place, float Seconds)> walkers = [];

    /// <summary>How often somebody did so for a second that one sees, however long it went on.</summary>
    public int Cases { get; private set; }

    /// <summary>To be called after each frame of a fight.</summary>
    public void Look()
    {
        foreach (var creature in UnitManager.Instance.Creatures)
        {
            if (!walkers.TryGetValue(creature, out var walk) || !Walks(creature) || Vector3.Distance(walk.Place, creature.Position) > Step)
            {
                walkers[creature] = (creature.Position, 0);
                continue;
            }
            var seconds = walk.Seconds + Time.Step;
            if (walk.Seconds < Longest && seconds >= Longest) Cases++;
            walkers[creature] = (walk.Place, seconds);
        }
    }

    static bool Walks(Creature creature) => creature.FSM.IsState(creature.FSM.CHASE_STATE) && creature.PathAgent is { Enabled: true, IsStopped: false };
}
