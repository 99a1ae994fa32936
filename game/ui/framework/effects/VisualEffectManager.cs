using Vantor;

/// <summary>Shakes the picture.</summary>
public class VisualEffectManager : Singleton<VisualEffectManager>
{
    Routine m_Handle;
    Transform cameraTransform;
    Vector3 originalPosition;

    /// <summary>Remembers where the camera rests on its rig.</summary>
    public void Initialize()
    {
        cameraTransform = CameraManager.Instance.MainCamera.Transform;
        originalPosition = cameraTransform.LocalPosition;
    }

    public void Release()
    {
        Scheduler.Stop(m_Handle);
        if (cameraTransform != null) cameraTransform.LocalPosition = originalPosition;
    }

    /// <summary>Fades out over its seconds, also while the game stands still. The latest shake counts.</summary>
    /// <param name="magnitude">In units of the world.</param>
    public void PlayShake(float duration, float magnitude)
    {
        Scheduler.Stop(m_Handle);
        if (cameraTransform != null) m_Handle = Scheduler.Run(Shake(duration, magnitude), endsWith: cameraTransform.SceneObject);
    }

    IEnumerator<Wait> Shake(float duration, float magnitude)
    {
        for (var elapsed = 0f; elapsed < duration; elapsed += Time.UnscaledStep)
        {
            var strength = magnitude * (1 - elapsed / duration);
            cameraTransform.LocalPosition = originalPosition with { X = strength * Swing(), Y = strength * Swing() };
            yield return Wait.Frame;
        }
        cameraTransform.LocalPosition = originalPosition;
    }

    static float Swing() => RandomSource.Global.Range(-1f, 1f);
}
