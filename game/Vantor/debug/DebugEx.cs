/*
 * Puts the mark [Vantor] before messages, in two classes of one name that only the namespace tells
 * apart. The one in Vantor passes its lines to qo.Log and hands a context over as a separate
 * argument. The one in KOL.Vantor writes to EngineLog and works the context into the text itself.
 */
namespace Vantor
{
    /// <summary>Lines of the core library in the log files.</summary>
    public static class DebugEx
    {
        public static void Log(object message) => qo.Log.L(Marked(message));
        public static void LogWarning(object message) => qo.Log.W(Marked(message));
        public static void LogError(object message) => qo.Log.E(Marked(message));

        /// <summary>A {0} in the message shows the context.</summary>
        public static void Log(object message, object context) => qo.Log.L(Marked(message), [context]);
        public static void LogWarning(object message, object context) => qo.Log.W(Marked(message), [context]);
        public static void LogError(object message, object context) => qo.Log.E(Marked(message), [context]);

        /// <summary>
        /// Passes the exception on whole and without the mark.
        /// </summary>
        public static void LogException(Exception exception) => qo.Log.EX(exception);

        /// <summary>
        /// Braces in the message go in as they stand, so a {0} is still there for the context
        /// afterwards.
        /// </summary>
        static string Marked(object message) => $"[Vantor] {message}";
    }
}

namespace KOL.Vantor
{
    /// <summary>Lines of the data-table library on the console.</summary>
    public static class DebugEx
    {
        public static void Log(object message) => EngineLog.Info(Marked(message));
        public static void LogWarning(object message) => EngineLog.Warning(Marked(message));
        public static void LogError(object message) => EngineLog.Error(Marked(message));

        public static void Log(object message, object context) => EngineLog.Info(Marked(message, context));
        public static void LogWarning(object message, object context) => EngineLog.Warning(Marked(message, context));
        public static void LogError(object message, object context) => EngineLog.Error(Marked(message, context));

        /// <summary>
        /// Only the message text goes on; the type, stack trace and inner exceptions are left out.
        /// </summary>
        public static void LogException(Exception exception) => LogError(exception.Message);
        public static void LogException(Exception exception, object context) => LogError(exception.Message, context);

        static string Marked(object message) => $"[Vantor] {message}";
        /// <summary>
        /// The message "no row" with the context 7 becomes "[Vantor] message=no row Context=7"; a
        /// null context leaves the end empty.
        /// </summary>
        static string Marked(object message, object context) => $"[Vantor] message={message} Context={context}";
    }
}
