/*
 * Drives the start of the program frame by frame, from App.Begin through the title to the lobby or
 * the prologue, and checks what is on screen and what the event log was told. A test first
 * arranges static state such as preferences, the clock, the saved user and the network question,
 * then calls App.Begin and waits with Runs until a condition holds. Steps and EventNotes turn a
 * start into one string that can be compared. Much of this state outlives a test, so what is set
 * before App.Begin decides which way the start goes.
 */
using System.Globalization;
using Vantor;

namespace Tests;

public class StartTests : WorldTests
{
    /// <summary>Nobody has played yet.</summary>
    public StartTests()
    {
        // The test framework makes a new instance for each case, so each begins without a save; a
        // test that needs one writes it with User.Save.
        LocalSaveFile.DeleteFile(DataFolder.File("user.dat"));
        App.PrologueDisabled = true;
    }

    public override void Dispose()
    {
        // The flag is static and would otherwise stay raised for the tests of other classes.
        App.PrologueDisabled = false;
        base.Dispose();
    }

    [Fact]
    public void ANewPlayerComesFromTheTitleToTheLobby()
    {
        Preferences.DeleteAll();
        using var log = new HeardLog();
        App.Begin();
        // The three waits follow the order of the start. Each stops at the first frame that
        // fulfils it, so a popup that comes and goes would be missed if it were asked for too
        // late.
        Assert.True(Runs(() => GameStateManager.Instance.IsState<TitleSceneState>()));
        Assert.True(Runs(() => World.Find<UITitlePopup>() != null));
        Assert.True(Runs(IsInTheLobby));

        Assert.Empty(log.Errors);
        Assert.Null(World.Find<UITitlePopup>());
        Assert.NotNull(RootManager.Game);
        Assert.Equal("App.ObjectManager", ObjectManager.Instance.SceneObject.Name);
        Assert.Equal(1, User.Creature.GetOwnCreatureCount());
        Assert.False(Ini.HasPrologueFinished);
    }

    /// <summary>Whoever has set out three times needs no arrows any more.</summary>
    [Fact]
    public void TheLobbyShowsHowToWalkUntilItIsKnown()
    {
        Preferences.DeleteAll();
        App.Begin();
        Assert.True(Runs(IsInTheLobby));
        var guide = World.Find<UIControlGuide>();
        Loop.RunFrame();
        Assert.False(guide.offset.Active);
        // The guide sees the flag only in the one frame between. It is lowered before the
        // assertion, so a failed check cannot leave it raised for later tests.
        App.TutorialDisabled = true;
        Loop.RunFrame();
        App.TutorialDisabled = false;
        Assert.True(guide.offset.Active);

        User.Tutorial.Complete();
        Loop.RunFrame();
        // Its arrows can be pressed.
        Hand.Point(guide.offset.AllInChildren<Image>().MaxBy(static image => image.Transform.Position.X));
        // The pointer is on the image with the greatest X, the rightmost arrow, so holding it must
        // push Direction.X close to 1.
        Input.PressPointer();
        Loop.Run(0.1f);
        Assert.True(InputManager.Instance.Direction.X > 0.9f);
        Input.ReleasePointer();
        Loop.RunFrame();

        // The pressed arrow was the first time of setting out; walks 1 and 2 with the key make
        // three. Before each the arrows must be back, and after the last the whole guide is
        // switched off.
        for (var walk = 1; walk < 3; walk++)
        {
            Loop.RunFrame();
            Assert.True(guide.offset.Active);
            Input.PressKey(Key.W);
            Loop.Run(0.1f);
            // ActiveInHierarchy is also false when a parent is switched off, so the check holds
            // whether the offset or the guide around it is hidden.
            Assert.False(guide.offset.ActiveInHierarchy);
            Input.ReleaseKey(Key.W);
            Loop.RunFrame();
        }
        Assert.False(guide.SceneObject.Active);
        Assert.True(Ini.IsControlGuideCleared);
    }

    [Fact]
    public void NumbersAreWrittenAlikeOnEveryMachine()
    {
        // InvariantCulture is read-only, so only a clone can take the comma. With it 1.5 would be
        // written "1,5" if App.Begin left the culture alone.
        var machine = (CultureInfo)CultureInfo.InvariantCulture.Clone();
        machine.NumberFormat.NumberDecimalSeparator = ",";
        CultureInfo.CurrentCulture = machine;
        App.Begin();
        Assert.Equal("1.5", $"{1.5f}");
    }

