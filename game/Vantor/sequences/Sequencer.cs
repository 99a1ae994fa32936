/*
 * Runs the Sequence steps of a SequenceObject, with the order kept by StepPlayer, and offers log
 * methods under one prefix.
 */
namespace Vantor;

public class Sequencer : StepPlayer<Sequence>
{
    const string LOG_PREFIX = "[Vantor Sequencer]";

    Action<SequenceObject> onComplete;

    public void SetCompleteEvent(Action<SequenceObject> onComplete) => this.onComplete = onComplete;

    public static void LogE(string text, params object[] args) => EngineLog.Error(Message(text, args));

    public static void LogI(string text, params object[] args) => EngineLog.Info(Message(text, args));

    public static void LogW(string text, params object[] args) => EngineLog.Warning(Message(text, args));

    /// <summary>
    /// The event stays set after the call, until SetCompleteEvent replaces it.
    /// </summary>
    protected override void Complete() => onComplete?.Invoke(Get<SequenceObject>());

    /// <summary>
    /// Formats only when there are arguments, so that a plain text with braces in it can't fail.
    /// </summary>
    static string Message(string text, object[] args) => LOG_PREFIX + (args.Length > 0 ? string.Format(text, args) : text);
}
