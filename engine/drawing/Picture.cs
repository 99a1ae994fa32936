/*
 * Keeps a tree of Layering scopes that says what is drawn after what, and walks it to draw a
 * picture or to list the renderers. Draw and List first call Build when World.TreeVersion differs
 * from the version last built for. Visit then goes down the loaded scenes, handing on scope, group
 * and mask, while Place and Enter fill the scopes. DrawAll and Collect sort a scope before reading
 * it and go into nested ones the same way, so both give the same order.
 */
namespace Engine;

/// <summary>Puts everything that is seen in its order and has it drawn.</summary>
/// <remarks>
/// A layer covers the layers before it, a higher order a lower one, at equal order a higher queue a lower one. Of the rest the
/// world object lower on the map is in front, and widgets cover those before them in the tree. A sorting group and a canvas take
/// their place as one.
/// </remarks>
static class Picture
{
    static readonly Layering top = new();
    static readonly Stack<Layering> spare = new();
    /// <summary>
    /// Scopes handed out since the last Build; the next one clears them and moves them to the spare
    /// ones for reuse.
    /// </summary>
    static readonly List<Layering> used = [];
    static int builtFor = -1;

    public static void Draw(DrawList to, Camera? camera)
    {
        if (builtFor != World.TreeVersion) Build();
        SpritePages.ForgetUnseen();
        to.Clear();
        // Without a camera the view has the reference size of the canvas, centred on the origin.
        to.View = camera?.View ?? new Rect(-Canvas.ReferenceSize / 2, Canvas.ReferenceSize);
        to.Background = camera?.Background ?? Color.Black;
        DrawAll(top, to, to.View);
        DebugGui.Draw(to);
        to.Finish();
    }

    /// <summary>All renderers from back to front.</summary>
    public static void List(List<Renderer> into)
    {
        if (builtFor != World.TreeVersion) Build();
        Collect(top, into);
    }

    static void DrawAll(Layering scope, DrawList to, in Rect view)
    {
        scope.Sort();
        foreach (ref readonly var item in scope.Items)
        {
            if (item.Inner is not null) DrawAll(item.Inner, to, view);
            else Draw(item.Renderer!, to, view);
        }
    }

    static void Draw(Renderer renderer, DrawList to, in Rect view)
    {
        var tint = renderer.Tint * renderer.Shade;
        if (renderer.Material is { } material) tint *= material.Tint;
        tint.A *= renderer.Group?.TotalAlpha ?? 1;
        // Tested once shade, material and group are multiplied in, so a group with alpha 0 hides
        // its renderers before their bounds are asked for.
        if (tint.A <= 0) return;
        var clip = renderer.Mask?.Area;
        var bounds = renderer.Bounds;
        if (!bounds.Overlaps(view) || clip is { } inside && !bounds.Overlaps(inside)) return;

        to.Clip = clip;
        var alpha = tint.A;
        // At alpha 0.5, two parts that overlap would cover 0.75 where they meet. Drawn opaque on a
        // sheet that is then laid with 0.5, the figure is even.
        var asOne = alpha < 1 && renderer.FadesAsOne;
        if (asOne)
        {
            tint.A = 1;
            to.BeginSheet();
        }
        to.Brush = BrushOf(renderer, tint);
        try
        {
            renderer.Draw(to);
        }
        catch (Exception error)
        {
            // The exception ends here, so the renderers behind this one in the order are still
            // drawn and a sheet that was begun is still laid.
            EngineLog.Exception(error, renderer.ToString());
            renderer.Enabled = false;
        }
        if (asOne) to.LaySheet(bounds, alpha);
    }

    static Vertex BrushOf(Renderer renderer, Color tint)
    {
        var brush = new Vertex { Tint = tint, Dark = renderer.Dark };
        if (renderer.Material is not { } material) return brush;
        // The phase replaces the fill colour's own alpha; grey and glow travel in the first two
        // channels of Effect. The material's tint is not applied here, as the caller has already
        // multiplied it into the tint.
        brush.Fill = material.FillColor.WithAlpha(material.FillPhase);
        brush.Effect = new Color(material.Gray, material.Glows ? 1 : 0, 0, 0);
        return brush;
    }

