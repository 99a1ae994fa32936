/*
 * Describes a console command: its name, the function that it runs, its help and its suggestions.
 * The constructor sets DelegateType together with the one delegate that matches it and leaves the
 * other null. Execute chooses by that type alone, so the two must be changed together.
 */
namespace Devtools;

public delegate void NoArgs();
public delegate void OneStringArg(string arg);

public enum DelegateTypes
{
    NoArgs = 0,
    OneStringArg = 1,
}

/// <summary>Something that can be typed into the console.</summary>
public class Command
{
    public string CommandName;
    public DelegateTypes DelegateType;
    public NoArgs NoArgsDelegate;
    public OneStringArg OneStringArgDelegate;
    public string HelpText;
    public NoArgs HelpFunction;

    /// <summary>For each argument what it may be.</summary>
    public List<List<string>> suggestions;

    public Command(string name, NoArgs handler, string helpText = null, NoArgs helpFunction = null)
    {
        (CommandName, DelegateType, NoArgsDelegate) = (name, DelegateTypes.NoArgs, handler);
        (HelpText, HelpFunction) = (helpText, helpFunction);
    }

    public Command(string name, OneStringArg handler, string helpText = null, NoArgs helpFunction = null)
    {
        (CommandName, DelegateType, OneStringArgDelegate) = (name, DelegateTypes.OneStringArg, handler);
        (HelpText, HelpFunction) = (helpText, helpFunction);
    }

    /// <summary>
    /// The outer list goes by argument: with two arguments typed, GetAutoComplete reads the list at
    /// index 1. With none typed, or more than there are lists, it returns null.
    /// </summary>
    public Command(string name, OneStringArg handler, List<List<string>> suggestions) : this(name, handler) => this.suggestions = suggestions;

    /// <summary>
    /// A command without arguments ignores arg.
    /// </summary>
    public void Execute(string arg)
    {
        if (DelegateType == DelegateTypes.OneStringArg) OneStringArgDelegate(arg);
        else NoArgsDelegate();
    }

    /// <summary>For the last of the arguments; null when nothing is known about it.</summary>
    public List<string> GetAutoComplete(string[] args) => suggestions?.ElementAtOrDefault(args.Length - 1);

    /// <summary>
    /// A help function wins over the help text.
    /// </summary>
    public void ShowHelp()
    {
        if (HelpFunction is not null) HelpFunction();
        else EngineLog.Info("Command Info: " + (HelpText ?? "There's no help for this command"));
    }
}
