using System.Runtime.Serialization;

namespace KOL.Base;

public enum PeriodUnit
{
    Minute = 0,
    Hour = 1,
    Day = 2,
    Week = 3,
    Month = 4,
    /// <summary>Given in minutes, like every other length.</summary>
    IrregularHours = 5,
}

/// <summary>When seasons begin and how long each lasts.</summary>
[DataContract]
public class SeasonSettingInfo
{
    [DataMember(Order = 1)] public DateTime StartAt { get; set; }
    [DataMember(Order = 2)] public DateTime EndAt { get; set; }
    [DataMember(Order = 3)] public PeriodUnit PeriodUnit { get; set; }
    [DataMember(Order = 4)] public long PeriodValue { get; set; }
    /// <summary>Pairs of play and rest, repeated without a gap.</summary>
    [DataMember(Order = 5)] public int[] IrregularPeriodMinutes { get; set; }
}
