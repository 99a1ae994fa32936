/*
 * Asks the server for its time, from which the rule service works out the offset of the device's
 * clock.
 */
namespace qo.Service.GameRule;

public class GetServerTimeRequest : IKolRequest<Result<GetServerTimeResponse>>
{
    public KolServiceRequestBaseData BaseData { get; set; }
}

public class GetServerTimeResponse : IKolBaseResponse
{
    public KolServiceUserEvent Event { get; set; }
    /// <summary>Unix seconds.</summary>
    public long ServerTime { get; set; }
}
