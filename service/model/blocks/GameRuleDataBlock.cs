using System.Runtime.Serialization;

namespace KOL.Base;

/// <summary>The unit in which game data is stored, compared and sent.</summary>
public interface IGameRuleDataBlock
{
    /// <summary>The JSON text of the data as UTF-8.</summary>
    byte[] Value { get; set; }
    string Hash { get; set; }
    /// <summary>Counted by the server; the device never changes it.</summary>
    int Revision { get; set; }
    DateTime ModifiedAt { get; set; }
}

[DataContract]
public class GameRuleDataBlock : IGameRuleDataBlock
{
    [DataMember(Order = 1)] public byte[] Value { get; set; }
    [DataMember(Order = 2)] public string Hash { get; set; }
    [DataMember(Order = 3)] public int Revision { get; set; }
    [DataMember(Order = 4)] public DateTime ModifiedAt { get; set; }
}

[DataContract]
public class GameRuleDataBlockUpdate : IGameRuleDataBlock
{
    [DataMember(Order = 1)] public byte[] Value { get; set; }
    [DataMember(Order = 2)] public string Hash { get; set; }
    [DataMember(Order = 3)] public int Revision { get; set; }
    [DataMember(Order = 4)] public DateTime ModifiedAt { get; set; }
    [DataMember(Order = 5)] public DataBlockUpdateType UpdateType { get; set; }
}

public enum DataBlockUpdateType
{
    /// <summary>Not compared yet.</summary>
    N = 0,
    /// <summary>Deleted; the update still carries what was there.</summary>
    D = 10,
    /// <summary>Only servers use it.</summary>
    R = 20,
    /// <summary>Updated.</summary>
    U = 30,
    /// <summary>Created.</summary>
    C = 40,
}
