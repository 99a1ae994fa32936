namespace qo;

/// <param name="Path">Follows the server's address.</param>
/// <param name="RequireAuthorization">The request carries the access token.</param>
public record ServiceEndpointInfo(string Path, HttpMethod Method, bool RequireAuthorization);
