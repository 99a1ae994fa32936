/*
 * Lays out one row of the suggestion list; a press writes its text and a blank into the input
 * line, then clears the list.
 */
namespace Devtools;

/// <summary>One suggestion. A press takes it over.</summary>
public class DeveloperConsoleHelp : Component
{
    public Label helpText;
    public DeveloperConsole m_Console;

    /// <summary>
    /// DeveloperConsole multiplies this by the number of rows to size the list, so both must use
    /// the same font size.
    /// </summary>
    public static float HeightOf(float fontSize) => fontSize * 1.6f;

    public SceneObject Layout(float fontSize) => new("Suggestion", Place.TopStrip(HeightOf(fontSize)))
    {
        this,
        new Image { Tint = Color.Clear },
        new Button { Clicked = SetHelpToInputField },
        new SceneObject("Text", Place.Fill.Inset(16, 0)) { new Label { Size = fontSize, Align = Align.Left, Wraps = false }.As(out helpText) },
    };

    public void SetHelpToInputField()
    {
        m_Console.SetInputField(helpText.Text, isSpace: true);
        m_Console.ClearHelp();
    }
}
