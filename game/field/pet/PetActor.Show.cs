// Who taps the pet sees it up close: it shows off, and everything else waits.
public partial class PetActor
{
    const float CloseUp = 4, SecondsToZoom = 0.5f, SecondsOfPose = 2;

    /// <summary>Widgets on these layers keep a tap from the pet.</summary>
    public int blockingUILayers = LayerMasks.Default | LayerMasks.UI;

    readonly List<Graphic> underPointer = [];
    Routine m_Show;

    public void OnTap(PointerEvent eventData)
    {
        if (m_Show is not { IsRunning: true } && !IsUIBlocking()) m_Show = StartRoutine(PetActionRoutine());
    }

    bool IsUIBlocking()
    {
        underPointer.Clear();
        CanvasInput.ListUnderPointer(underPointer);
        return underPointer.Exists(widget => (1 << widget.SceneObject.Layer & blockingUILayers) != 0);
    }

    void StopShow()
    {
        StopRoutine(m_Show);
        m_Show = null;
    }

    /// <summary>However it ends, the player gets everything back.</summary>
    IEnumerator<Wait> PetActionRoutine()
    {
        var camera = CameraManager.Instance;
        var usual = camera.BaseOrthographSize;
        Tween zoom = null;
        try
        {
            Clear(true);
            yield return zoom = Zoom(camera, CloseUp);

            var before = m_Skeleton.Playing();
            m_Skeleton.Play(UtilRandom.TrueOrFalse ? "Walk" : "Skill_1", loop: true);
            yield return Wait.UnscaledSeconds(SecondsOfPose);

            if (before is not null) m_Skeleton.Play(before.Clip.Name, before.Loops);
            yield return zoom = Zoom(camera, usual);
        }
        finally
        {
            zoom?.Kill();
            if (camera != null) camera.BaseOrthographSize = usual;
            Clear(false);
        }
    }

    static Tween Zoom(CameraManager camera, float size) =>
        Tween.Value(camera.BaseOrthographSize, size, SecondsToZoom, value => camera.BaseOrthographSize = value).On(camera).Unscaled();

    /// <summary>Takes everything off the stage that belongs to the player, or gives it back.</summary>
    static void Clear(bool isShow)
    {
        RechargeManager.EventSystemEnabled = !isShow;
        var lobby = RootManager.Game?.UILobby;
        var people = NpcInteractionManager.Instance;
        if (isShow)
        {
            lobby?.Hide();
            people?.Hide();
        }
        else
        {
            lobby?.Show();
            people?.Restore();
        }
        EventManager.UI.Send(EventName.Input.EnableJoystick, !isShow);
    }
}
