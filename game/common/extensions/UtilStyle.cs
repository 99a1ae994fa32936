/// <summary>Own looks of the developers' tools: what is changed here stays changed, and the usual looks stay as they are.</summary>
public static class UtilStyle
{
    static DebugStyle s_button, s_box, s_handleLabel;

    public static DebugStyle button => s_button ??= DebugStyle.Button with { };
    public static DebugStyle box => s_box ??= DebugStyle.Box with { };
    public static DebugStyle handleLabel => s_handleLabel ??= DebugStyle.Label with { };

    public static void InitButton() => _ = button;
    public static void InitBox() => _ = box;
    public static void InitHandleLabel() => _ = handleLabel;
}
