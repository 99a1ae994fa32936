using KOL.Vantor.Table;

namespace Tests;

/// <summary>
/// Plays as a person does: it sees widgets and the dashed line, and has a keyboard and a pointer. It knows no shortcut, so where
/// it gets stuck a person would be lost too. What it does in a popup stands in Robot.Screens.cs: whoever builds a screen that
/// comes up by itself teaches it there.
/// </summary>
sealed partial class Robot : IEventListener, IDisposable
{
    const int FramesBetweenThoughts = 6;

    /// <summary>Minutes of the game without anything won, met or caught.</summary>
    const float Patience = 8;

    readonly Queue<string> messages = [];
    readonly HeardLog log = new();
    readonly Random random;
    (int, int, int, int, int) progress;
    double changedAt;

    public Robot(int seed)
    {
        random = new Random(seed);
        EventManager.Default.Add(this);
        changedAt = Time.UnscaledNow;
    }

    public int Losses { get; private set; }

    /// <summary>Whom it takes along when the story asks.</summary>
    public string FirstCreature { get; init; } = CreatureKey.Creature_10002;

    /// <summary>How many battles it still wants to fight in dungeons.</summary>
    public int Runs { get; set; }

    static PlayerFieldActor Tamer => FieldActorManager.Instance.LocalPlayer as PlayerFieldActor;

    /// <summary>Throws when it is stuck, and says where.</summary>
    public void PlayUntil(Func<bool> done)
    {
        while (!done())
        {
            Think();
            for (var i = 0; i < (held.Count > 0 ? FramesBetweenThoughts : Reaction); i++) Loop.RunFrame();
            if (log.Errors.Count > 0) throw new InvalidOperationException($"An error was logged. {Situation}");
            if (HasProgress()) changedAt = Time.UnscaledNow;
            else if (Time.UnscaledNow - changedAt > Patience * 60) throw new InvalidOperationException($"The robot is stuck. {Situation}");
        }
        LetGo();
    }

    /// <summary>Presses buttons one after the other, each as soon as it can.</summary>
    public void PressInTurn(params string[] buttons)
    {
        foreach (var button in buttons)
        {
            for (var left = 600; !Press(null, button); left--)
            {
                if (left == 0) throw new InvalidOperationException($"There is no way to {button}. {Situation}");
                Loop.RunFrame();
            }
            Loop.Run(0.5f);
        }
    }

    public void Dispose()
    {
        LetGo();
        log.Dispose();
        EventManager.Default.Remove(this);
    }

    void IEventListener.OnEvent(EventMessage msg)
    {
        if (messages.Count == 8) messages.Dequeue();
        messages.Enqueue(msg.Msg);
    }

    string Situation => $"""
        Field {User.Stage.FieldLevel}, person {User.Field.FieldProgress}, {User.Field.FilledFieldKey}/{User.Field.TargetClearCount} keys, at {Tamer?.Position}; {Losses} matches lost
        keys in hand: {User.Currency.FieldKey.Balance}, at the platform: {World.FindAll<PlatformFieldActor>().Select(static platform => platform.Position).FirstOrDefault()}
        in a match: {GameMode.Current is not null}
        lesson: {TutorialManager.Instance?.TableTutorialData?.Key}
        popups: {string.Join(", ", World.FindAll<BaseUIPopup>().Select(static popup => popup.TypeName))}
        buttons: {string.Join(", ", Buttons(null).Select(static button => button.SceneObject.Name).Distinct())}
        creatures: {string.Join(", ", User.Creature.CachedCreatureDatas.Select(static creature => $"{creature.Key} {creature.Level.Level}"))}
        toasts: {string.Join(", ", World.FindAll<UIToastMessage>().Select(static toast => toast.textMessage.text))}
        messages: {string.Join(", ", messages)}
        errors: {string.Join("\n", log.Errors)}
        """;

    void Think()
    {
        if (FollowLesson())
        {
            LetGo();
        }
        else if (UIPopupManager.Instance.Current is { } popup)
        {
            LetGo();
            Answer(popup);
        }
        else if (GameMode.Current is not null) Fight();
        else if (RootManager.Root is PrologueRoot) Press(null, "Next");
        else if (GameManager.Instance.GetState<FieldState>() is null) return;
        else if (Runs > 0) Press(null, "Quest_Dungeon");
        else if (Tamer is { } tamer && tamer != null) Walk(tamer);
    }

    bool HasProgress()
    {
        var now = (User.Stage.FieldLevel, User.Field.FieldProgress, User.Field.FilledFieldKey, User.Creature.GetOwnCreatureCount(), User.Account.Level);
        if (now == progress) return false;
        progress = now;
        return true;
    }
}
