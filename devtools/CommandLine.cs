namespace Devtools;

/// <summary>Types what was asked for with --do into the console, as soon as the player stands in the field.</summary>
public class CommandLine : Component
{
    const string Argument = "--do";

    static bool isThrough;
    int next;

    public static List<string> Lines { get; } = [];

    /// <summary>Nobody is there to answer questions.</summary>
    public static bool IsUnattended { get; private set; }

    /// <summary>Takes its own arguments out. False when one of them can't be understood.</summary>
    public static bool Take(ref string[] args)
    {
        var others = new List<string>();
        for (var i = 0; i < args.Length; i++)
        {
            if (args[i] != Argument) others.Add(args[i]);
            else if (++i < args.Length) Lines.Add(args[i]);
            else
            {
                System.Console.Error.WriteLine($"{Argument} needs a line for the console, such as \"AddReward Item_Gold 500\".");
                return false;
            }
        }
        if (others.Contains("--help")) System.Console.WriteLine($"""With the tools: {Argument} "LINE" runs a line of the console, as often as it is given.""" + "\n");
        IsUnattended = Lines.Count > 0 || others.Contains("--frames") || others.Contains("--press");
        PretendPlayer.IsHeldUp = static () => Lines.Count > 0 && !isThrough;
        args = [.. others];
        return true;
    }

    protected override void EachFrame()
    {
        if (GameManager.Instance?.GetState<FieldState>() is null) return;
        if (next == Lines.Count)
        {
            isThrough = true;
            World.Destroy(SceneObject);
            return;
        }
        var line = Lines[next++];
        if (!Console.RunCommand(line)) EngineLog.Error($"The console knows no command for \"{line}\".");
        // Nobody is there to read what came.
        while (UIPopupManager.Instance.IsOpen<UIRewardPopup>()) UIPopupManager.Instance.ClosePopup<UIRewardPopup>();
    }
}
