/*
 * Stands in for the game service on a loopback port, so that a client can be run against real HTTP
 * and made to meet failures. The constructor finds a port, fills the table of answers and starts
 * Serve, which hands one request after another to Handle. Handle unlocks the body, records the
 * call, takes at most one queued mishap and sends either the handler's answer or the failure. The
 * queues of calls and mishaps are shared between the loop on its own task and the callers of Next,
 * Calls and Forget.
 */
using System.Collections.Concurrent;
using System.Net;
using System.Net.Sockets;
using System.Text;
using KOL.Base;
using Newtonsoft.Json;
using Newtonsoft.Json.Linq;

namespace Tests;

/// <summary>What can go wrong with the next answer.</summary>
public enum Mishap { Busy, Refused, Empty, Unreadable, Late, None, Stranger, GivenUp, Nothing, RefusedPacked }

/// <summary>What the server got.</summary>
public record Received(string Path, string Method, WebHeaderCollection Headers, string Body)
{
    public JObject Json => JObject.Parse(Body);
}

/// <summary>The game service on this machine: real HTTP, bodies packed and locked as everywhere.</summary>
public sealed partial class StandInServer : IDisposable
{
    readonly HttpListener listener;
    readonly ConcurrentQueue<Mishap> mishaps = new();
    readonly ConcurrentQueue<Received> received = new();
    readonly Dictionary<string, Func<Received, object>> answers = [];

    public string Address { get; }

    /// <summary>In the order in which they came.</summary>
    public Received[] Calls => [.. received];

    /// <summary>What refused calls are refused for.</summary>
    public ServerErrorResponse Refusal { get; set; } = new() { ErrorCode = ErrorCode.BAD_REQUEST, SubErrorCode = SubErrorCode.PARAMETER_VALIDATION_FAIL, Detail = "no" };

    public StandInServer()
    {
        (listener, Address) = Listen();
        AnswerProvisioning();
        AnswerAuth();
        AnswerGameRule();
        AnswerStorage();
        AnswerMail();
        AnswerContent();
        Task.Run(Serve);
    }

    /// <summary>What came up to now no longer counts.</summary>
    public void Forget() => received.Clear();

    /// <summary>The answers after these are good again.</summary>
    public void Next(params Mishap[] next)
    {
        // Calling without arguments drops what is still queued; otherwise the new ones join the
        // end, so on an empty queue Next(Busy, Busy) spoils two calls and the third is good.
        if (next.Length == 0) mishaps.Clear();
        foreach (var mishap in next) mishaps.Enqueue(mishap);
    }

    /// <param name="answer">A record, or a text that is sent as it is.</param>
    public void Answer(string path, Func<Received, object> answer) => answers[path] = answer;

    public void Dispose() => listener.Close();

    async Task Serve()
    {
        while (listener.IsListening)
        {
            try
            {
                Handle(await listener.GetContextAsync());
            }
            catch (Exception) when (!listener.IsListening)
            {
                return;
            }
            catch (HttpListenerException) { }
            catch (Exception error)
            {
                qo.Log.E($"[StandInServer] {error}");
            }
        }
    }

    void Handle(HttpListenerContext context)
    {
        using var body = new MemoryStream();
        context.Request.InputStream.CopyTo(body);
        var call = new Received(context.Request.Url!.AbsolutePath, context.Request.HttpMethod, (WebHeaderCollection)context.Request.Headers, Open(body.ToArray()));
        // Recorded before anything is sent, so a caller that has its answer finds the call in
        // Calls.
        received.Enqueue(call);
        // Plain files go out before the mishap queue is touched, so they use up none of it.
        if (PlainAnswer(call.Path) is { } plain)
        {
            SendFile(context, plain);
            return;
        }
        Mishap? mishap = mishaps.TryDequeue(out var next) ? next : null;
        // Where the answer is lost, what was asked for is done all the same.
        var answer = mishap is Mishap.Busy or Mishap.Stranger or Mishap.RefusedPacked ? null : mishap == Mishap.Refused ? Refusal : AnswerTo(call);
        // Busy, Stranger, Refused and RefusedPacked have not run the handler; the others have.
        // After GivenUp, for example, a repeated call meets a handler that already did the work
        // once.
        switch (mishap)
        {
            case Mishap.Busy: Send(context, 503, []); break;
            case Mishap.Stranger: Send(context, 404, "<html>Nothing here.</html>"u8.ToArray()); break;
            case Mishap.RefusedPacked: Send(context, 500, Close(JsonConvert.SerializeObject(Refusal)), isPacked: true); break;
            case Mishap.Empty: Send(context, 200, []); break;
            case Mishap.Nothing: SendAnswer(context, "null"); break;
            // Locked but not packed, so it decrypts well and then fails as JSON that stops
            // halfway.
            case Mishap.Unreadable: Send(context, 200, Lock("{ \"Event\": [")); break;
            case Mishap.None: HangUp(context); break;
            // By a machine on the way, which waited for the answer.
            case Mishap.GivenUp: Send(context, 504, []); break;
            // Not awaited: the loop takes further calls during the 100 ms, and their answers can
            // overtake this one.
            case Mishap.Late: Task.Delay(100).ContinueWith(_ => SendAnswer(context, answer)); break;
            default: SendAnswer(context, answer); break;
        }
    }

