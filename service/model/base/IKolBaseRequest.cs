using System.Runtime.Serialization;

namespace KOL.Base;

public interface IKolBaseRequest
{
    KolServiceRequestBaseData BaseData { get; set; }
}

/// <summary>Names what a request is answered with: a <see cref="Result{TSuccess}"/> of the response record.</summary>
public interface IKolRequest<TResult> : IKolBaseRequest;

/// <summary>A request record. Records travel as JSON with only the members that have an order number.</summary>
[DataContract]
public abstract class KolRequest<TResponse> : IKolRequest<Result<TResponse>>
{
    /// <summary>Filled by the queue, and only when it has something to tell.</summary>
    [DataMember(Order = 1)] public KolServiceRequestBaseData BaseData { get; set; }
}

[DataContract]
public class KolServiceRequestBaseData
{
    /// <summary>The notices that came with the last answer.</summary>
    [DataMember(Order = 1)] public string[] ReadNoticeIds { get; set; }
    [DataMember(Order = 2)] public Dictionary<LastReadTimeType, long> LastReadTimes { get; set; }
}

public enum LastReadTimeType
{
    GlobalNotice = 0,
    PersonalNotice = 1,
}
