public static partial class LOG
{
    /// <summary>The steps of a new player's first session, numbered in their order. Each is recorded once.</summary>
    public static class FTUE
    {
        static readonly LogTimestamp timeStamp = new();
        static int _step = 1;

        public static bool IsFirst(string key) => LogPrefs.IS_FIRST_SESSION && UtilPrefs.GetBool(key, true);

        /// <summary>The same action twice in a row counts once.</summary>
        public static void Send(string action)
        {
            if (!IsFirst(KeyOf(_step - 1, action))) return;
            _Send(KeyOf(_step, action));
            _step++;
        }

        public static void JumpStep(int step) => _step = step;

        static void _Send(string key)
        {
            if (!IsFirst(key)) return;
            UtilPrefs.SetBool(key, false);
            new LogEventData("FTUE_FUNNEL").Parameter(ParameterValue, LogTimestamp.TIME_SINCE_LAUNCH).Parameter("CAT", key).Since(timeStamp).Send();
        }

        static string KeyOf(int step, string action) => $"{step:D3}. {action}";
    }

    /// <summary>What the player did for the first time ever. Each stamp is recorded once on a device.</summary>
    public static class FTUES
    {
        static readonly LogTimestamp timeStamp = new();

        public static bool IsFirst(string key) => UtilPrefs.GetBool(key, true);

        public static void Send(string stamp, string TYPE = null, string DTL = null)
        {
            if (!IsFirst(stamp)) return;
            UtilPrefs.SetBool(stamp, false);
            new LogEventData("FTUES_STAMP").Parameter(ParameterValue, LogTimestamp.TIME_SINCE_LAUNCH).Parameter("CAT", stamp).With(TYPE).With(DTL).Since(timeStamp).Send();
        }
    }
}
