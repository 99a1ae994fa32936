namespace Devtools;

/// <summary>Finds and runs what is typed. <see cref="DeveloperConsole"/> shows it, <see cref="CheatSystem"/> fills it with commands.</summary>
/// <remarks>System.Console has to be written out wherever this one is near.</remarks>
public partial class Console : Component
{
    static Console instance;

    /// <summary>In the order in which they were added.</summary>
    public readonly List<Command> consoleCommands = [];

    /// <summary>The latest line first.</summary>
    public readonly List<string> history = [];

    DeveloperConsole view;

    public bool IsOpen { get; private set; }

    /// <summary>As if somebody had typed it. False when it is no command.</summary>
    public static bool RunCommand(string line) => instance != null && instance.Submit(DeveloperConsole.Tidy(line));

    public void AddCommand(string name, NoArgs handler) => AddCommand(new Command(name, handler));
    public void AddCommand(string name, OneStringArg handler) => AddCommand(new Command(name, handler));
    public void AddCommand(string name, OneStringArg handler, List<List<string>> suggestions) => AddCommand(new Command(name, handler, suggestions));

    public void AddCommand(Command command)
    {
        if (!CommandExists(command.CommandName)) consoleCommands.Add(command);
    }

    public bool CommandExists(string name)
    {
        if (Find(name) is null) return false;
        EngineLog.Error($"The command {name} already exists");
        return true;
    }

    public void RemoveCommand(string name)
    {
        if (consoleCommands.Find(command => command.CommandName == name) is { } command)
        {
            consoleCommands.Remove(command);
            EngineLog.Info($"Command {name} removed successfully");
        }
        else
        {
            EngineLog.Warning($"The command {name} could not be found");
        }
    }

    public void ToggleUI()
    {
        IsOpen = !IsOpen;
        view.SwitchUI(IsOpen);
    }

    public void OnSubmit() => Submit(view.GetInput());

    protected override void WhenCreated()
    {
        if (instance != null)
        {
            World.Destroy(SceneObject);
            return;
        }
        instance = this;
        view = Get<DeveloperConsole>();
    }

    protected override void WhenStarted() => view.Hide();

    bool Submit(string line)
    {
        var command = GetIndexCommand(line);
        PrintHistory(line);
        if (command is not null) ExecuteCommand(command, line);
        showHelp = true;
        return command is not null;
    }

    /// <summary>"Kill 3" and "kill?" both mean Kill.</summary>
    Command GetIndexCommand(string line)
    {
        var first = line.Split(' ')[0];
        return Find(first) ?? (line.EndsWith('?') ? Find(line[..^1]) : null);
    }

    Command Find(string name) => consoleCommands.Find(command => command.CommandName.Equals(name, StringComparison.OrdinalIgnoreCase));

    void PrintHistory(string line)
    {
        history.Insert(0, line);
        selectedHistory = -1;
        view.AddTextHistory(line);
        view.ClearInputField();
    }

    /// <summary>Whatever goes wrong in a command, the console and the game go on.</summary>
    void ExecuteCommand(Command command, string line)
    {
        var rest = line[command.CommandName.Length..];
        try
        {
            command.Execute(rest.StartsWith(' ') ? rest[1..] : rest);
        }
        catch (Exception error)
        {
            EngineLog.Exception(error, command.CommandName);
            view.AddTextHistory(error.Message);
        }
    }
}
