/*
 * Holds a date as a bare tick count and converts to and from DateTime implicitly. The kind is not
 * stored: it is dropped on the way in without shifting the time, and the constant Kind is put on
 * the way out.
 */
using Newtonsoft.Json;

namespace Vantor;

/// <summary>A date that is stored as its ticks.</summary>
[Serializable, JsonObject(MemberSerialization.Fields)]
public partial struct SerializeDateTime(long ticks)
{
    /// <summary>
    /// Fields are what the serializer writes, so this name is part of the stored data.
    /// </summary>
    public long Ticks = ticks;

    /// <summary>
    /// Counted from the start of year 1: noon on 2 January of that year gives 1.5 here and 1 in
    /// Days.
    /// </summary>
    public readonly double TotalDays => Span.TotalDays;
    public readonly int Days => Span.Days;
    public readonly double TotalHours => Span.TotalHours;
    public readonly double TotalMinutes => Span.TotalMinutes;
    public readonly double TotalSeconds => Span.TotalSeconds;
    public readonly DayOfWeek DayOfWeek => new DateTime(Ticks).DayOfWeek;

    readonly TimeSpan Span => new(Ticks);

    public static implicit operator DateTime(SerializeDateTime date) => new(date.Ticks, Kind);
    public static implicit operator SerializeDateTime(DateTime date) => new(date.Ticks);

    public static DateTime operator +(SerializeDateTime date, TimeSpan span) => new(date.Ticks + span.Ticks, Kind);
    public static DateTime operator -(SerializeDateTime date, TimeSpan span) => new(date.Ticks - span.Ticks, Kind);
    public static TimeSpan operator -(SerializeDateTime a, SerializeDateTime b) => new(a.Ticks - b.Ticks);
    public static TimeSpan operator -(DateTime a, SerializeDateTime b) => new(a.Ticks - b.Ticks);
    public static DateTime operator +(DateTime a, SerializeDateTime b) => new(a.Ticks + b.Ticks);
}
