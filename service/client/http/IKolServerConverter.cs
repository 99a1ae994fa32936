namespace qo.Service;

/// <summary>Turns records into what travels, sends it, and turns answers back into records.</summary>
public interface IKolServerConverter
{
    IKolServerRequest ConvertRequest(IKolBaseRequest r);
    IKolBaseResponse ConvertResponse(IKolServerResponse r);
    Task<IKolServerResponse> CallAsync(IKolServerRequest request);
}
