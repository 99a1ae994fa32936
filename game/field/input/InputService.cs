/// <summary>Reads the joystick. However little it is pushed, the direction has its full length.</summary>
public class InputService : IInputService
{
    /// <summary>Below it the joystick counts as released.</summary>
    public const float DeadZone = 0.01f;

    Joystick m_Joystick;

    public Vector2 Direction { get; set; }

    public bool IsPressed => m_Joystick != null && m_Joystick.Direction.Length() > DeadZone;

    public void BindController()
    {
        m_Joystick = World.Find<Joystick>(inactive: true);
        if (m_Joystick != null) m_Joystick.Camera = CameraManager.Instance.MainCamera;
    }

    public void Update()
    {
        if (IsPressed) Direction = m_Joystick.Direction.Normalized();
    }

    public bool IsInputing() => IsPressed;

    public bool IsKeyDown() => false;
}
