/*
 * Draws a stored switch and writes the preference only when the drawn value differs from the
 * stored one.
 */
namespace Devtools;

/// <summary>A stored switch with its name.</summary>
public class PrefsToggle(string name, string key, bool isOn)
{
    public readonly BoolPrefs prefs = new(key, isOn);

    public void Draw()
    {
        var before = prefs.Value;
        var after = DebugGui.Toggle(name, before);
        if (after != before) prefs.Value = after;
    }
}
