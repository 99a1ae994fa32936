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
        using var server = new TcpListener(IPAddress.Loopback, 0);
        server.Start();
        var answering = Answer(server, status);
        var found = await Task.Run(() => NetworkConnectionValidator.VerifyAsync(new Uri($"http://127.0.0.1:{((IPEndPoint)server.LocalEndpoint).Port}/")), TestContext.Current.CancellationToken);
        await answering;
        Assert.Equal(expected, found);
    }

    static async Task Answer(TcpListener server, string status)
    {
        using var client = await server.AcceptTcpClientAsync();
        server.Stop();
        if (status is null) return;
        var stream = client.GetStream();
        _ = await stream.ReadAsync(new byte[4096]);
        await stream.WriteAsync(Encoding.ASCII.GetBytes($"HTTP/1.1 {status}\r\nContent-Length: 0\r\nConnection: close\r\n\r\n"));
    }
}
