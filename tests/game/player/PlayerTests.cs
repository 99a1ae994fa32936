namespace Tests;

/// <summary>A new player, on a Monday at eight in the morning.</summary>
public abstract class PlayerTests : PopupWorld
{
    protected static readonly DateTime Monday = new(2026, 8, 31, 8, 0, 0, DateTimeKind.Utc);

    protected PlayerTests()
    {
        UtilRandom.Initialize();
        UtilRandom.Seed = 7;
        SetClock(Monday);
        NewPlayer.Begin();
    }

    public override void Dispose()
    {
        FixedDateTime.ResetOffset();
        base.Dispose();
    }

    protected static void SetClock(DateTime time)
    {
        FixedDateTime.ResetOffset();
        FixedDateTime.Timestamp = new DateTimeOffset(time).ToUnixTimeMilliseconds();
    }

    protected static void Wait(TimeSpan time) => FixedDateTime.AddOffset(time);

    /// <summary>As it comes back from a save, not yet started.</summary>
    protected static T Reloaded<T>(T component) => JsonHelper.DeserializeObject<T>(JsonHelper.SerializeObject(component));
}
