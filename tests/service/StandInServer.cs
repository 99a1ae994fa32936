using System.Collections.Concurrent;
using System.Net;
using System.Net.Sockets;
using System.Text;
using KOL.Base;
using Newtonsoft.Json;
using Newtonsoft.Json.Linq;

namespace Tests;

/// <summary>What can go wrong with the next answer.</summary>
public enum Mishap { Busy, Refused, Empty, Unreadable, Late, None }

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
        Answer("/gamerule/api/gettime/", _ => DateTimeOffset.UtcNow.ToUnixTimeSeconds().ToString());
        Task.Run(Serve);
    }

    /// <summary>The answers after this one are good again.</summary>
    public void Next(params Mishap[] next)
    {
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
        }
    }

    void Handle(HttpListenerContext context)
    {
        using var body = new MemoryStream();
        context.Request.InputStream.CopyTo(body);
        var call = new Received(context.Request.Url!.AbsolutePath, context.Request.HttpMethod, (WebHeaderCollection)context.Request.Headers, Open(body.ToArray()));
        received.Enqueue(call);
        if (!mishaps.TryDequeue(out var mishap))
        {
            Send(context, 200, Close(AnswerTo(call)), isPacked: true);
            return;
        }
        switch (mishap)
        {
            case Mishap.Busy: Send(context, 503, []); break;
            case Mishap.Refused: Send(context, 500, Lock(JsonConvert.SerializeObject(Refusal))); break;
            case Mishap.Empty: Send(context, 200, []); break;
            case Mishap.Unreadable: Send(context, 200, Lock("{ \"Event\": [")); break;
            case Mishap.None: HangUp(context); break;
            case Mishap.Late:
                var answer = Close(AnswerTo(call));
                Task.Delay(100).ContinueWith(_ => Send(context, 200, answer, isPacked: true));
                break;
        }
    }

    string AnswerTo(Received call)
    {
        if (!answers.TryGetValue(call.Path, out var answer)) return "{}";
        var content = answer(call);
        return content as string ?? JsonConvert.SerializeObject(content);
    }

    static void Send(HttpListenerContext context, int status, byte[] body, bool isPacked = false)
    {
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
        context.Response.ContentLength64 = 2;
        context.Response.OutputStream.WriteByte(0);
        context.Response.Abort();
    }

    static string Secret => qo.KGameServiceSetting.Instance.CredentialSecret;

    static string Open(byte[] body) => body.Length == 0 ? "" : AES.Decrypt(Encoding.UTF8.GetString(Utility.DeCompression(body)), Secret);

    static byte[] Lock(string text) => Encoding.UTF8.GetBytes(AES.Encrypt(text, Secret));

    static byte[] Close(string text) => Utility.Compression(Lock(text));

    static (HttpListener, string) Listen()
    {
        while (true)
        {
            var address = $"http://127.0.0.1:{FreePort()}";
            var listener = new HttpListener { Prefixes = { address + "/" } };
            try
            {
                listener.Start();
                return (listener, address);
            }
            catch (HttpListenerException)
            {
                // Somebody else took it in the meantime.
            }
        }
    }

    static int FreePort()
    {
        using var probe = new TcpListener(IPAddress.Loopback, 0);
        probe.Start();
        return ((IPEndPoint)probe.LocalEndpoint).Port;
    }
}
