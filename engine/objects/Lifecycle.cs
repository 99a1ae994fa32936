/*
 * Turns changes of the tree and of flags into hook calls. Moved and Join bring objects and
 * components into the world, then both Refresh methods compare the wanted state with the stored
 * one and act only on a difference. An object's Refresh sets the flags of its whole subtree first
 * and calls hooks after. The Destroy methods switch off first, then end what is left, children
 * before their parent.
 */
namespace Engine;

/// <summary>Calls the hooks of components as their objects enter the world, wake, sleep and end.</summary>
static class Lifecycle
{
    /// <summary>The object has a new place in the tree, perhaps its first in the world.</summary>
    public static void Moved(SceneObject o)
    {
        World.TreeVersion++;
        CanvasLayout.MarkChildrenChanged(o.Parent);
        // A parent decides alone; only a root looks at its scene. A root without one stays asleep,
        // and so does all below it.
        var lives = o.Parent?.Lives ?? o.Scene is not null;
        if (lives) Enter(o, o.Parent?.Scene ?? o.Scene!);
        Refresh(o);
    }

    /// <summary>A component was added to an object that lives.</summary>
    public static void Join(Component component)
    {
        World.TreeVersion++;
        World.Register(component);
        Refresh(component);
    }

    public static void Refresh(SceneObject o)
    {
        if (!o.Lives || o.Destroyed) return;
        var active = o.Active && (o.Parent?.ActiveInHierarchy ?? true);
        if (active == o.ActiveInHierarchy) return;
        World.TreeVersion++;

        // Hooks may change the tree, so they run over this collected list and not over the live
        // ones.
        using var lease = Buffers<Component>.Rent(out var touched);
        if (active)
        {
            Activate(o, touched);
            // Each collected component is offered WhenCreated before the first is refreshed, so
            // WhenEnabled can count on its neighbours being set up.
            foreach (var component in touched) Create(component);
            foreach (var component in touched) Refresh(component);
        }
        else
        {
            Deactivate(o, touched);
            foreach (var component in touched) Refresh(component);
        }
    }

    /// <summary>Brings a component in line with its own flag and its object's.</summary>
    public static void Refresh(Component component)
    {
        var o = component.SceneObject;
        if (!o.Lives || component.Destroyed) return;
        if (o.ActiveInHierarchy) Create(component);

        // Read after Create, because WhenCreated may itself have switched off or destroyed
        // something.
        var runs = component.Enabled && o.ActiveInHierarchy && component.Created && !component.Destroyed;
        if (runs == component.Running) return;
        // Set before the hook, so that a Refresh from inside it finds no difference and doesn't
        // call it twice.
        component.Running = runs;
        World.TreeVersion++;
        if (component is ILayoutElement) CanvasLayout.MarkChanged(o);
        if (runs)
        {
            World.JoinFrame(component);
            Call(component, static c => c.WhenEnabled());
        }
        else
        {
            World.LeaveFrame(component);
            Call(component, static c => c.WhenDisabled());
        }
    }

    public static void Destroy(SceneObject o)
    {
        if (o.Destroyed) return;
        // The setter runs Refresh, so a living tree gets its WhenDisabled calls before End brings
        // WhenDestroyed.
        o.Active = false;
        End(o);
        o.Detach();
        World.TreeVersion++;
    }

    public static void Destroy(Component component)
    {
        if (component.Destroyed) return;
        if (component is Transform) throw new InvalidOperationException($"{component} can't be destroyed alone: destroy its object.");
        component.Enabled = false;
        EndComponent(component);
        component.SceneObject.ComponentList.Remove(component);
        World.TreeVersion++;
    }

    /// <summary>An error in one hook is logged with its object and stops nothing else.</summary>
    public static void Call(Component component, Action<Component> hook)
    {
        try
        {
            hook(component);
        }
        catch (Exception error)
        {
            EngineLog.Exception(error, component.ToString());
        }
    }

    static void Enter(SceneObject o, Scene scene)
    {
        o.Scene = scene;
        // Registers only on the first entry; later moves just hand the new scene down.
        if (!o.Lives)
        {
            o.Lives = true;
            foreach (var component in o.ComponentList) World.Register(component);
        }
        foreach (var child in o.ChildList) Enter(child, scene);
    }

    static void Activate(SceneObject o, List<Component> touched)
    {
        // A child that is switched off keeps its whole branch out, even below an active parent.
        if (!o.Active) return;
        o.ActiveInHierarchy = true;
        o.Awakenings++;
        touched.AddRange(o.ComponentList);
        foreach (var child in o.ChildList) Activate(child, touched);
    }

    static void Deactivate(SceneObject o, List<Component> touched)
    {
        if (!o.ActiveInHierarchy) return;
        o.ActiveInHierarchy = false;
        Routines.StopEndingWith(o);
        touched.AddRange(o.ComponentList);
        foreach (var child in o.ChildList) Deactivate(child, touched);
    }

    static void Create(Component component)
    {
        if (component.Created || component.Destroyed || !component.SceneObject.ActiveInHierarchy) return;
        component.Created = true;
        Call(component, static c => c.WhenCreated());
    }

    static void End(SceneObject o)
    {
        // Hooks can remove siblings: if ending index 2 of three leaves one child, index 1 is
        // skipped and 0 still ends.
        for (var i = o.ChildList.Count - 1; i >= 0; i--)
            if (i < o.ChildList.Count) End(o.ChildList[i]);
        using (Buffers<Component>.Rent(out var own))
        {
            own.AddRange(o.ComponentList);
            foreach (var component in own) EndComponent(component);
        }
        o.MarkDestroyed();
    }

    static void EndComponent(Component component)
    {
        if (component.Destroyed) return;
        // A component that was never active had no WhenCreated, so it gets no WhenDestroyed
        // either.
        if (component.Created) Call(component, static c => c.WhenDestroyed());
        Routines.StopAll(component);
        World.Unregister(component);
        component.MarkDestroyed();
    }
}
