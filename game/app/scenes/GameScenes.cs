/*
 * Registers how the title, prologue and lobby scenes are built, and the templates of two managers.
 * Each scene method makes its root first, then passes it to World and Widgets, which create the
 * parent objects and write their transforms into the root's fields. World also puts the root
 * itself into the scene, where RootManager.RefreshRoot finds it after loading. Code that places
 * units, popups or effects then reaches the parents through that root.
 */
using System.Runtime.CompilerServices;

/// <summary>The scenes and the managers that the start asks for by name.</summary>
public static class GameScenes
{
    /// <summary>
    /// Both PrepareTitle and the Meadow of the title read this list, so the skeletons loaded ahead
    /// are the ones that are shown.
    /// </summary>
    static readonly string[] visitors = ["Cindle", "Fernip", "Mizzle"];
    /// <summary>
    /// Kept so that a second call to PrepareTitle gets the same task and doesn't start the reading
    /// again.
    /// </summary>
    static Task visitorsCome;

    /// <summary>Reads the creatures of the title on other threads; its scene waits for them.</summary>
    public static Task PrepareTitle() => visitorsCome ??= Task.WhenAll(visitors.Select(static name => Task.Run(() => Meadow.Figure(name))));

    public static void Register()
    {
        // Only the title has something to prepare; the other two scenes are registered with their
        // builder alone.
        Scenes.Register("TitleScene", Title, PrepareTitle);
        Scenes.Register("PrologueScene", Prologue);
        Scenes.Register("LobbyScene", Lobby);
        Templates.Register(nameof(ResourceManager), () => new SceneObject { new ResourceManager() });
        Templates.Register(nameof(ObjectManager), ObjectManager.Layout);
    }

    static IEnumerable<SceneObject> Title()
    {
        // World and Widgets must get the same root, as each fills only its own part of the fields.
        var root = new TitleRoot();
        return
        [
            new SceneObject("Camera") { new Camera { Background = Meadow.Sky } },
            new SceneObject("Meadow") { new Meadow { Visitors = visitors } },
            World(root),
            Widgets(root),
        ];
    }

    static IEnumerable<SceneObject> Prologue()
    {
        // A PrologueRoot has no UIGame or UILobby, so the panel of the prologue is handed to
        // Widgets directly.
        var root = new PrologueRoot();
        return
        [
            Rig(),
            new SceneObject("Managers") { new GameManager(), new UnitManager(), new AIManager() },
            World(root),
            AimSystem.Layout(),
            Widgets(root, new UIProloguePanel().Layout()),
        ];
    }

    static IEnumerable<SceneObject> Lobby()
    {
        // Both are made here because the root's fields and the canvas below must hold the same
        // instances.
        var root = new GameRoot { UILobby = new UILobby(), UIGame = new UIGame() };
        // Shared in the same way: UIManager keeps it in a field, and its layout stands on the
        // canvas.
        var stageStart = new UIStageStart();
        return
        [
            Rig(),
            new SceneObject("Managers")
            {
                new GameManager(), new UnitManager(), new AIManager(), new InputManager(), new UnlockManager(),
                new UIManager { uiStageStart = stageStart }, new UIMenuManager(), new OfflineManager(), new RechargeManager(), new PackageManager(),
                new NpcInteractionManager(), new PathDisplayManager { pathWidth = 0.42f, pathColor = Color.Hex("#fff3c4") },
                new UIBattleSkillActivationSequenceManager(), new SequenceManager(),
            },
            new NearestWildMark().Layout(),
            World(root),
            AimSystem.Layout(),
            Widgets(root,
                new UIJoystick().Layout(),
                new SceneObject("Game", Place.Fill) { root.UIGame }.SwitchedOff(),
                WithGuide(root.UILobby.Layout()).SwitchedOff(),
                new UISelectInteraction().Layout(),
                stageStart.Layout(),
                UIMissionSideToastManager.Layout(),
                new TutorialManager().Layout()),
        ];
    }

    /// <summary>It goes with the lobby whenever a talk hides that.</summary>
    static SceneObject WithGuide(SceneObject lobby)
    {
        // Add puts the guide last, so ^1 on the next line is the guide. As a child of the lobby it
        // is switched on and off with it.
        lobby.Add(new UIControlGuide().Layout());
        lobby.Children[^1].MoveToBack();
        return lobby;
    }

    static SceneObject Rig() => new("Rig")
    {
        new CameraManager(),
        new SceneObject("Camera") { new Camera { Background = Meadow.Sky } },
    };

    /// <summary>What stands in the world of a scene.</summary>
    public static SceneObject World(Root root) => new("World")
    {
        root,
        Holder(out root.Map),
        Holder(out root.Unit),
        Holder(out root.Projectile),
        Holder(out root.Effect),
    };

    /// <summary>From back to front.</summary>
    public static SceneObject Widgets(Root root, params SceneObject[] faces) => new("Canvas", Place.Fill)
    {
        new Canvas { SortingLayer = "UI" },
        Layer(out root.UIHealthBar),
        Layer(out root.UIActorHud),
        Layer(out root.UITalk),
        Layer(out root.FloatingText),
        faces,
        Layer(out root.UICombatPower),
        // Some slots of the top bar have their place between these.
        Layer(out root.UIPopup, order: 500),
        Layer(out root.UIPopupUpper, order: 900),
        Above(1000, UIPopoverManager.Layout()),
        Layer(out root.UIToast, order: 1100),
        Layer(out root.Sequence, order: 1200),
    };

    /// <summary>
    /// The compiler fills in the name from the argument's text, so renaming a field of Root also
    /// renames its object.
    /// </summary>
    static SceneObject Holder(out Transform holder, [CallerArgumentExpression(nameof(holder))] string name = null) => Named(new SceneObject(), name, out holder);

    /// <summary>
    /// Without a canvas of its own, such a layer is stacked by its place among its siblings in
    /// Widgets.
    /// </summary>
    static SceneObject Layer(out Transform holder, [CallerArgumentExpression(nameof(holder))] string name = null) => Named(new SceneObject("", Place.Fill), name, out holder);

    /// <summary>
    /// The name must be passed on: left out, the inner call would take the text of its own
    /// argument, and each of these layers would be called "holder".
    /// </summary>
    static SceneObject Layer(out Transform holder, int order, [CallerArgumentExpression(nameof(holder))] string name = null) => Above(order, Layer(out holder, name));

    /// <summary>
    /// With its own canvas the layer is sorted by number: 900 lies over 500, wherever the two stand
    /// in the list.
    /// </summary>
    static SceneObject Above(int order, SceneObject layer)
    {
        layer.Add(new Canvas { SortingLayer = "UI", SortingOrder = order });
        return layer;
    }

    /// <summary>"root.Map" is named "Map".</summary>
    static SceneObject Named(SceneObject made, string name, out Transform holder)
    {
        // In "root.Map" the last dot is at 4, so the name starts at 5. Without a dot, -1 + 1 gives
        // 0 and the whole text stays.
        made.Name = name[(name.LastIndexOf('.') + 1)..];
        holder = made.Transform;
        return made;
    }
}
