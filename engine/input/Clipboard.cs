namespace Engine;

/// <summary>The text that players carry between programs. Without a window it stays inside this one.</summary>
public static class Clipboard
{
    static string own = "";
    static Func<string?> read = () => own;
    static Action<string> write = text => own = text;

    public static string Text { get => read() ?? ""; set => write(value); }

    /// <summary>Uses the clipboard of the machine.</summary>
    /// <param name="reader">Answers null where there is nothing, or no text.</param>
    public static void Connect(Func<string?> reader, Action<string> writer) => (read, write) = (reader, writer);
}
