/*
 * Checks the connection test against a small server on this machine. Answer accepts one
 * connection, reads the question and replies with the given status, or hangs up if there is none,
 * and returns what was asked.
 */
using System.Net;
using System.Net.Sockets;
using System.Text;

namespace Tests;

public class NetworkTests
{
    [Theory]
    [InlineData("200 OK", NetworkConnectionStatus.Reached)]
    [InlineData("503 Service Unavailable", NetworkConnectionStatus.NotReached)]
    [InlineData(null, NetworkConnectionStatus.NotReached)]
    public async Task OnlyAGoodAnswerCounts(string status, NetworkConnectionStatus expected)
    {
        // Port 0 lets the system pick a free one, which is read back from LocalEndpoint.
        using var server = new TcpListener(IPAddress.Loopback, 0);
        server.Start();
        var answering = Answer(server, status);
        var found = await Task.Run(() => NetworkConnectionValidator.VerifyAsync(new Uri($"http://127.0.0.1:{((IPEndPoint)server.LocalEndpoint).Port}/")), TestContext.Current.CancellationToken);
        await answering;
        Assert.Equal(expected, found);
    }

    [Fact]
    public async Task AProxyIsToldNameAndPassword()
    {
        using var server = new TcpListener(IPAddress.Loopback, 0);
        server.Start();
        var before = HttpClient.DefaultProxy;
        // The default proxy holds for the whole process, so it is put back in the finally block.
        HttpClient.DefaultProxy = new WebProxy(new Uri($"http://{server.LocalEndpoint}")) { Credentials = new NetworkCredential("mira", "한 글:") };
        try
        {
            var answering = Answer(server, "200 OK");
            // Names under .invalid never resolve, so an answer can only come through the proxy.
            await NetworkConnectionValidator.VerifyAsync(new Uri("http://nowhere.invalid/"));
            // The password has a blank, a colon and letters beyond ASCII, so it has to be encoded
            // as UTF-8 and kept whole.
            var expected = Convert.ToBase64String(Encoding.UTF8.GetBytes("mira:한 글:"));
            Assert.Contains($"\r\nProxy-Authorization: Basic {expected}\r\n\r\n", await answering);
        }
        finally
        {
            HttpClient.DefaultProxy = before;
        }
    }

    /// <returns>What was asked.</returns>
    static async Task<string> Answer(TcpListener server, string status)
    {
        using var client = await server.AcceptTcpClientAsync();
        // Only one connection is served, so name and password must come with the very first
        // request.
        server.Stop();
        if (status is null) return "";
        var stream = client.GetStream();
        var question = new byte[4096];
        var length = await stream.ReadAsync(question);
        await stream.WriteAsync(Encoding.ASCII.GetBytes($"HTTP/1.1 {status}\r\nContent-Length: 0\r\nConnection: close\r\n\r\n"));
        return Encoding.ASCII.GetString(question, 0, length);
    }
}
