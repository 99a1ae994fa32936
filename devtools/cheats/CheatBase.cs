namespace Devtools;

/// <summary>What a set of commands is made of. Each command is called like the function that it runs.</summary>
public abstract class CheatBase : Component
{
    public abstract void Initialize();

    protected void AddCommand(NoArgs handler) => AddCommand(handler.Method.Name, handler);

    protected void AddCommand(string name, NoArgs handler) => Get<Console>().AddCommand(name, handler);

    /// <param name="suggestions">For each argument what it may be.</param>
    protected void AddCommand(OneStringArg handler, params List<List<string>> suggestions) => Get<Console>().AddCommand(handler.Method.Name, handler, suggestions);

    protected static string[] GetParams(string text) => string.IsNullOrEmpty(text) ? [] : text.Split(' ');

    /// <summary>The argument at this place; empty when there is none.</summary>
    protected static string ToString(string text, int index) => GetParams(text).ElementAtOrDefault(index) ?? "";

    /// <summary>0 when there is none or it is no number.</summary>
    protected static int ToInt32(string text, int index) => int.TryParse(ToString(text, index), out var number) ? number : 0;

    /// <summary>For amounts: 1 or more.</summary>
    protected static int ToAmount(string text, int index = 0) => Math.Max(1, ToInt32(text, index));
}
