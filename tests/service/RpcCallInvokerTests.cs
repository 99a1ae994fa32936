/*
 * Checks the headers that RpcCallInvoker puts on a gRPC call: the token gets its Bearer prefix
 * once, an empty token sends no authorization at all, and what the caller had set itself is
 * dropped.
 */
using Grpc.Core;
using KOL.Base;

public class RpcCallInvokerTests
{
    class Channel() : ChannelBase("nowhere")
    {
        public override CallInvoker CreateCallInvoker() => null;
    }

    [Theory]
    [InlineData("abc", "Bearer abc")]
    [InlineData("Bearer abc", "Bearer abc")]
    [InlineData("", null)]
    public void CallsCarryTheHeadersOfTheService(string token, string expected)
    {
        var invoker = new RpcCallInvoker(new Channel(), "title", "credential", "old token");
        // Has to win over the token of the constructor, which no row expects.
        invoker.UpdateToken(token);
        var options = invoker.AddAuthHeader(new CallOptions(new Metadata { { "other", "gone" } }));
        Assert.Equal((expected, "credential", "title", null),
            (options.Headers.GetValue("authorization"), options.Headers.GetValue("credential"), options.Headers.GetValue("gametitle"), options.Headers.GetValue("other")));
    }
}
