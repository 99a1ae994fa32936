using Vantor;

namespace Tests;

public class StartTests : WorldTests
{
    readonly List<string> errors = [];

    [Fact]
    public void ANewPlayerComesFromTheTitleToTheLobby()
    {
        Preferences.DeleteAll();
        EngineLog.Written += Note;
        App.Begin();
        Assert.True(Runs(() => GameStateManager.Instance.IsState<TitleSceneState>()));
        Assert.True(Runs(() => World.Find<UITitlePopup>() != null));
        Assert.True(Runs(() => GameManager.Instance?.GetState<FieldState>() is not null));
        EngineLog.Written -= Note;

        Assert.Empty(errors);
        Assert.Null(World.Find<UITitlePopup>());
        Assert.NotNull(RootManager.Game);
        Assert.Equal(1, User.Creature.GetOwnCreatureCount());
        Assert.False(Ini.HasPrologueFinished);
    }

    [Theory]
    [InlineData(0, "001. PlayerLaunchedGame, 002. TitleSceneStart, 003. LoadingStart, 004. LoadingComplete, 005. LobbySceneStart")]
    [InlineData(1, "")]
    public void OnlyTheFirstSessionCountsItsSteps(int sessionsBefore, string expected)
    {
        Preferences.DeleteAll();
        LogPrefs.appSessionCount.Value = sessionsBefore;
        LOG.FTUE.JumpStep(1);
        EventManager.LogEvent.Clear();
        var notes = new EventNotes();
        LogEventSystem.Instance.AttachEventLogger(notes);
        App.Begin();
        Assert.True(Runs(() => GameManager.Instance?.GetState<FieldState>() is not null));
        LogEventSystem.Instance.Release();
        Assert.Equal(expected, string.Join(", ", notes.Take().Where(text => text.StartsWith("FTUE_FUNNEL")).Select(text => text.Split("CAT=")[1])));
    }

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
        Assert.True(answer.IsCompleted);
        Assert.Equal(expected, await answer);
    }

    /// <summary>Real time passes too, for what is done on other threads.</summary>
    static bool Runs(Func<bool> until)
    {
        for (var left = 1500; left > 0 && !until(); left--)
        {
            Loop.RunFrame();
            Thread.Sleep(1);
        }
        return until();
    }

    void Note(LogKind kind, string text, string stack)
    {
        if (kind is LogKind.Error or LogKind.Exception) errors.Add(text);
    }
}
