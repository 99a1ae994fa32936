/// <summary>Tells an actor where the player wants it to go.</summary>
public interface IInputService
{
    /// <summary>Of length 1; the last one while nobody steers.</summary>
    Vector2 Direction { get; set; }

    bool IsPressed { get; }

    /// <summary>Looks for the joystick of the scene.</summary>
    void BindController();

    void Update();
}
