/// <summary>Shows how to walk, until the player has done it a few times.</summary>
public partial class UIControlGuide : Component
{
    const int TimesToLearn = 3;
    const int Undecided = 0, Person = 1;

    /// <summary>
    /// A child of the object that carries this component. Switching it off hides the guide while
    /// EachFrame goes on and can show it again; Resolve switches off the whole object instead.
    /// </summary>
    public SceneObject offset;

    /// <summary>
    /// Counts the walks begun while the guide was showing. It is kept in memory only, so it starts
    /// at 0 with a new instance.
    /// </summary>
    int testCount;

    /// <summary>It never comes back.</summary>
    public void Resolve()
    {
        SceneObject.Active = false;
        ShowPad(false);
        Ini.IsControlGuideCleared = true;
    }

    protected override void WhenCreated()
    {
        // Without user data the flag is not read, and the guide stays on.
        if (DataManager.UserData is not null && Ini.IsControlGuideCleared) SceneObject.Active = false;
    }

    protected override void EachFrame()
    {
        var canWalk = !User.Tutorial.IsPlaying() && GameManager.Instance.IsState<FieldState>();
        var isWalking = InputManager.Instance.IsInputing();
        // This has to come before the next line, while offset still tells what the last frame
        // showed. A drag hides the guide in its first frame, so it counts once however long it
        // lasts.
        if (canWalk && isWalking && offset.Active) testCount++;
        offset.Active = canWalk && !isWalking;
        ShowPad(offset.Active);
        if (!canWalk) return;
        if (testCount >= TimesToLearn) Resolve();
        // The first counted walk is enough for this, not the third. ReportPerson changes the
        // stored value, which keeps the report from being sent again.
        if (testCount > 0 && LogPrefs.isPossibleBotType == Undecided) ReportPerson();
    }

    /// <summary>Its arrows look like buttons, so they are some.</summary>
    void ShowPad(bool isShown)
    {
        // The pad is the middle of the guide on the screen, and null takes it away. Before there
        // is a joystick, nothing happens.
        if (InputManager.Instance.joystick is { } joystick) joystick.Pad = isShown ? offset.Transform.Position.XY() : null;
    }

    static void ReportPerson()
    {
        USER_PROPERTY.IS_POSSIBLE_BOT("NO");
        LogPrefs.isPossibleBotType.Value = Person;
    }
}
