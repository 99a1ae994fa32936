/*
 * Carries a computed season: its number, its id and one or more stretches of time.
 */
using System.Runtime.Serialization;

namespace KOL.Base;

public enum SeasonState
{
    /// <summary>
    /// Also the value of a period whose State isn't set, as with seasons without rest.
    /// </summary>
    Active = 0,
    Rest = 1,
}

[DataContract]
public class SeasonInfo
{
    [DataMember(Order = 1)] public int SeasonIdx { get; set; }
    [DataMember(Order = 2)] public string SeasonId { get; set; }
    [DataMember(Order = 3)] public SeasonPeriod[] Periods { get; set; }
}

[DataContract]
public class SeasonPeriod
{
    [DataMember(Order = 1)] public SeasonState State { get; set; }
    [DataMember(Order = 2)] public DateTime StartAt { get; set; }
    [DataMember(Order = 3)] public DateTime EndAt { get; set; }
}
