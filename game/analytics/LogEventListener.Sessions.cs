// How sessions begin, and the first steps of new players.
public partial class LogEventListener
{
    /// <summary>
    /// What this class stores in LogPrefs.isPossibleBotType: Undecided at the first start, Bot from
    /// OnFieldClear.
    /// </summary>
    const int Undecided = 0, Bot = 2;

    /// <summary>
    /// For a start of the game. A return from the background goes straight to OnSessionProcess,
    /// which is why the launch step and the bot setup stay here.
    /// </summary>
    static void OnSessionStart()
    {
        USER_PROPERTY.START_VERSION();
        SendFtueApp(EventName.FTUE.App.PlayerLaunchedGame);
        if (!LogPrefs.didFirstTouchDone) FirstInputAnalytics.Instance.Process();
        // Done once. Without the flag each start would put a player already marked as Bot back to
        // Undecided.
        if (!LogPrefs.isPossibleBotInit)
        {
            LogPrefs.isPossibleBotInit.Value = true;
            USER_PROPERTY.IS_POSSIBLE_BOT(LOG.NOT_APPLYED);
            LogPrefs.isPossibleBotType.Value = Undecided;
        }
        OnSessionProcess();
    }

    static void OnSessionProcess()
    {
        USER_PROPERTY.SET_UID();
        USER_PROPERTY.TOTAL_SESSION_COUNT();
        // A first session has its time measured through the application's updates and sends no
        // SESSION_START, even if IS_SESSION_START_LOGABLE holds.
        if (LogPrefs.IS_FIRST_SESSION)
        {
            AppSession.OnChronographCounted = LOG.FIRST_SESSION_TIME;
            App.OnApplicationUpdate += AppSession.OnUpdate;
        }
        else if (LogPrefs.IS_SESSION_START_LOGABLE)
        {
            LOG.SESSION_START();
        }
    }

    static void SendFtueApp(string action)
    {
        LOG.FTUE.Send(action);
        LOG.FTUES.Send(action);
    }

    static void OnFtuePrologue(string name)
    {
        // The property is refreshed before the step itself is sent.
        if (name == EventName.FTUE.Prologue.SetStartingCreature) USER_PROPERTY.STARTING_CREATURE();
        SendFtueApp(name);
    }

    static void OnTutorialStart(string message, TutorialType type, int step)
    {
        // StepOf adds one and pads to two digits: step 0 ends in "_01", step 11 in "_12".
        var text = StepOf(message, type, step);
        LOG.FTUE.Send(text);
        LOG.ACHIEVEMENT_TUTORIAL("Tutorial", "START", text);
    }

    static void OnTutorialEnd(string message, TutorialType type, int step)
    {
        var text = StepOf(message, type, step);
        LOG.FTUE.Send(text);
        // Only the end of a step reaches FTUES, under one common name with the step as its detail.
        // OnTutorialStart sends to FTUE alone.
        LOG.FTUES.Send(LOG.FIRST.TUTORIAL_CLEAR, null, text);
        LOG.ACHIEVEMENT_TUTORIAL("Tutorial", "END", text);
    }

    /// <summary>Steps are counted from 1 here.</summary>
    static string StepOf(string message, TutorialType type, int step) => $"{message}_{type}_{step + 1:D2}";
}
