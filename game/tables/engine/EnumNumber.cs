using System.Runtime.CompilerServices;

namespace KOL.Vantor.Table;

static class EnumNumber
{
    /// <summary>The member's number, without making an object of it.</summary>
    public static int Of<E>(E member) where E : struct, Enum =>
        Unsafe.SizeOf<E>() == sizeof(int) ? Unsafe.As<E, int>(ref member) : Convert.ToInt32(member);
}
