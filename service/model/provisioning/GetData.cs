using System.Runtime.Serialization;

namespace KOL.GameProvisioning;

public class GetDataRequest<T> : KolRequest<DataResponse<T>>;

public class GetDataRequestWithChannel<T> : KolRequest<DataResponse<T>>
{
    [DataMember(Order = 2)] public string GameChannel { get; set; }
}

public class DataResponse<T> : KolResponse
{
    [DataMember(Order = 2)] public T JsonData { get; set; }
}

public class GetDataListRequest<T> : KolRequest<DataListResponse<T>>;

public class DataListResponse<T> : KolResponse
{
    [DataMember(Order = 2)] public Dictionary<string, T> JsonDatas { get; set; }
}

public class GetContentRequest<T> : KolRequest<GetContentResponse<T>>
{
    [DataMember(Order = 2)] public string ContentId { get; set; }
}

public class GetContentResponse<T> : KolResponse
{
    [DataMember(Order = 2)] public T Content { get; set; }
}

public class GetDatatableSetRequest : KolRequest<GetDatatableSetResponse>;

public class GetDatatableSetResponse : KolResponse
{
    [DataMember(Order = 2)] public List<DatatableSetData> DatatableSetDatas { get; set; }
}

/// <summary>Moves the clocks of the servers, for tests of what happens later.</summary>
public class TimeChangerRequest : KolRequest<TimeChangerResponse>
{
    [DataMember(Order = 2)] public int AddMin { get; set; }
}

public class TimeChangerResponse : KolResponse
{
    [DataMember(Order = 2)] public long UpdatedServiceCount { get; set; }
}
