namespace Devtools;

// Up and down go through the suggestions, or through earlier lines while the line is empty.
public partial class Console
{
    public Key consoleKey = Key.Grave;

    /// <summary>In seconds: until a held arrow key repeats, and how often it does then.</summary>
    public float holdDelay = 0.5f, holdInterval = 0.025f;

    float holdTime;
    int selectedHistory;

    /// <summary>The line is one of the history, and which one.</summary>
    bool inHistory;
    string lastText = "";

    protected override void EachFrame()
    {
        // The key is a letter to whoever writes elsewhere.
        if (Input.WentDown(consoleKey) && (!CanvasInput.IsWriting || view.IsWriting)) ToggleUI();
        if (!IsOpen) return;
        if (view.GetInput().Length > 0) Complete();
        var way = ArrowKey();
        if (way == 0) return;
        if (history.Count > 0 && (inHistory || view.GetInput().Length == 0)) BrowseHistory(way);
        else MoveHighlight(-way);
    }

    void Complete()
    {
        if (Input.WasPressed(Key.Tab))
        {
            if (candidates.ElementAtOrDefault(selectedCandidate) is { } chosen) view.SetInputField(chosen, isSpace: true);
        }
        else if (Input.WasPressed(Key.Escape))
        {
            candidates.Clear();
            view.ClearHelp();
        }
    }

    /// <summary>1 for up, -1 for down, 0 while none acts. Pauses and slow motion don't count.</summary>
    int ArrowKey()
    {
        var (up, down) = (Input.IsDown(Key.Up), Input.IsDown(Key.Down));
        if (!up && !down)
        {
            holdTime = 0;
            return 0;
        }
        holdTime += Time.UnscaledStep;
        var repeats = holdTime >= holdDelay;
        if (repeats) holdTime = holdDelay - holdInterval;
        if (!repeats && !Input.WentDown(Key.Up) && !Input.WentDown(Key.Down)) return 0;
        return up ? 1 : -1;
    }

    void BrowseHistory(int older)
    {
        selectedHistory = Math.Clamp(selectedHistory + older, 0, history.Count - 1);
        (lastText, showHelp, inHistory) = (history[selectedHistory], false, true);
        view.SetInputField(lastText, isSpace: false);
    }

    void MoveHighlight(int by)
    {
        selectedCandidate = candidates.Count == 0 ? -1 : Math.Clamp(selectedCandidate + by, 0, candidates.Count - 1);
        view.HilightHelp(selectedCandidate);
    }
}
