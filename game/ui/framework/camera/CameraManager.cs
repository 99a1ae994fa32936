using Vantor;

/// <summary>The rig of the game's camera. On the field it follows the tamer, in battles it stands still.</summary>
public partial class CameraManager : MonoSingleton<CameraManager>
{
    /// <summary>The camera on this rig unless set.</summary>
    public Camera m_GameCamera;

    /// <summary>Added to the place of what is followed. Each setting gives its own height.</summary>
    public Vector3 offset;

    // In seconds: about so long it takes to catch up.
    public float moveSpeed = 0.2f;
    public float zoomSpeed = 0.2f;

    /// <summary>More sees more.</summary>
    public float zoom = 1;

    SmoothFollow m_Move;
    SmoothFollow m_Zoom;
    float m_BaseOrthographSize;

    public Camera MainCamera => m_GameCamera ??= InChildren<Camera>(inactive: true);

    /// <summary>Null while it follows nobody.</summary>
    public SceneObject TrackUnit { get; set; }

    /// <summary>Somebody else moves it.</summary>
    public bool IsManualUpdate { get; set; }

    /// <summary>Half the height of the view before zoom.</summary>
    public float BaseOrthographSize
    {
        get => m_BaseOrthographSize;
        set => MainCamera.Size = m_BaseOrthographSize = value;
    }

    public virtual void Initialize() { }

    public virtual void Release() { }

    /// <summary>For the field alone: battles bring a setting of their own.</summary>
    public void SetCamera(CameraSettingType type, SceneObject target)
    {
        if (type == CameraSettingType.Field) SetCamera(target, CameraSetting.Field(target.Transform.Position), immediate: true);
    }

    /// <summary>Ends whatever the camera is in the middle of.</summary>
    public void SetCamera(SceneObject trackUnit, CameraSetting setting, bool immediate)
    {
        StopRoutine(m_TrackingRoutine);
        StopRoutine(m_ForceMoveRoutine);
        TrackUnit = trackUnit;
        offset.Y = setting.yStartOffset;
        BaseOrthographSize = setting.orthographSize;
        if (immediate) MoveImmediately(setting.startPosition);
    }

    public void ChangeTrackUnit(SceneObject unit) => TrackUnit = unit;

    public void MoveImmediately(Vector3 position)
    {
        m_Move.Stop();
        Transform.Position = position;
    }

    protected override void AfterFrame()
    {
        if (IsManualUpdate || TrackUnit == null || IsForceMoving) return;
        Transform.Position = m_Move.Step(Transform.Position, TrackUnit.Transform.Position + offset, moveSpeed, Time.UnscaledStep);
        MainCamera.Size = m_Zoom.Step(MainCamera.Size, m_BaseOrthographSize * zoom, zoomSpeed, Time.UnscaledStep);
    }
}
