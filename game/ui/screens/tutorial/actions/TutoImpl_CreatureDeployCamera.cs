/*
 * Zooms in on the creatures of Team.Player1 while they walk on the spot, and zooms out again in a
 * later step. The first action takes hold of the camera and doesn't let go on exit; the second
 * does. Both run Zoom, which is unscaled and so goes on while a step stops the time.
 */
using KOL.Vantor.Table;

/// <summary>The camera comes closer, and the player's creatures walk on the spot while everybody else stands still.</summary>
public class TutoImpl_CreatureDeployCameraActionStart(TableTutorialData row) : TutoImpl(row)
{
    /// <summary>
    /// Together about 2.5 real seconds, after the one frame that every action waits first.
    /// </summary>
    const float SecondsToZoom = 0.5f, SecondsToWalk = 2;

    public override void OnEnter()
    {
        base.OnEnter();
        HeldCamera.Hold();
    }

    public override IEnumerator<Wait> OnExecute()
    {
        yield return Wait.For(Zoom(Table.Define.MODE_STAGE_CAMERA_ORTHO, 4, SecondsToZoom));
        // Taken before "Walk" replaces the animations, and kept as a list, so that the same
        // creatures get back what they played.
        var creatures = UnitManager.Instance.Any(Team.Player1).ConvertAll(static creature => (Creature: creature, Before: creature.GetAnimationState()));
        UnitManager.Instance.UpdateEnabled = false;
        try
        {
            foreach (var (creature, _) in creatures) Play(creature, isUnscaled: true, ("Walk", true));
            yield return Wait.UnscaledSeconds(SecondsToWalk);
        }
        finally
        {
            // The step may end because the scene does: creatures and manager can be gone by then,
            // hence both tests.
            foreach (var (creature, before) in creatures)
                if (creature != null) Play(creature, isUnscaled: false, before);
            if (UnitManager.IsValid()) UnitManager.Instance.UpdateEnabled = true;
        }
    }

    /// <summary>Whatever the speed of the game.</summary>
    public static IEnumerator<Wait> Zoom(float from, float to, float seconds)
    {
        var zoom = Tween.Value(from, to, seconds, static size => CameraManager.Instance.BaseOrthographSize = size).Unscaled();
        try
        {
            yield return zoom;
        }
        finally
        {
            // Stopping the step in the middle of a zoom would otherwise leave the tween changing
            // the size.
            zoom.Kill();
        }
    }

    static void Play(Creature creature, bool isUnscaled, (string Name, bool Loop) clip)
    {
        creature.SetAnimationTimeScale(isUnscaled);
        creature.SetAnimationInternal(clip.Name, clip.Loop, null);
    }
}

/// <summary>The camera goes back and follows again.</summary>
public class TutoImpl_CreatureDeployCameraActionEnd(TableTutorialData row) : TutoImpl(row)
{
    public override IEnumerator<Wait> OnExecute()
    {
        yield return Wait.For(TutoImpl_CreatureDeployCameraActionStart.Zoom(3, Table.Define.MODE_STAGE_CAMERA_ORTHO, 0.5f));
        yield return Wait.UnscaledSeconds(0.1f);
    }

    public override void OnExit()
    {
        base.OnExit();
        HeldCamera.LetGo();
    }
}
