/// <summary>Lines on the console with their topic, their object or the name of a scene object in front.</summary>
public static class LogEx
{
    public static string Prefix(string prefix, string addStr) => $"{Dbg.Prefix(prefix)} {addStr}";
    /// <summary>
    /// Log.to stands for no topic: the text comes back bare, and null becomes an empty text. Any
    /// other kind is put in brackets by its member name.
    /// </summary>
    public static string Prefix(Log kind, string addStr) => kind == Log.to ? addStr ?? "" : $"[{kind}] {addStr}";
    public static string Prefix(ILoggable loggable, string addStr) => $"{loggable.LogPrefix()} {addStr}";

    /// <summary>
    /// The prefix is joined on before Dbg fills in the arguments, so {0} still means the first of
    /// args: "{0} left" with 3 becomes "[kind] 3 left".
    /// </summary>
    public static void L(Log kind, string str, params object[] args) => Dbg.L(Prefix(kind, str), args);
    public static void I(Log kind, string str, params object[] args) => Dbg.I(Prefix(kind, str), args);
    public static void W(Log kind, string str, params object[] args) => Dbg.W(Prefix(kind, str), args);
    public static void E(Log kind, string str, params object[] args) => Dbg.E(Prefix(kind, str), args);

    /// <summary>
    /// The object is asked for its prefix at each call, so the line shows its current state; a null
    /// object throws.
    /// </summary>
    public static void L(this ILoggable loggable, string str, params object[] args) => Dbg.L(Prefix(loggable, str), args);
    public static void I(this ILoggable loggable, string str, params object[] args) => Dbg.I(Prefix(loggable, str), args);
    public static void W(this ILoggable loggable, string str, params object[] args) => Dbg.W(Prefix(loggable, str), args);
    public static void E(this ILoggable loggable, string str, params object[] args) => Dbg.E(Prefix(loggable, str), args);
    /// <summary>
    /// The function runs right here, and its result goes on without arguments, so braces in it are
    /// kept.
    /// </summary>
    public static void I(this ILoggable loggable, Func<string> makeStr) => Dbg.I(Prefix(loggable, makeStr()));

    /// <summary>
    /// Uses the name as the bracketed prefix: an object named Door gives "[Door] text".
    /// </summary>
    public static void logL(this EngineObject context, string str, params object[] args) => Dbg.L(Prefix(NameOf(context), str), args);
    public static void logI(this EngineObject context, string str, params object[] args) => Dbg.I(Prefix(NameOf(context), str), args);
    public static void logW(this EngineObject context, string str, params object[] args) => Dbg.W(Prefix(NameOf(context), str), args);
    public static void logE(this EngineObject context, string str, params object[] args) => Dbg.E(Prefix(NameOf(context), str), args);
    public static void logI(this EngineObject context, Func<string> makeStr) => Dbg.I(Prefix(NameOf(context), makeStr()));

    /// <summary>These do nothing.</summary>
    public static void A(Log kind, bool condition, string str = null, params object[] args) { }
    /// <summary>
    /// The condition is ignored, though it and the other arguments are still evaluated by the
    /// caller.
    /// </summary>
    public static void A(this ILoggable loggable, bool condition, string str = null, params object[] args) { }
    public static void logA(this EngineObject context, bool condition, string str = null, params object[] args) { }

    /// <summary>
    /// A component goes by the name of its scene object. Anything else has to be a SceneObject, or
    /// the cast throws; null passes the cast and fails on reading Name.
    /// </summary>
    static string NameOf(EngineObject context) => context is Component component ? component.SceneObject.Name : ((SceneObject)context).Name;
}
