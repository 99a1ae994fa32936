/// <summary>Knows whether the player steers, and counts how often they touch the screen.</summary>
public class InputManager : Vantor.MonoSingleton<InputManager>
{
    /// <summary>Somebody else gives the direction.</summary>
    public bool manualUpdate;

    [MayBeMissing] public Joystick joystick;

    public Vector2 Direction { get; set; }

    /// <summary>Of the joystick, from 0 to 1.</summary>
    public float Magnitude => joystick == null ? 0 : joystick.Direction.Length();

    public void Initialize()
    {
        joystick = World.Find<Joystick>(inactive: true);
        if (joystick != null) joystick.Camera = CameraManager.Instance.MainCamera;
    }

    public void Release() { }

    public bool IsTouchDown() => Magnitude > InputService.DeadZone;

    public bool IsInputing() => !manualUpdate && IsTouchDown();

    public bool TouchEnable() => true;

    public bool IsKeyDown() => false;

    protected override void EachFrame()
    {
        if (Input.PointerWentDown) User.Account.Statistics.clicks++;
        if (IsInputing()) Direction = joystick.Direction;
    }
}
