using System.Reflection;

/// <summary>Leads the player to the screen where a hint can be followed: <c>Macro.Execute(Location.Gacha)</c></summary>
public static class Macro
{
    static readonly Dictionary<Location, MacroBase> s_Macros = GameTypes.Of<MacroBase>()
        .Where(type => type.IsDefined(typeof(MacroAttribute)))
        .ToDictionary(type => type.GetCustomAttribute<MacroAttribute>().location, type => (MacroBase)Activator.CreateInstance(type));

    /// <summary>Finds the shortcuts, if nobody has asked for one yet.</summary>
    public static void Initialize() { }

    /// <summary>Whether there is a way there now.</summary>
    public static bool IsPass(Location location, IEventParam eventParam = null) =>
        s_Macros.TryGetValue(location, out var macro) && macro.IsPass(eventParam);

    /// <summary>False, and nothing happens, when there is no way there now.</summary>
    public static bool Execute(Location location, IEventParam eventParam = null)
    {
        if (!IsPass(location, eventParam)) return false;
        s_Macros[location].Execute(eventParam);
        return true;
    }
}
