/*
 * Keeps a table from request type to path, HTTP method and need for a token, and answers lookups
 * from it. The static constructor fills it once through the Add methods, before the first lookup.
 * A type missing from it gets a path only if it is a closed form of a generic provisioning
 * request, and then borrows that of a registered one for the same kind of data.
 */
using KOL.GameProvisioning;

namespace qo;

/// <summary>Where each request goes, how, and whether it carries the token of who is signed in.</summary>
public static partial class ClientServiceDefines
{
    static readonly Dictionary<Type, ServiceEndpointInfo> EndpointDict = [];

    static readonly Type[] provisioningRequests = [typeof(GetDataRequest<>), typeof(GetDataRequestWithChannel<>), typeof(GetDataListRequest<>), typeof(GetContentRequest<>)];

    static ClientServiceDefines()
    {
        AddAuthEndpoints();
        AddGameProvisioningEndpoints();
        AddGameRuleEndpoints();
        AddStorageEndpoints();
        AddMessageBoxEndpoints();
        AddUserBattleEndpoints();
        AddLeaderBoardEndpoints();
        AddTournamentEndpoints();
    }

    /// <summary>
    /// A second entry for the same type replaces the first without an error.
    /// </summary>
    static void Add<TRequest>(string path, HttpMethod method, bool token) where TRequest : IKolBaseRequest =>
        EndpointDict[typeof(TRequest)] = new ServiceEndpointInfo(path, method, token);

    public static string GetPath(Type requestType)
    {
        if (EndpointDict.TryGetValue(requestType, out var endpoint)) return endpoint.Path;
        if (!IsForAnyKind(requestType)) throw Unknown(requestType);
        // Other classes for the same kind of data go the same way.
        var kind = requestType.GenericTypeArguments[0].Name;
        // Compares simple names without namespaces, so GetDataRequest of one Item class finds the
        // path registered for GetDataRequest of an Item class in another namespace.
        foreach (var (known, same) in EndpointDict)
            if (IsForAnyKind(known) && known.Name == requestType.Name && known.GenericTypeArguments[0].Name == kind) return same.Path;
        throw new NotImplementedException($"{requestType.Name.Split('`')[0]}<{kind}> not implemented");
    }

    public static HttpMethod GetMethod(Type requestType)
    {
        if (EndpointDict.TryGetValue(requestType, out var endpoint)) return endpoint.Method;
        // Answers POST even for a provisioning kind that has no path; only GetPath checks the
        // kind.
        return IsForAnyKind(requestType) ? HttpMethod.Post : throw Unknown(requestType);
    }

    /// <summary>
    /// Types that are not in the table count as needing the token.
    /// </summary>
    public static bool IsAuthorizationRequired(Type requestType) =>
        !EndpointDict.TryGetValue(requestType, out var endpoint) || endpoint.RequireAuthorization;

    /// <summary>
    /// In the fallback GetPath runs first, so an unknown type throws here too.
    /// </summary>
    public static ServiceEndpointInfo GetEndpointInfo(Type requestType) => EndpointDict.TryGetValue(requestType, out var endpoint)
        ? endpoint
        : new ServiceEndpointInfo(GetPath(requestType), GetMethod(requestType), IsAuthorizationRequired(requestType));

    public static string CombineServiceURL(string hosturl, string serviceurl) => hosturl + serviceurl;

    static bool IsForAnyKind(Type requestType) => requestType.IsGenericType && provisioningRequests.Contains(requestType.GetGenericTypeDefinition());

    static NotImplementedException Unknown(Type requestType) => new($"Request type {requestType.Name} not implemented");
}
