using System.Globalization;
using System.Runtime.CompilerServices;

/// <summary>All events that are recorded. Each is a method that is called like its event, with the event's parameters.</summary>
public static partial class LOG
{
    public const string BOOSTER_EARNED = "Booster Earned";
    public const string NOT_APPLYED = "N/A";

    /// <summary>What the number is called that an event is about.</summary>
    public const string ParameterValue = "value";

    public static string STRING(int i) => i.ToString(CultureInfo.InvariantCulture);
    public static string STRING_00(int i) => i.ToString("00", CultureInfo.InvariantCulture);
    public static string STRING_000(int i) => i.ToString("000", CultureInfo.InvariantCulture);
    public static string STRING_0000(int i) => i.ToString("0000", CultureInfo.InvariantCulture);

    /// <summary>In steps of 5, and from 15 on only that.</summary>
    public static string STRING_G05_C15(int i) => i / 5 * 5 is var step && step < 15 ? STRING(step) : "15+";

    public static LogEventData ParameterToString_00(this LogEventData record, string name, int i) => record.Parameter(name, STRING_00(i));
    public static LogEventData ParameterToString_000(this LogEventData record, string name, int i) => record.Parameter(name, STRING_000(i));
    public static LogEventData ParameterToString_0000(this LogEventData record, string name, int i) => record.Parameter(name, STRING_0000(i));

    /// <summary>Whole seconds in steps of ten, after ten minutes in steps of a minute.</summary>
    public static LogEventData Parameter_DISCRETE_TIME(this LogEventData record, string name, float time)
    {
        var seconds = (int)time;
        seconds -= seconds % (seconds <= 600 ? 10 : 60);
        return record.Parameter(name, seconds).ParameterToString_0000(name, seconds);
    }

    /// <summary>What most events tell of the player.</summary>
    public static LogEventData ParameterCommonValues(this LogEventData record) => record
        .ParameterToString_00("SESSION_COUNT", LogPrefs.SESSION_COUNT)
        .ParameterToString_000("FIELD_LEVEL", User.Stage.StageLevelHighest)
        .ParameterToString_000("MISSION_LEVEL", User.Account.Statistics.missionClaimCount)
        .ParameterToString_000("PURCHASE_COUNT", User.Account.Statistics.purchases)
        .ParameterToString_000("BATTLE_FAIL_COUNT", User.Account.Statistics.failBattles)
        .ParameterToString_000("SESSION_TIME", (int)(LogPrefs.sessionSeconds / 60));

    // The events below are written as short as they are: the event and its parameters are called like the method and its arguments.

    static LogEventData Event([CallerMemberName] string name = "") => new(name);

    static LogEventData With(this LogEventData record, string value, [CallerArgumentExpression(nameof(value))] string name = "") => record.Parameter(name, value);
    static LogEventData With(this LogEventData record, long value, [CallerArgumentExpression(nameof(value))] string name = "") => record.Parameter(name, value);
    static LogEventData With(this LogEventData record, bool value, [CallerArgumentExpression(nameof(value))] string name = "") => record.Parameter(name, value);

    static LogEventData SinceLastStep(this LogEventData record, LogTimestamp step) => record.Parameter("TIME_SINCE_LAST_STEP", step.MARK_TIME_SINCE_LAST_STEP());
    static LogEventData Since(this LogEventData record, LogTimestamp step) => record.SinceLastStep(step).Parameter("TIME_SINCE_LAUNCH", LogTimestamp.TIME_SINCE_LAUNCH);

    static void Send(this LogEventData record) => LogEventSystem.Send(record);
    static void SendWithCommonValues(this LogEventData record) => record.ParameterCommonValues().Send();
}
