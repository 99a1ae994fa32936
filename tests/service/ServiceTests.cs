/*
 * Gives each service test its own server, log folder and freshly reset client, and puts the shared
 * state back afterwards. The field initializers create the server before the constructor uses its
 * address. Tests run on the thread that makes the frames, so they must wait through Await, which
 * keeps the game's loop turning; blocking on a task would stop the very frames it may need.
 * TestPolicy records what the client reports and decides about further tries.
 */
using KOL.Base;
using qo;
using qo.Service;
using Sample;

namespace Tests;

/// <summary>A client and the server that it talks to.</summary>
public abstract class ServiceTests : WorldTests
{
    protected readonly StandInServer server = new();
    protected static SampleClient client => SampleClient.Instance;
    /// <summary>
    /// A new name for each test, so Logged reads no lines of another one.
    /// </summary>
    readonly string logs = DataFolder.File("service-" + Guid.NewGuid());

    protected ServiceTests()
    {
        LogManager.Start(logs, DateTime.Now);
        HttpServerClient.ServerAddr = server.Address;
        SampleClient.Reset();
    }

    public override void Dispose()
    {
        base.Dispose();
        SynchronizeManager.AskServerTime = null;
        server.Dispose();
        LogManager.Start(DataFolder.File("Log"), DateTime.Now);
    }

    /// <summary>What stands in the log since the test began.</summary>
    protected string Logged()
    {
        LogManager.SaveLogs(clearAfterSave: false);
        return string.Concat(Directory.GetFiles(logs, "*.txt", SearchOption.AllDirectories).Select(File.ReadAllText));
    }

    /// <summary>Makes frames until it is done. Answers need real time.</summary>
    protected static T Await<T>(Task<T> task)
    {
        // Without the cast this would call itself for ever instead of the overload for Task.
        Await((Task)task);
        return task.Result;
    }

    protected static void Await(Task task)
    {
        Await(() => task.IsCompleted);
        // Throws the task's own exception, not one wrapped in an AggregateException, so tests can
        // expect its real type.
        task.GetAwaiter().GetResult();
    }

    protected static void Await(Func<bool> condition)
    {
        // The condition is checked before each frame, so what is already done costs none. After
        // 5000 frames, at least five seconds, the test fails.
        for (var left = 5000; !condition(); left--)
        {
            Assert.True(left > 0, "It takes too long.");
            Loop.RunFrame();
            Thread.Sleep(1);
        }
    }
}

/// <summary>Notes what it is told.</summary>
public class TestPolicy : HttpServerClientConfig, IKolServiceUserNotificationHandler
{
    public List<string> Told { get; } = [];
    public bool TriesAgain { get; set; } = true;
    public int? Tries { get; set; }
    public override int MaxRetryCount => Tries ?? base.MaxRetryCount;

    public override Task OnServerFailureAsync(ErrorCode errorCode, SubErrorCode subErrorCode, ServerErrorResponse serverErrorResponse) => Tell(serverErrorResponse.ErrorCodeName);

    public override async Task<bool> OnTemporalFailureAsync(int httpStatusCode, string errorMessage)
    {
        await Tell($"again after {httpStatusCode}");
        return TriesAgain;
    }

    public override Task OnErrorAsync(int httpStatusCode, string errorMessage) => Tell($"failed with {httpStatusCode}");
    public override Task NickNameErrorOccured(NickNameChangeErrorType nickNameChangeErrorType) => Tell(nickNameChangeErrorType.ToString());
    public void MailArrived(int addedCount) => Told.Add($"{addedCount} mails");
    public void MissionAchieved(string missionId, long progress) => Told.Add($"{missionId} {progress}");
    public void NeedReboot() => Told.Add("reboot");

    /// <summary>
    /// The note is added before the task is handed back, so Told is up to date even for a caller
    /// that doesn't wait.
    /// </summary>
    Task Tell(string what)
    {
        Told.Add(what);
        return Tasks.NextFrame();
    }
}
