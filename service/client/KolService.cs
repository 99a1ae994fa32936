namespace qo.Service;

/// <summary>The base of all services: sends a request through the queue and hands the answer back in its own type.</summary>
public abstract class KolService(KolAccount account, KolApiClient api)
{
    public KolAccount Account { get; } = account;
    public KolApiClient Api { get; } = api;

    /// <summary>Names the service in the log.</summary>
    public abstract string GetServiceName();

    /// <summary>Answers null when the call failed, or brought something else than a T.</summary>
    /// <param name="methodName">Names the call in the log.</param>
    public async Task<T> InvokeApiWithProgressAsync<T>(IKolBaseRequest request, string methodName, Action<T> handler = null) where T : class, IKolBaseResponse
    {
        var tag = $"[API({GetServiceName()})]";
        Log.L($"{tag}Sending {methodName} request...");
        if ((await Api.InvokeApiAsync(request)).Response is not T response)
        {
            Log.E($"{tag} Failed Received {methodName} response.");
            return null;
        }
        Log.L($"{tag}Received {methodName} response.");
        handler?.Invoke(response);
        return response;
    }
}
