namespace Vantor;

/// <summary>Lists of build symbols, which are one text with ";" between them.</summary>
public static class DefineSymbolHelper
{
    public static string AddSymbolName(string _target, string _symbol)
    {
        var symbols = _target.Replace(";;", ";");
        return symbols.Contains(_symbol) ? symbols : symbols + ";" + _symbol;
    }

    public static string RemoveSymbolName(string _target, string _symbol) =>
        _target.Replace(";;", ";").Replace(_symbol + ";", "").Replace(_symbol, "");

    /// <summary>Symbols are set by the build, not by the running game.</summary>
    public static void ApplySymbol() { }
    public static string GetSymbolNames() => "";
    public static bool IsSymbolName(string _symbol) => false;
}
