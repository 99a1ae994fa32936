using System.Runtime.Serialization;

namespace KOL.Base;

/// <summary>What other players may know of one.</summary>
[DataContract]
public class ProfileMetadata
{
    /// <summary>Account, channel, type and id of the profile.</summary>
    [DataMember(Order = 1)] public string AID { get; set; }
    [DataMember(Order = 2)] public string CID { get; set; }
    [DataMember(Order = 3)] public string PType { get; set; }
    [DataMember(Order = 4)] public string PID { get; set; }
    /// <summary>The nickname.</summary>
    [DataMember(Order = 5)] public string N { get; set; }
    /// <summary>A summary that the server makes.</summary>
    [DataMember(Order = 6)] public string Sum { get; set; }
    /// <summary>When it was made and last changed.</summary>
    [DataMember(Order = 7)] public DateTime C { get; set; }
    [DataMember(Order = 8)] public DateTime M { get; set; }
}
