using System.Runtime.Serialization;

namespace KOL.Base;

public interface IKolBaseResponse
{
    KolServiceUserEvent Event { get; set; }
}

/// <summary>Answers that bring changed game data along. The queue puts them in place before anybody sees the answer.</summary>
public interface IKolGameRuleDataUpdatedResponse
{
    List<GameRuleDataUpdated> GameRuleDataUpdated { get; set; }
}

/// <summary>A response record.</summary>
[DataContract]
public abstract class KolResponse : IKolBaseResponse
{
    [DataMember(Order = 1)] public KolServiceUserEvent Event { get; set; }

    /// <summary>The device had to ask again. The server may have done it each time.</summary>
    internal bool TookSeveralTries { get; set; }
}

/// <summary>The answer of calls that have nothing else to tell.</summary>
public class KolBaseResponse : KolResponse;
