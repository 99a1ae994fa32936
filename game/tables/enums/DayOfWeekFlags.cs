/// <summary>The days on which a dungeon is open.</summary>
[Flags]
public enum DayOfWeekFlags
{
    Monday = 2,
    Tuesday = 4,
    Wednesday = 8,
    Thursday = 16,
    Friday = 32,
    Saturday = 64,
    Sunday = 128,
    Everyday = 254,
}
