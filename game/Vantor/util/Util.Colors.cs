namespace Vantor;

public static partial class Util
{
    public static Color SetR(Color color, float r) => color with { R = r };

    public static Color SetG(Color color, float g) => color with { G = g };

    public static Color SetB(Color color, float b) => color with { B = b };

    public static Color SetA(Color color, float a) => color with { A = a };

    public static Color32 SetR(Color32 color, byte r) => color with { R = r };

    public static Color32 SetG(Color32 color, byte g) => color with { G = g };

    public static Color32 SetB(Color32 color, byte b) => color with { B = b };

    public static Color32 SetA(Color32 color, byte a) => color with { A = a };
}
