using System.Text;
using Newtonsoft.Json;

namespace qo.Service.Auth;

/// <summary>Reads what an access token says. Only the server can tell whether it is genuine.</summary>
public static class KolJWTParser
{
    public static Dictionary<string, string> ReadPayload(string token)
    {
        var payload = token.Split('.')[1].Replace('-', '+').Replace('_', '/');
        payload = payload.PadRight((payload.Length + 3) / 4 * 4, '=');
        return JsonConvert.DeserializeObject<Dictionary<string, string>>(Encoding.UTF8.GetString(Convert.FromBase64String(payload)));
    }
}
