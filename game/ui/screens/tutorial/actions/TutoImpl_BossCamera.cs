/*
 * Holds the camera still for a part of a lesson, and later moves it to the local player and lets
 * it go. The hold outlasts the step that takes it, until the second action exits or the manager
 * leaves the topic or steps back.
 */
using KOL.Vantor.Table;

/// <summary>The camera stays where it is.</summary>
public class TutoImpl_BossCameraActionStart(TableTutorialData row) : TutoImpl(row)
{
    public override void OnEnter()
    {
        base.OnEnter();
        HeldCamera.Hold();
    }

    public override IEnumerator<Wait> OnExecute()
    {
        yield return Wait.UnscaledSeconds(0.1f);
    }
}

/// <summary>The camera goes back to the tamer and follows again.</summary>
public class TutoImpl_BossCameraActionEnd(TableTutorialData row) : TutoImpl(row)
{
    public override IEnumerator<Wait> OnExecute()
    {
        var tween = CameraManager.Instance.Transform.MoveTo(UnitManager.Instance.LocalPlayer.Position, 0.5f).Ease(Ease.OutCubic).Unscaled();
        try
        {
            yield return tween;
            yield return Wait.UnscaledSeconds(0.1f);
        }
        finally
        {
            // A step cut short mustn't leave the tween moving the camera.
            tween.Kill();
        }
    }

    public override void OnExit()
    {
        base.OnExit();
        HeldCamera.LetGo();
    }
}
