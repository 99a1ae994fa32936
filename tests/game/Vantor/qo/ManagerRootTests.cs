/*
 * Checks how a service is looked up below a manager root and how a launcher leads to the next
 * scene. Root places a KManagerRoot with the given components, and the tests then ask for Instance
 * and count set-ups through Inits. Asker reads Service.Instance in its own creation hook, so a
 * service can be asked for before its turn to be created. Plain and Open need no root and differ
 * in their constructors.
 */
using qo;

namespace Tests;

public class ManagerRootTests : WorldTests
{
    class Service : KMonoSingleton<Service>
    {
        public int Inits;

        protected override void OnInit() => Inits++;
    }

    class Asker : Component
    {
        protected internal override void WhenCreated() => _ = Service.Instance;
    }

    class Plain : KSingleton<Plain>
    {
        public int Inits;

        Plain() { }

        protected override void OnInit() => Inits++;
    }

    class Open : KSingleton<Open> { }

    static SceneObject Root(bool isGlobal, params Component[] components)
    {
        var root = new SceneObject("Root") { new KManagerRoot { isGlobal = isGlobal } };
        // Components keep the order of the arguments, and the test with the Asker depends on it.
        foreach (var component in components) root.Add(component);
        return root.Place();
    }

    [Fact]
    public void AServiceIsFoundBelowEitherRootAndTheGlobalOneWins()
    {
        Assert.Null(Service.Instance);
        // Neither the disabled component nor its inactive object hides the service from the
        // lookup.
        var local = new Service { Enabled = false };
        var sleeping = new SceneObject("Sleeping") { local };
        sleeping.Active = false;
        Root(false).Add(sleeping);
        Assert.Same(local, Service.Instance);
        World.DestroyNow(sleeping);
        Assert.False(Service.IsAvailable);

        var global = new Service();
        Root(true, global);
        // This local service comes after the global one and must not take its place.
        Root(false).Add(new SceneObject("Late") { new Service() });
        Assert.Same(global, Service.Instance);
    }

    [Fact]
    public void ASecondServiceEndsAndTheFirstIsSetUpOnce()
    {
        var first = new Service();
        // The asker comes first and finds the service before that has been created.
        Root(true, new Asker(), first);
        Assert.Equal(1, first.Inits);
        var second = SceneObject.Create("Second", new Service());
        Loop.RunFrame();
        // The variable still holds a reference, so the check relies on == treating a destroyed
        // object as null.
        Assert.True(second == null);
        Assert.Same(first, Service.Instance);
        Assert.Equal(1, first.Inits);
    }

    [Fact]
    public void APlainServiceNeedsAHiddenConstructor()
    {
        Assert.Same(Plain.Instance, Plain.Instance);
        Assert.Equal(1, Plain.Instance.Inits);
        // Open has the implicit public constructor, so Instance gives null instead of building
        // one.
        Assert.Null(Open.Instance);
    }

    [Fact]
    public void ALauncherOpensTheSceneAfterItsOwn()
    {
        // The launcher is given no scene name; the scene registered next is the one expected.
        Scenes.Register("Launcher", () => [new SceneObject { new KAppQuickLauncher() }]);
        Scenes.Register("AfterLauncher", () => []);
        Scenes.Load("Launcher");
        Loop.Run(0.2f);
        Assert.Equal("AfterLauncher", Scenes.Active.Name);
    }
}