    object AnswerTo(Received call)
    {
        try
        {
            return answers.TryGetValue(call.Path, out var answer) ? answer(call) : "{}";
        }
        catch (Exception error)
        {
            return Refuse(call, error);
        }
    }

    static ServerErrorResponse Refuse(Received call, Exception error, SubErrorCode reason = SubErrorCode.NOT_SET)
    {
        qo.Log.E($"[StandInServer] {call.Path} is refused. {error.Message}");
        return new ServerErrorResponse { ErrorCode = ErrorCode.COMMAND_FAIL, SubErrorCode = reason, Detail = error.Message };
    }

    static void SendAnswer(HttpListenerContext context, object answer)
    {
        // The type chooses the form: a refusal goes out as 500, locked but not compressed; a
        // string goes as it stands, and anything else, null included, as JSON, both with 200,
        // locked and compressed.
        if (answer is ServerErrorResponse) Send(context, 500, Lock(JsonConvert.SerializeObject(answer)));
        else Send(context, 200, Close(answer as string ?? JsonConvert.SerializeObject(answer)), isPacked: true);
    }

    static void Send(HttpListenerContext context, int status, byte[] body, bool isPacked = false)
    {
        // The client may have given up, or the listener may be closed, before the answer is out;
        // that must not count as an error of the server.
        try
        {
            context.Response.StatusCode = status;
            if (isPacked) context.Response.Headers["Content-Encoding"] = "gzip";
            context.Response.Close(body, willBlock: true);
        }
        catch (Exception error) when (error is HttpListenerException or ObjectDisposedException) { }
    }

    /// <summary>In the middle of a sentence: the listener would end a whole one properly.</summary>
    static void HangUp(HttpListenerContext context)
    {
        // Two bytes are promised and one is sent before the abort, so the client loses the
        // connection inside the body.
        context.Response.ContentLength64 = 2;
        context.Response.OutputStream.WriteByte(0);
        context.Response.Abort();
    }

    static string Secret => qo.KGameServiceSetting.Instance.CredentialSecret;

    /// <summary>
    /// Undoes Close in the opposite order: decompress, then decrypt. A call without a body gives an
    /// empty text and skips both.
    /// </summary>
    static string Open(byte[] body) => body.Length == 0 ? "" : AES.Decrypt(Encoding.UTF8.GetString(Utility.DeCompression(body)), Secret);

    static byte[] Lock(string text) => Encoding.UTF8.GetBytes(AES.Encrypt(text, Secret));

    static byte[] Close(string text) => Utility.Compression(Lock(text));

    static (HttpListener, string) Listen()
    {
        // Nine failed starts are each followed by another port; the tenth exception is no longer
        // caught and reaches the constructor.
        for (var tries = 1; ; tries++)
        {
            var address = $"http://127.0.0.1:{FreePort()}";
            var listener = new HttpListener { Prefixes = { address + "/" } };
            try
            {
                listener.Start();
                return (listener, address);
            }
            catch (HttpListenerException) when (tries < 10)
            {
                // Somebody else took it in the meantime.
            }
        }
    }

    static int FreePort()
    {
        // Port 0 lets the system choose. The probe is closed on return, so another process can
        // take the port before the listener does, which is why Listen tries again.
        using var probe = new TcpListener(IPAddress.Loopback, 0);
        probe.Start();
        return ((IPEndPoint)probe.LocalEndpoint).Port;
    }
}
