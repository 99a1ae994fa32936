using Grpc.Core;

namespace KOL.Base;

/// <summary>Passes remote calls on with the game service's headers: token, credential and game title.</summary>
public class RpcCallInvoker : CallInvoker
{
    readonly CallInvoker _innerInvoker;
    readonly string _credentialId;
    readonly string _gameTitle;
    string _token;

    public RpcCallInvoker(ChannelBase channel) => _innerInvoker = channel.CreateCallInvoker();

    public RpcCallInvoker(ChannelBase channel, string gameTitle, string credentialId, string accessToken) : this(channel)
    {
        _gameTitle = gameTitle;
        _credentialId = credentialId;
        _token = accessToken;
    }

    public void UpdateToken(string newToken) => _token = newToken;

    /// <summary>The options with the service's headers in place of their own.</summary>
    public CallOptions AddAuthHeader(CallOptions options)
    {
        var headers = new Metadata();
        if (!string.IsNullOrEmpty(_token))
        {
            var isComplete = _token.StartsWith(Defines.SECURITYSCHEME_KEY, StringComparison.Ordinal);
            headers.Add(Defines.AUTHORIZATION_KEY, isComplete ? _token : Defines.SECURITYSCHEME_KEY_WITH_BLANK + _token);
        }
        if (!string.IsNullOrEmpty(_credentialId)) headers.Add(Defines.CREDENTIAL_KEY, _credentialId);
        if (!string.IsNullOrEmpty(_gameTitle)) headers.Add(Defines.GAMETITLE_KEY, _gameTitle);
        return options.WithHeaders(headers);
    }

    public override TResponse BlockingUnaryCall<TRequest, TResponse>(Method<TRequest, TResponse> method, string host, CallOptions options, TRequest request) =>
        _innerInvoker.BlockingUnaryCall(method, host, AddAuthHeader(options), request);

    public override AsyncUnaryCall<TResponse> AsyncUnaryCall<TRequest, TResponse>(Method<TRequest, TResponse> method, string host, CallOptions options, TRequest request) =>
        _innerInvoker.AsyncUnaryCall(method, host, AddAuthHeader(options), request);

    public override AsyncServerStreamingCall<TResponse> AsyncServerStreamingCall<TRequest, TResponse>(Method<TRequest, TResponse> method, string host, CallOptions options, TRequest request) =>
        _innerInvoker.AsyncServerStreamingCall(method, host, AddAuthHeader(options), request);

    public override AsyncClientStreamingCall<TRequest, TResponse> AsyncClientStreamingCall<TRequest, TResponse>(Method<TRequest, TResponse> method, string host, CallOptions options) =>
        _innerInvoker.AsyncClientStreamingCall(method, host, AddAuthHeader(options));

    public override AsyncDuplexStreamingCall<TRequest, TResponse> AsyncDuplexStreamingCall<TRequest, TResponse>(Method<TRequest, TResponse> method, string host, CallOptions options) =>
        _innerInvoker.AsyncDuplexStreamingCall(method, host, AddAuthHeader(options));
}