    static void Collect(Layering scope, List<Renderer> into)
    {
        scope.Sort();
        foreach (ref readonly var item in scope.Items)
        {
            if (item.Inner is not null) Collect(item.Inner, into);
            else into.Add(item.Renderer!);
        }
    }

    static void Build()
    {
        builtFor = World.TreeVersion;
        top.Clear();
        foreach (var scope in used)
        {
            scope.Clear();
            spare.Push(scope);
        }
        used.Clear();
        foreach (var scene in Scenes.Loaded)
            foreach (var root in scene.Roots) Visit(root, new Surroundings(top, InCanvas: false, null, null));
    }

    readonly record struct Surroundings(Layering Scope, bool InCanvas, CanvasGroup? Group, Mask? Mask);

    /// <summary>
    /// The surroundings come by value: what changes here reaches the object's renderers and
    /// children, but not its siblings. An inactive object leaves out its whole subtree.
    /// </summary>
    static void Visit(SceneObject o, Surroundings around)
    {
        if (!o.ActiveInHierarchy) return;
        var components = o.ComponentList;
        // What orders or frames the object counts for its own drawing too, wherever it stands among the components.
        for (var i = 1; i < components.Count; i++)
        {
            var component = components[i];
            if (!component.Running) continue;
            // A canvas within a canvas opens a scope only with its own sorting; otherwise its
            // widgets join the outer one. A sorting group resets InCanvas, so renderers below it
            // are sorted by their own keys again.
            around = component switch
            {
                SortingGroup group => around with { Scope = Enter(around, group, o.Transform), InCanvas = false },
                Canvas canvas when canvas.OwnSorting || !around.InCanvas => around with { Scope = Enter(around, canvas, canvas.InWorld ? o.Transform : null), InCanvas = true },
                CanvasGroup group => around with { Group = Link(group, around.Group) },
                Mask mask => around with { Mask = Link(mask, around.Mask) },
                _ => around,
            };
        }
        for (var i = 1; i < components.Count; i++)
            if (components[i] is Renderer { Running: true } renderer) Place(renderer, around);
        foreach (var child in o.ChildList) Visit(child, around);
    }

    static void Place(Renderer renderer, in Surroundings around)
    {
        // Draw reads both later, so they hold until the next Build.
        renderer.Group = around.Group;
        renderer.Mask = around.Mask;
        // Widgets go in without sort keys, which leaves them in the order of the tree walk; one
        // with a named layer leaves its canvas for the top scope.
        if (!around.InCanvas) around.Scope.Add(renderer, ReferenceEquals(around.Scope, top) ? renderer.Transform : null, renderer, null);
        else if (renderer.SortingLayer is null) around.Scope.Add(null, null, renderer, null);
        else top.Add(renderer, null, renderer, null);
    }

    static Layering Enter(in Surroundings around, ISorted sorted, Transform? onMap)
    {
        var inner = spare.TryPop(out var free) ? free : new Layering();
        used.Add(inner);
        // A named layer lifts a group out of the canvas that it stands in.
        var outer = sorted is Canvas || around.InCanvas && sorted.SortingLayer is not null ? top : around.Scope;
        // A group that stays within its canvas gets no sort keys, just like the widgets beside it.
        // The place on the map is passed on only in the top scope.
        outer.Add(around.InCanvas && ReferenceEquals(outer, around.Scope) ? null : sorted, ReferenceEquals(outer, top) ? onMap : null, null, inner);
        return inner;
    }

    static CanvasGroup Link(CanvasGroup group, CanvasGroup? outer)
    {
        // Set at each Build, to null as well, so a group that was moved doesn't keep its former
        // outer one.
        group.Outer = outer;
        return group;
    }

    static Mask Link(Mask mask, Mask? outer)
    {
        mask.Outer = outer;
        return mask;
    }
}
