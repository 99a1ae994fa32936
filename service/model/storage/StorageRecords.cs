/*
 * Messages for loading, saving and patching a store of texts by key. Each request names its
 * response type through KolRequest, and the documents travel as plain strings, so nothing here
 * checks their content.
 */
using System.Runtime.Serialization;

namespace KOL.Storage;

[DataContract]
public class LoadAllDataRequest : KolRequest<LoadAllDataResponse>;

[DataContract]
public class LoadAllDataResponse : KolResponse
{
    /// <summary>
    /// Order fixes the member's place in the serialized form, so a number in use shouldn't pass to
    /// another member.
    /// </summary>
    [DataMember(Order = 2)] public Dictionary<string, string> Datas { get; set; }
}

[DataContract]
public class LoadDatasRequest : KolRequest<LoadDatasResponse>
{
    [DataMember(Order = 2)] public string[] Keys { get; set; }
}

[DataContract]
public class LoadDatasResponse : KolResponse
{
    [DataMember(Order = 2)] public Dictionary<string, string> Datas { get; set; }
}

[DataContract]
public class SaveDatasRequest : KolRequest<SaveDatasResponse>
{
    [DataMember(Order = 2)] public Dictionary<string, string> Datas { get; set; }
}

[DataContract]
public class SaveDatasResponse : KolResponse;

/// <summary>What has to change in a document.</summary>
[DataContract]
public class PatchObj
{
    [DataMember(Order = 1)] public string Data { get; set; }
    [DataMember(Order = 2)] public string Hash { get; set; }
}

[DataContract]
public class PatchDatasRequest : KolRequest<PatchDatasResponse>
{
    /// <summary>
    /// Keyed like the data of a save, but each value is a PatchObj instead of a text.
    /// </summary>
    [DataMember(Order = 2)] public Dictionary<string, PatchObj> Datas { get; set; }
}

[DataContract]
public class PatchDatasResponse : KolResponse;

public class StorageWebPolicy : DefaultWebPolicy;
