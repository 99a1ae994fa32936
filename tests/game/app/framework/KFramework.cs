/*
 * Gives the framework tests something to run. Start registers templates and scenes under names,
 * points the settings to them and loads the first scene. The scenes and their handlers write to
 * Happened, from which a test reads the order of a scene change.
 */
using qo;

namespace Tests;

/// <summary>A small program on the framework: a global manager, a global canvas with three layers and two scenes.</summary>
static class KFramework
{
    /// <summary>
    /// Shared by the tests, so Start empties it.
    /// </summary>
    public static readonly List<string> Happened = [];

    public class Param : KSceneParam { public string Text; }

    public class FirstScene : KSimpleScene
    {
        public override void OnSceneUnloading() => Happened.Add("first ends");
    }

    /// <summary>
    /// Tied to SecondScene by its type arguments. It runs after the first scene's OnSceneUnloading
    /// and before the second scene's OnSceneLoaded.
    /// </summary>
    public class Before : KSceneOnSceneLoadingEventHandler
    {
        public override void OnSceneLoading() => Happened.Add("before second");
    }

    /// <summary>
    /// Comes last of all, when the new scene has already been loaded.
    /// </summary>
    public class After : KSceneOnSceneUnloadedEventHandler
    {
        public override void OnSceneUnloaded() => Happened.Add("first is gone");
    }

    /// <summary>
    /// The name must be the one that Start gives to Scenes.Register.
    /// </summary>
    [Scene("Second")]
    public class SecondScene : KScene<Param, Before, After>
    {
        public override void OnSceneLoaded(Param sceneParam) => Happened.Add("second " + sceneParam.Text);
    }

    /// <summary>
    /// The text goes in through Init and the result comes out of OnClosed: opened with "x", it
    /// returns "answer to x".
    /// </summary>
    public class Question : KUIModal<Question, string, string>
    {
        public string Text;
        public override void Init(string param) => Text = param;
        public override string OnClosed() => "answer to " + Text;
    }

    public class QuestionView : KUIModalView<Question>;

    public class MapContext : KUINonModal<MapContext>
    {
        public override void Init(Dictionary<string, object> param) { }
        public override Dictionary<string, object> OnClosed() => null;
    }

    public class MapView : KUINonModalView<MapContext>;

    /// <summary>Starts the framework in the first scene and waits until it stands.</summary>
    public static void Start()
    {
        Happened.Clear();
        // Made outside the template, so that both managers hold the same pair.
        var (load, unload) = (new KActionScene(), new KActionScene());
        Templates.Register("Test/Managers", () => new SceneObject
        {
            new KManagerRoot { isGlobal = true },
            new SceneObject("Scenes") { new KSceneManager { _actionSceneLoad = load, _actionSceneUnload = unload } },
            new SceneObject("UI") { new KUIManager { _actionSceneLoad = load, _actionSceneUnload = unload } },
        });
        Templates.Register("Test/Canvas", () => new SceneObject("Canvas", Place.Fill)
        {
            new Canvas(),
            new KUIRootCanvas { _isGlobal = true },
            new SceneObject("Screens", Place.Fill) { new KUINonModalLayer { layerID = 1 } },
            new SceneObject("Popups", Place.Fill) { new KUIModalLayer { layerID = 1 } },
        });
        // Each view carries the layerID of a layer in the canvas above. The modal and the other
        // layer can both be 1, since they are of different types.
        View("Question", typeof(Question), () => new QuestionView { layerID = 1 });
        View("Map", typeof(MapContext), () => new MapView { layerID = 1 });
        View("KUIScreenSceneLoading", typeof(KUIScreenSceneLoading), () => new KUIScreenSceneLoadingView { layerID = 1 });
        // These paths must equal the registered names; for views only the folder is given, to
        // which View adds the name.
        KAppSetting.Instance.globalManagerTemplatePath = "Test/Managers";
        KAppSetting.Instance.globalCanvasTemplatePath = "Test/Canvas";
        KUISetting.Instance.uiTemplatePath = "Test";

        Scenes.Register("First", () => [new SceneObject("Start") { new FirstScene(), new KAppInitializer() }]);
        Scenes.Register("Second", () => [new SceneObject("Camera") { new Camera() }, new SceneObject("Start") { new SecondScene(), new KAppInitializer() }]);
        // Loading comes last, because templates, settings and scenes have to be in place by then.
        Scenes.Load("First");
        Loop.Run(0.2f);
    }

    /// <summary>
    /// The view is passed as a function so that it is made while its template is built, together
    /// with the ContextHolder that names its context.
    /// </summary>
    static void View(string name, Type context, Func<Component> view) =>
        Templates.Register("Test/" + name, () => new SceneObject(name, Place.Fill) { new ContextHolder { ContextType = context }, view() });
}