    /// <summary>
    /// Pieces of the expected text, in the form that Steps.ToString gives. Each ends with the
    /// separator so that the next can be put straight behind it.
    /// </summary>
    const string Online = "Looking for the network... / Lighting the lamps... / Waking the creatures... / ";
    const string Offline = "Looking for the network... / UINetworkCheckPopup / Lighting the lamps... / Waking the creatures... / ";
    const string Session = "CheckPoint.SessionStart / TitleSceneStart / LoadingStart / LoadingComplete / ";

    /// <summary>
    /// No answer (null) must lead the same way as NotReached: the check popup appears and the start
    /// still goes on. In the last three rows the prologue is allowed, but it is entered only by a
    /// player who has neither seen it nor owns a creature.
    /// </summary>
    [Theory]
    [InlineData(NetworkConnectionStatus.Reached, Online + Session + "LobbySceneStart")]
    [InlineData(NetworkConnectionStatus.NotReached, Offline + Session + "LobbySceneStart")]
    [InlineData(null, Offline + Session + "LobbySceneStart")]
    [InlineData(NetworkConnectionStatus.Reached, Online + Session + "PrologueSceneStart", true)]
    [InlineData(NetworkConnectionStatus.Reached, Online + Session + "LobbySceneStart", true, true)]
    [InlineData(NetworkConnectionStatus.Reached, Online + Session + "LobbySceneStart", true, false, true)]
    public void TheStartGoesStepByStep(NetworkConnectionStatus? network, string expected, bool hasPrologue = false, bool sawPrologue = false, bool ownsCreature = false)
    {
        Preferences.DeleteAll();
        FixedDateTime.Timestamp = 0;
        NewPlayer.Begin();
        // The creature has to be added before User.Save so that it is part of what is written.
        if (ownsCreature) User.Creature.Add("Creature_10006");
        User.Save();
        Ini.HasPrologueFinished = sawPrologue;
        // Nobody completes the TaskCompletionSource, so its task never ends and the start has to
        // stop waiting by itself.
        TitleSceneState.AsksTheNetwork = () => network is { } status ? Task.FromResult(status) : new TaskCompletionSource<NetworkConnectionStatus>().Task;
        // Old listeners go before Steps joins, and Steps joins before App.Begin so that it hears
        // the first messages too.
        EventManager.Clear();
        var steps = new Steps();
        EventManager.LogEvent.Add(steps);

        App.Begin();
        // The constructor has set this to true; the value for this case is in place before Runs
        // lets the next frame pass.
        App.PrologueDisabled = !hasPrologue;
        Assert.True(Runs(steps.Look));
        // Listener and network question are static, so both are put back before the assertion,
        // which may throw.
        EventManager.LogEvent.Clear();
        TitleSceneState.AsksTheNetwork = NetworkConnectionValidator.VerifyAsync;
        Assert.Equal(expected, steps.ToString());
    }

    /// <summary>What the player sees of the start, and what the event log is told.</summary>
    class Steps : IEventListener
    {
        readonly List<string> seen = [];

        /// <summary>True at the end.</summary>
        public bool Look()
        {
            // The popup shows one text at a time, so it is read at every look and kept once. A
            // missing popup and a null or empty text are passed over.
            if (World.Find<UITitlePopup>()?.textLoading.text is { Length: > 0 } text && !seen.Contains(text)) seen.Add(text);
            // An empty list gives null here, which matches neither name and so counts as not
            // finished.
            return seen.LastOrDefault() is EventName.FTUE.App.LobbySceneStart or EventName.FTUE.App.PrologueSceneStart;
        }

        public void OnEvent(EventMessage msg)
        {
            // Looking first puts a text already on screen ahead of the message that follows it.
            // Once a scene start is the last entry, further messages are ignored.
            if (Look()) return;
            // The title popup is left out because its texts already stand for it. LoadingComplete
            // is named separately since it does not end in "Start".
            if (msg.Msg == EventName.UIPopup.Open && msg.InParams.TryCast(out string name) && name != nameof(UITitlePopup)) seen.Add(name);
            else if (msg.Msg.EndsWith("Start") || msg.Msg == EventName.FTUE.App.LoadingComplete) seen.Add(msg.Msg);
        }

