/*
 * Supplies the scenes, modal and non-modal screens that the framework tests share. Start registers
 * the view templates and the scenes, loads the first scene and runs the loop for a moment. From
 * then on scenes and their loading handlers write to Happened, whose order the tests compare. The
 * static Starts hooks let a test act from inside a loading scene, so they have to be set before
 * that scene loads.
 */
using qo;

namespace Tests;

/// <summary>A small program on the framework: a global manager, a global canvas with three layers and two scenes.</summary>
static class KFramework
{
    /// <summary>
    /// Static and so shared between tests; Start empties it, and a test that doesn't care about the
    /// first scene's own entry clears it again.
    /// </summary>
    public static readonly List<string> Happened = [];

    public class Param : KSceneParam { public string Text; }

    public class FirstScene : KSimpleScene
    {
        public static Action Starts;

        public override void OnSceneLoaded()
        {
            Happened.Add("first");
            Starts?.Invoke();
            // The hook serves one load: without this reset a later load of the first scene,
            // perhaps in another test, would run it again.
            Starts = null;
        }

        public override void OnSceneUnloading() => Happened.Add("first ends");
    }

    public class Before : KSceneOnSceneLoadingEventHandler
    {
        public override void OnSceneLoading() => Happened.Add("before second");
    }

    public class After : KSceneOnSceneUnloadedEventHandler
    {
        public override void OnSceneUnloaded() => Happened.Add("first is gone");
    }

    /// <summary>
    /// Before and After are tied to this scene by its type arguments: Before runs ahead of its
    /// loading, After once the previous scene is unloaded.
    /// </summary>
    [Scene("Second")]
    public class SecondScene : KScene<Param, Before, After>
    {
        public override void OnSceneLoaded(Param sceneParam) => Happened.Add("second " + sceneParam.Text);
    }

    /// <summary>Goes on at once to the scene that its parameter is for.</summary>
    [Scene("Gate")]
    public class GateScene : KScene<Param>
    {
        public static Action<Param> Starts;
        /// <summary>
        /// Called without a null check, so a test that opens this scene must set Starts first.
        /// </summary>
        public override void OnSceneLoaded(Param sceneParam) => Starts(sceneParam);
    }

    public class Question : KUIModal<Question, string, string>
    {
        public string Text;
        public override void Init(string param) => Text = param;
        /// <summary>
        /// The returned text is what the callback given to OpenUI receives.
        /// </summary>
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
    /// <param name="initialized">Told as soon as the framework is there.</param>
    public static void Start(Action initialized = null)
    {
        KTemplates.Register();
        // The factory makes a new object for each view, and layerID picks the canvas layer it goes
        // to.
        KTemplates.RegisterView<Question>(() => new SceneObject("Question", Place.Fill) { new QuestionView { layerID = 1 } });
        KTemplates.RegisterView<MapContext>(() => new SceneObject("Map", Place.Fill) { new MapView { layerID = 1 } });

        Scenes.Register("First", () => [new SceneObject("Start") { new FirstScene(), Initializer(initialized) }]);
        Scenes.Register("Second", () => [new SceneObject("Camera") { new Camera() }, new SceneObject("Start") { new SecondScene(), new KAppInitializer() }]);
        Scenes.Register("Gate", () => [new SceneObject("Start") { new GateScene() }]);
        Scenes.Load("First");
        // Cleared before the loop runs, so the entry "first" is written after this and remains in
        // the list when Start returns.
        Happened.Clear();
        Loop.Run(0.2f);
    }

    /// <summary>
    /// Hangs the callback on the initializer's event and drops the event's bool. Without a callback
    /// the event is still set, just without listeners.
    /// </summary>
    static KAppInitializer Initializer(Action initialized)
    {
        var action = new KActionBool();
        if (initialized is not null) action.AddListener(_ => initialized());
        return new KAppInitializer { _actionAppInitialized = action };
    }
}
