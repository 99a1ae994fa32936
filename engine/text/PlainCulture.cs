using System.Globalization;

namespace Engine;

public static class PlainCulture
{
    /// <summary>From here on numbers and dates are written and read alike on every machine, whatever its language.</summary>
    public static void Use() => CultureInfo.CurrentCulture = CultureInfo.DefaultThreadCurrentCulture = CultureInfo.InvariantCulture;
}
