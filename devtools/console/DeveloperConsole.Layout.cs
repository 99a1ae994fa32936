/*
 * Builds the scene tree of the console in code. One object carries the canvas, the view, the
 * Console and the CheatSystem, and its child Inner holds the history, the input line and the
 * suggestions. The As(out ...) calls fill the fields of the view during the build, and the input's
 * callbacks lead to the Console, which lists suggestions on a change and runs the line on a
 * submit.
 */
namespace Devtools;

public partial class DeveloperConsole
{
    const int AboveScreens = 20000;
    /// <summary>
    /// The history ends LineHeight + 8 = 52 above the bottom edge, clear of the input line. Height
    /// also caps the suggestion list in HilightHelp.
    /// </summary>
    const float Height = 300, LineHeight = 44;

    static readonly Color ground = new(0.08f, 0.1f, 0.14f, 0.92f), line = Color.Hex("#05070a");

    public static SceneObject Layout()
    {
        // Both exist before the tree does, because its initializers write into the view and its
        // callbacks capture the console.
        var view = new DeveloperConsole();
        var console = new Console();
        return new SceneObject(nameof(DeveloperConsole), Place.Fill)
        {
            new Canvas { SortingLayer = "UI", SortingOrder = AboveScreens },
            view,
            console,
            new CheatSystem(),
            new SceneObject("Inner", Place.TopStrip(Height))
            {
                new Image { Tint = ground },
                new SceneObject("History", Place.Fill.Inset(16, 8, 16, LineHeight + 8))
                {
                    new ScrollView(),
                    // Grows upwards, so that the latest line stays in sight.
                    new SceneObject("Content", Place.BottomStrip(0)) { new FitContent(), new Label { Tint = Color.White, Align = Align.BottomLeft }.As(out view.historyText) },
                },
                new SceneObject("Line", Place.BottomStrip(LineHeight))
                {
                    new Image { Tint = line },
                    // The key that closes the console is no letter here.
                    new TextInput { Placeholder = "AddReward Item_Gold 500", EndsWithEscape = false, Accepts = static letter => letter is not ('`' or '₩'), Changed = _ => console.OnValueChanged(), Submitted = _ => console.OnSubmit() }.As(out view.inputField),
                    Written("Text", Color.White, out view.inputText),
                    Written("Placeholder", Color.White.WithAlpha(0.4f), out view.placeholderText),
                },
                view.Help(),
            }.As(out view.Inner),
        };
    }

    /// <summary>
    /// With the pivot on its top edge the strip hangs below the panel, and grows downwards when
    /// HilightHelp changes its height.
    /// </summary>
    SceneObject Help() => new SceneObject("Help", Place.BottomStrip(Height) with { Pivot = new Vector2(0.5f, 1) })
    {
        new Image { Tint = ground },
        new ScrollView().As(out helpScroll),
        new SceneObject("Content", Place.TopStrip(0)) { new FitContent(), new ColumnLayout() }.As(out helpWindow),
    };

    static SceneObject Written(string name, Color color, out Label label) => new(name, Place.Fill.Inset(16, 0))
    {
        new Label { Tint = color, Align = Align.Left, Wraps = false }.As(out label),
    };
}
