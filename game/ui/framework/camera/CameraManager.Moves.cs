public partial class CameraManager
{
    /// <summary>
    /// What each BeginTrack replaced, the latest on top, so that tracks can be nested.
    /// </summary>
    readonly Stack<(SceneObject Unit, CameraSetting Setting)> m_CamTrackTrace = [];
    Routine m_ForceMoveRoutine;
    Routine m_TrackingRoutine;

    /// <summary>
    /// Also false before the first search, while the routine is still null.
    /// </summary>
    public bool IsSearchProcessing => m_TrackingRoutine is { IsRunning: true };

    bool IsForceMoving => m_ForceMoveRoutine is { IsRunning: true };

    /// <summary>Goes straight to the target, wherever that moves meanwhile.</summary>
    public Routine ForceMove(SceneObject target, float moveTime)
    {
        StopRoutine(m_ForceMoveRoutine);
        return m_ForceMoveRoutine = StartRoutine(MoveTo(target, moveTime));
    }

    /// <summary>Shows the player what has drawn attention on the field, and comes back.</summary>
    public void ProcessSearch(SceneObject player, SceneObject target, float trackingTime, float waitTime) =>
        m_TrackingRoutine = StartRoutine(Search(player, target, trackingTime, waitTime));

    /// <summary>Follows another one until <see cref="EndTrack"/>.</summary>
    public void BeginTrack(SceneObject unit, CameraSetting setting)
    {
        // Has to come before SetCamera, which overwrites the unit, the height and the size that
        // are saved here.
        m_CamTrackTrace.Push((TrackUnit, new CameraSetting { yStartOffset = offset.Y, orthographSize = BaseOrthographSize }));
        SetCamera(unit, setting, immediate: true);
    }

    public void EndTrack()
    {
        // Throws on an empty stack, so each call needs a BeginTrack before it.
        var (unit, setting) = m_CamTrackTrace.Pop();
        SetCamera(unit, setting, immediate: true);
    }

    /// <summary>
    /// AfterFrame eases the view towards the base size times zoom: a base of 10 goes to 15 here.
    /// </summary>
    public void BeginZoomOut() => (zoom, offset) = (1.5f, new Vector3(0, -7, 0));
    public void BeginZoomIn() => (zoom, offset) = (0.5f, Vector3.Zero);
    public void EndZoom() => (zoom, offset) = (1, Vector3.Zero);

    IEnumerator<Wait> MoveTo(SceneObject target, float moveTime)
    {
        var start = Transform.Position;
        var end = target.Transform.Position;
        for (var elapsed = 0f; elapsed < moveTime; elapsed += Time.Step)
        {
            // Read anew each frame to meet a moving target. Once that is gone, its last place
            // remains the goal.
            if (target != null) end = target.Transform.Position;
            // Measured from the fixed start, so the pace is even: after 0.5 of 2 seconds it is a
            // quarter of the way.
            Transform.Position = Vector3.Lerp(start, end, elapsed / moveTime);
            yield return Wait.Frame;
        }
    }

    IEnumerator<Wait> Search(SceneObject player, SceneObject target, float trackingTime, float waitTime)
    {
        if (target == null) yield break;
        try
        {
            RootManager.Game?.UILobby?.Hide();
            IsManualUpdate = true;
            ForceMove(target, trackingTime);
            yield return Wait.Until(() => !IsForceMoving);

            // Hands the camera back to AfterFrame, which follows the target during the wait.
            IsManualUpdate = false;
            TrackUnit = target;
            yield return Wait.Seconds(waitTime);

            IsManualUpdate = true;
            TrackUnit = player;
            ForceMove(player, trackingTime);
            yield return Wait.Until(() => !IsForceMoving);
        }
        finally
        {
            // In finally, so that the lobby returns and following resumes even when a step above
            // throws.
            RootManager.Game?.UILobby?.Show();
            IsManualUpdate = false;
        }
    }
}
