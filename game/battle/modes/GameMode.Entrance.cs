// Both sides walk onto the map before they fight.
public partial class GameMode
{
    const float WalkSeconds = 2;

    static readonly Vector3 walk = new(3, 0, 0);

    /// <summary>In game time.</summary>
    public static IEnumerator<Wait> WaitAsync(float duration)
    {
        for (var elapsed = 0f; elapsed < duration;)
        {
            elapsed += App.DeltaTime;
            yield return Wait.Frame;
        }
    }

    /// <summary>The end of the walk leaves the creature walking: its first state takes over.</summary>
    public static IEnumerator<Wait> MoveAsync(Creature unit, Vector3 start, Vector3 destination, float duration)
    {
        unit.SetAnimationInternal(CreatureAnimations.Walk, true, null);
        for (var elapsed = 0f; elapsed < duration;)
        {
            elapsed += App.DeltaTime;
            unit.Warp(Vectors.Slerp(start, destination, Math.Min(elapsed / duration, 1)));
            yield return Wait.Frame;
        }
    }

    /// <summary>Bosses are there already and show themselves.</summary>
    protected IEnumerator<Wait> WalkIn()
    {
        LookAtTheMiddle();
        yield return Wait.Frame;
        foreach (var creature in UnitManager.Instance.FindUnits(Team.Player1)) WalkIn(creature, -walk);
        foreach (var creature in UnitManager.Instance.FindUnits(Team.Player2))
        {
            if (creature.TableCreatureData.boss) creature.SetState(creature.FSM.APPEARANCE_STATE, null);
            else WalkIn(creature, walk);
        }
        yield return Owner.StartRoutine(WaitAsync(WalkSeconds));
    }

    /// <summary>Both sides stand in their places already.</summary>
    protected static IEnumerator<Wait> StandReady()
    {
        LookAtTheMiddle();
        yield return Wait.Seconds(0.1f);
    }

    static void LookAtTheMiddle()
    {
        CameraManager.Instance.SetCamera(null, CameraSetting.PvP, immediate: true);
        CameraManager.Instance.MoveImmediately(Vector3.Zero);
    }

    void WalkIn(Creature creature, Vector3 from) => Owner.StartRoutine(MoveAsync(creature, creature.Position + from, creature.Position, WalkSeconds));
}
