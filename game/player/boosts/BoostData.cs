using KOL.Vantor.Table;
using Newtonsoft.Json;

/// <summary>Raises what the player gains, for a time or for good.</summary>
public class BoostData(string key) : BaseData<string>(key)
{
    /// <summary>None for a boost that never ends.</summary>
    public DateTime? EndTime;

    [JsonIgnore] public bool IsPermanent => EndTime is null;
    [JsonIgnore] public TableBoostData TableBoostData => Table.Boost.GetData(Key);

    /// <summary>From now on; 0 is for ever.</summary>
    public void SetDuration(float durationInSeconds) => EndTime = durationInSeconds > 0 ? FixedDateTime.UtcNow.AddSeconds(durationInSeconds) : null;

    public bool IsActive() => IsPermanent || EndTime > FixedDateTime.UtcNow;

    public TimeSpan GetRemainingTime() => EndTime is { } end ? DateTimeUtility.GetRemainingTime(FixedDateTime.UtcNow, end) : TimeSpan.MaxValue;

    /// <summary>Counted from the end that it has, past or not.</summary>
    public void ExtendDuration(float additionalSeconds)
    {
        if (additionalSeconds > 0) EndTime = EndTime?.AddSeconds(additionalSeconds);
    }
}
