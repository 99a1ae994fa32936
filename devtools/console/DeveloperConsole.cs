/*
 * Shows the console and slides it in and out, while the Console component decides what is listed,
 * highlighted or run and calls in here. The labels and the input field it works on are filled in
 * by Layout. Suggestion rows stay in helpList and are switched on and off, so that a row has the
 * same index as its candidate. WhenCreated fetches the neighbouring components, which WhenStarted
 * and the corner button then use.
 */
using System.Text.RegularExpressions;

namespace Devtools;

/// <summary>The panel of the console: what was typed, the line, and below it what the line could become.</summary>
public partial class DeveloperConsole : Component
{
    const float SlideSeconds = 0.5f;

    /// <summary>Of the invisible button, in its own units, which are so much larger than those of the canvas.</summary>
    const float CornerSize = 50, CornerScale = 2.5f;

    public RectTransform Inner;
    public Label historyText, inputText, placeholderText;
    public TextInput inputField;
    public ScrollView helpScroll;
    public SceneObject helpWindow;
    public CheatSystem cheatSystem;
    public float fontSize = 20;

    /// <summary>
    /// Grows to the longest list shown so far; ClearHelp leaves the rows here for the next list.
    /// </summary>
    readonly List<DeveloperConsoleHelp> helpList = [];
    Console console;

    public bool IsWriting => inputField.IsWriting;

    /// <summary>With single blanks.</summary>
    public static string Tidy(string text) => Spaces().Replace(text, " ");

    /// <summary>
    /// Reading also writes the tidied text back. Runs of blanks become one, so that splitting at '
    /// ' gives no empty pieces between words.
    /// </summary>
    public string GetInput() => inputField.Text = Tidy(inputField.Text);

    public void SetInputField(string text, bool isSpace)
    {
        inputField.Text = isSpace ? text + " " : text;
        SetCursorInputField(inputField.Text.Length);
    }

    public void SetCursorInputField(int position)
    {
        inputField.Caret = position;
        // Selecting the field too lets typing go on after a press on a suggestion.
        CanvasInput.Selected = inputField.SceneObject;
    }

    public void ClearInputField() => SetInputField("", isSpace: false);

    public void AddTextHistory(string text) => historyText.Text = $"{historyText.Text}\n{text}";

    public void AddHelp(int index, string help)
    {
        // Adds one row at most, so the index may not exceed helpList.Count; the Console counts up
        // from 0.
        if (index >= helpList.Count)
        {
            var row = new DeveloperConsoleHelp { m_Console = this };
            helpList.Add(row);
            helpWindow.Add(row.Layout(fontSize));
        }
        helpList[index].SceneObject.Active = true;
        helpList[index].helpText.Text = help;
    }

    public void ClearHelp()
    {
        foreach (var row in helpList) row.SceneObject.Active = false;
        helpScroll.SceneObject.Active = false;
    }

    public void HilightHelp(int index)
    {
        for (var i = 0; i < helpList.Count; i++) helpList[i].helpText.Tint = i == index ? new Color(1, 0.92156863f, 0.015686275f) : Color.White;
        // Counts the active rows, so ClearHelp and the AddHelp calls have to come before this
        // method.
        var shown = helpList.Count(static row => row.SceneObject.Active);
        helpScroll.SceneObject.Active = shown > 0;
        // At font size 20 a row is 32 high: 3 rows take 96, while 10 would take 320 and are held
        // at 300.
        helpScroll.SceneObject.RectTransform.Height = MathF.Min(Height, shown * DeveloperConsoleHelp.HeightOf(fontSize));
        // 1 is the top and 0 the bottom: row 2 of 5 gives 1 - 2 / 4 = 0.5. An index of -1 counts
        // as the top, and a single row is left out because it would divide by zero.
        if (shown > 1) helpScroll.Position = new Vector2(0, 1 - Math.Max(0, index) / (shown - 1f));
    }

    public void SwitchUI(bool isOpen)
    {
        if (isOpen)
        {
            Show();
            ClearInputField();
            ClearHelp();
        }
        else
        {
            Hide();
        }
    }

    public void Show()
    {
        Inner.SceneObject.Active = true;
        Inner.AnchoredPosition = new Vector2(0, GetConsoleHeight());
        Slide(0);
    }

    public void Hide()
    {
        if (IsWriting) CanvasInput.Selected = null;
        // The panel stays active until the slide is over, or it would vanish at once.
        Slide(GetConsoleHeight()).OnComplete(() => Inner.SceneObject.Active = false);
    }

    /// <summary>How far up it is out of sight.</summary>
    public float GetConsoleHeight() => Inner.Rect.Height * 1.2f;

    public void SetFontSize(float size)
    {
        foreach (var text in (Label[])[historyText, placeholderText, inputText]) text.Size = size;
        // Also hides the panel without a slide, so it is out of sight from WhenCreated on.
        Inner.SceneObject.Active = false;
    }

    protected override void WhenCreated()
    {
        console = Get<Console>();
        cheatSystem = Get<CheatSystem>();
        SetFontSize(fontSize);
    }

    protected override void WhenStarted() => cheatSystem.Initialize();

    /// <summary>A touch at the upper left corner opens it where there are no keys.</summary>
    protected override void DrawDebug()
    {
        if (!UIManager.IsValid()) return;
        DebugGui.Matrix = Matrix3x2.CreateScale(UIManager.Instance.CanvasScale * CornerScale);
        if (DebugGui.Button("", DebugStyle.None, CornerSize, CornerSize)) console.ToggleUI();
    }

    Tween Slide(float to)
    {
        // Ends a slide still under way, so that two don't pull at the same position. The new one
        // is unscaled and runs in a paused game too.
        Inner.KillTweens();
        return Inner.SlideTo(new Vector2(0, to), SlideSeconds).Unscaled();
    }

    [GeneratedRegex(@"\s+")]
    private static partial Regex Spaces();
}
