/*
 * Registers builders under the template paths of the settings, for the managers, the global canvas
 * and the loading screen. Screens go through RegisterView, which derives the path from the context
 * type and marks what it builds with that type. The settings must be readable when Register runs,
 * since the paths are taken from them there; the objects themselves are made only when a builder
 * is called.
 */
namespace qo;

/// <summary>What a program on this framework starts with: its managers, a canvas with the layers of the settings, and a loading screen.</summary>
public static class KTemplates
{
    public static void Register()
    {
        Templates.Register(KAppSetting.Instance.GlobalManagerTemplatePath, Managers);
        Templates.Register(KAppSetting.Instance.GlobalCanvasTemplatePath, GlobalCanvas);
        RegisterView<KUIScreenSceneLoading>(static () => new SceneObject("Loading", Place.Fill)
        {
            new KUIScreenSceneLoadingView { layerID = KUISetting.Instance.NonModalLayers[^1].id },
            new Image { Tint = Look.Ink },
            Progress(Look.Gauge(Place.Center(520, 40), Look.Accent, part: 0)),
        });
    }

    /// <summary>Makes a screen known, so that its context can open it.</summary>
    public static void RegisterView<C>(Func<SceneObject> view) where C : KUIOpenableInterface =>
        Templates.Register($"{KUISetting.Instance.UiTemplatePath}/{KUIManager.TemplateOf(typeof(C))}", () =>
        {
            // Each call builds a fresh view. The holder ties it to C, whose type also gave the
            // path, so the two can't drift apart.
            var made = view();
            made.Add(new ContextHolder { ContextType = typeof(C) });
            return made;
        });

    static SceneObject Managers()
    {
        // Scene manager and UI manager must get the same two events, or neither would hear what
        // the other raises through them.
        var (load, unload) = (new KActionScene(), new KActionScene());
        return new SceneObject("Managers")
        {
            new KManagerRoot { isGlobal = true },
            new SceneObject("Scenes") { new KSceneManager { _actionSceneLoad = load, _actionSceneUnload = unload } },
            new SceneObject("Log") { new SynchronizeManager() },
            new SceneObject("UI") { new KUIManager { _actionSceneLoad = load, _actionSceneUnload = unload } },
        };
    }

    /// <summary>Popups lie above the first layer of screens and below the others.</summary>
    static SceneObject GlobalCanvas()
    {
        // ToList makes each layer once, as the list is read twice below. With screens A, B, C and
        // one popup layer M the order is A, M, B, C, so the loading screen, which uses the last
        // screen layer, lies above popups.
        var screens = KUISetting.Instance.NonModalLayers.Select(static layer => Layer(layer.name, new KUINonModalLayer { layerID = layer.id })).ToList();
        return new SceneObject("GlobalCanvas", Place.Fill)
        {
            new Canvas { SortingOrder = 1 },
            new KUIRootCanvas { _isGlobal = true },
            screens.Take(1),
            KUISetting.Instance.ModalLayers.Select(static layer => Layer(layer.name, new KUIModalLayer { layerID = layer.id })),
            screens.Skip(1),
        };
    }

    static SceneObject Layer(string name, KUILayer layer) => new(name, Place.Fill) { layer };

    static SceneObject Progress(SceneObject gauge)
    {
        // The gauge needs a child named "Fill", whose image shows the progress.
        gauge.As("Fill", out SceneObject fill);
        // The cast ties this gauge to the loading screen; under another context it would throw.
        fill.Add(new ProgressSetter { Source = static context => ((KUIScreenSceneLoading)context).loadingProgressProperty });
        return gauge;
    }

    class ProgressSetter : ValueSetter<Image, float>
    {
        public override void UpdateTargetValue(Image fill, float progress) => fill.FillAmount = progress;
    }
}