        public override string ToString() => string.Join(" / ", seen);
    }

    [Theory]
    [InlineData(0, "001. PlayerLaunchedGame, 002. TitleSceneStart, 003. LoadingStart, 004. LoadingComplete, 005. LobbySceneStart, 006. Tutorial.Play_TryTalk_01")]
    [InlineData(1, "")]
    public void OnlyTheFirstSessionCountsItsSteps(int sessionsBefore, string expected)
    {
        Preferences.DeleteAll();
        FixedDateTime.Timestamp = 0;
        NewPlayer.Begin();
        User.Save();
        LogPrefs.appSessionCount.Value = sessionsBefore;
        // The step counter is static; set to 1, it lets the expected numbers begin with 001
        // whatever ran before.
        LOG.FTUE.JumpStep(1);
        EventManager.LogEvent.Clear();
        var notes = new EventNotes();
        LogEventSystem.Instance.AttachEventLogger(notes);
        App.Begin();
        Assert.True(Runs(IsInTheLobby));
        LogEventSystem.Instance.Release();
        // Only funnel notes count, and of each the part behind "CAT=". If there are none the
        // result is "", as the second row expects.
        Assert.Equal(expected, string.Join(", ", notes.Take().Where(text => text.StartsWith("FTUE_FUNNEL")).Select(text => text.Split("CAT=")[1])));
    }

    /// <summary>Whoever a scene has started is released with it, and no listener stays behind.</summary>
    [Fact]
    public void ScenesCanBeLeftAndEnteredAgain()
    {
        Preferences.DeleteAll();
        EventManager.Clear();
        using var log = new HeardLog();
        App.Begin();
        Assert.True(Runs(IsInTheLobby));
        // Gives late listeners a second to join; each round below waits as long, so that like is
        // compared with like.
        Loop.Run(1);
        var listeners = Listeners();
        for (var i = 0; i < 2; i++)
        {
            GameStateManager.Instance.SetNextStateImmediately<PrologueSceneState>();
            Assert.True(Runs(() => RootManager.Root is PrologueRoot && GameManager.Instance.FSM is not null));
            Assert.Null(RootManager.Game);
            GameStateManager.Instance.SetNextStateImmediately<LobbySceneState>();
            Assert.True(Runs(IsInTheLobby));
            Loop.Run(1);
        }
        Assert.Empty(log.Errors);
        Assert.Equal(listeners, Listeners());

        // Names are sorted because the order of joining may differ between visits. Duplicates
        // stay, so one listener too many shows.
        static string Listeners() => string.Join("\n", new[] { EventManager.Default, EventManager.UI, EventManager.Game, EventManager.System, EventManager.LogEvent }
            .Select(channel => $"{channel}: {string.Join(", ", channel.Events.Select(listener => listener.GetType().Name).Order())}"));
    }

    /// <summary>
    /// False as long as there is no GameManager, so it can be asked from the first frame on.
    /// </summary>
    static bool IsInTheLobby() => GameManager.Instance?.GetState<FieldState>() is not null;

    /// <summary>
    /// An answer in time is passed on; a failed task and one that never ends both give the fallback
    /// of -1.
    /// </summary>
    public static TheoryData<Task<int>, int> Answers => new()
    {
        { Task.FromResult(1), 1 },
        { Task.FromException<int>(new IOException("no route")), -1 },
        { new TaskCompletionSource<int>().Task, -1 },
    };

    [Theory]
    [MemberData(nameof(Answers))]
    public async Task WhoeverFailsOrNeverAnswersIsLeftOut(Task<int> asked, int expected)
    {
        var answer = TitleSceneState.Answer(asked, -1);
        Loop.Run(5);
        // Checked before the await, which would hang the test if the answer were still open.
        Assert.True(answer.IsCompleted);
        Assert.Equal(expected, await answer);
    }

    /// <summary>Real time passes too, for what is done on other threads.</summary>
    static bool Runs(Func<bool> until)
    {
        // Runs at most 1500 frames, with a sleep of at least a millisecond after each. The
        // condition is asked before each frame, so one that already holds costs none, and once
        // more at the end to count the last frame.
        for (var left = 1500; left > 0 && !until(); left--)
        {
            Loop.RunFrame();
            Thread.Sleep(1);
        }
        return until();
    }
}
