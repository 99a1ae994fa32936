using Newtonsoft.Json;

namespace qo;

/// <summary>Records as JSON. One side knows its types when it is compiled, the other only when it runs.</summary>
public interface IKolServiceSerializer
{
    string SerializeRequest<T>(IKolRequest<T> request);
    T DeserializeResponse<T>(string response);
    IKolBaseRequest DeserializeRequest(string serializedRequest, Type type);
    string SerializeRequest(IKolBaseRequest request);

    /// <summary>Times may come with the offset of any place, and mean the same on devices everywhere.</summary>
    internal static readonly JsonSerializerSettings AnswerSettings = new() { DateTimeZoneHandling = DateTimeZoneHandling.Utc };

    static IKolServiceSerializer GetSerializer() => new KolServiceSerializer();
}

/// <summary>For types that are known only when the program runs.</summary>
public class KolServiceSerializer : IKolServiceSerializer
{
    public string SerializeRequest<T>(IKolRequest<T> request) => throw new NotImplementedException();
    public T DeserializeResponse<T>(string response) => throw new NotImplementedException();
    public IKolBaseRequest DeserializeRequest(string serializedRequest, Type type) => JsonConvert.DeserializeObject(serializedRequest, type) as IKolBaseRequest;
    public string SerializeRequest(IKolBaseRequest request) => request is null ? "{}" : JsonConvert.SerializeObject(request);
}

/// <summary>For types that the caller names.</summary>
public class KolSerializer : IKolServiceSerializer
{
    public string SerializeRequest<T>(IKolRequest<T> request) => request is null ? "{}" : JsonConvert.SerializeObject(request);
    public T DeserializeResponse<T>(string response) => JsonConvert.DeserializeObject<T>(response);
    public IKolBaseRequest DeserializeRequest(string serializedRequest, Type type) => throw new NotImplementedException();
    public string SerializeRequest(IKolBaseRequest request) => throw new NotImplementedException();
}
