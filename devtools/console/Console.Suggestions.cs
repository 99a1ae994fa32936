/*
 * Keeps the list of what the line could become and passes it to the view, which draws the rows and
 * the highlight. The list and the selected index are shared with the key handling: arrows move the
 * index, Tab takes the candidate there, Escape empties the list. Browsing the history sets
 * lastText and showHelp before it writes the line, so that OnValueChanged finds the same text and
 * lists nothing.
 */
namespace Devtools;

// What the line could become, listed below it.
public partial class Console
{
    readonly List<string> candidates = [];
    int selectedCandidate;
    bool showHelp = true;

    public IReadOnlyList<string> Candidates => candidates;

    /// <summary>After each change of the line.</summary>
    public void OnValueChanged()
    {
        var input = view.GetInput();
        if (lastText != input) (showHelp, inHistory, lastText) = (true, false, "");
        view.ClearHelp();
        if (!showHelp || input.Trim().Length == 0) return;
        SetCandidate(input);
        for (var i = 0; i < candidates.Count; i++) view.AddHelp(i, candidates[i]);
        view.HilightHelp(selectedCandidate);
    }

    /// <summary>The highlight stays on its text as long as that is there.</summary>
    void SetCandidate(string input)
    {
        var selected = candidates.ElementAtOrDefault(selectedCandidate);
        candidates.Clear();
        candidates.AddRange(FindCandidates(input));
        // IndexOf gives -1 once the old text is gone or nothing was selected, and Max turns that
        // into the first row.
        selectedCandidate = Math.Max(0, candidates.IndexOf(selected));
    }

    IEnumerable<string> FindCandidates(string input)
    {
        var pieces = input.Split(' ');
        if (pieces.Length < 2) return consoleCommands.Select(command => command.CommandName).Where(name => Begins(name, input));
        if (Find(pieces[0])?.GetAutoComplete(pieces[1..]) is not { } suggestions) return [];
        var last = pieces[^1];
        // For "AddReward Item_G" the last piece is "Item_G" and the prefix "AddReward ", so that a
        // candidate is a whole line and can replace the input as it is.
        var prefix = input[..^last.Length];
        return suggestions.Where(suggestion => Begins(suggestion, last)).Select(suggestion => prefix + suggestion);
    }

    static bool Begins(string text, string with) => text.StartsWith(with, StringComparison.OrdinalIgnoreCase);
}
