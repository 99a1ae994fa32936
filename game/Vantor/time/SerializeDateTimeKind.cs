namespace Vantor
{
    public partial struct SerializeDateTime
    {
        const DateTimeKind Kind = DateTimeKind.Unspecified;
    }
}

namespace KOL.Vantor
{
    /// <summary>Dates of the tables are UTC.</summary>
    public partial struct SerializeDateTime
    {
        const DateTimeKind Kind = DateTimeKind.Utc;
    }
}
