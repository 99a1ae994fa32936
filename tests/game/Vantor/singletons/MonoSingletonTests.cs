/*
 * Checks the singletons that live as components: those only found, those made on demand, and those
 * that outlast their scene. Each nested class picks one of these kinds by its base class.
 * ChangeScene ends the current scene, which separates the lasting ones from the others. The last
 * test covers settings kept as an asset.
 */
using Vantor;

namespace Tests;

public class MonoSingletonTests : WorldTests
{
    class Field : MonoSingleton<Field> { }
    class Maker : MonoSingletonWithCreate<Maker> { }
    class Lasting : MonoSingletonDontDestory<Lasting> { }
    class LastingMaker : MonoSingletonWithCreateDontDestory<LastingMaker> { }
    class Settings : AssetSingleton<Settings> { }

    class Asker : Component
    {
        public Lasting Found;

        /// <summary>
        /// Asks during its own creation, when a Lasting further along on the same object has not
        /// been created yet.
        /// </summary>
        protected internal override void WhenCreated() => Found = Lasting.Instance;
    }

    static void ChangeScene()
    {
        Scenes.Register("Next", () => []);
        Scenes.Load("Next");
        // The change is complete only after a frame has run.
        Loop.RunFrame();
    }

    [Fact]
    public void APlacedOneIsFoundButNeverMade()
    {
        Assert.Null(Field.Instance);
        var first = new Field();
        var second = new Field();
        SceneObject.Create("First", first);
        SceneObject.Create("Second", second);
        Assert.Same(first, Field.Instance);

        World.DestroyNow(first.SceneObject);
        // The destroyed instance is not kept: the next request finds the other one in the scene.
        Assert.Same(second, Field.Instance);
        ChangeScene();
        Assert.False(Field.IsValid());
    }

    [Fact]
    public void AMissingOneIsMadeOnceAndEndsWithItsScene()
    {
        // IsValid only looks and must not make one, or the later count of one would prove nothing.
        Assert.False(Maker.IsValid());
        var made = Maker.Instance;
        Assert.Equal("Singleton of " + typeof(Maker), made.SceneObject.Name);
        Assert.Same(made, Maker.Instance);
        Assert.Single(World.FindAll<Maker>());

        var lasting = LastingMaker.Instance;
        ChangeScene();
        Assert.False(Maker.IsValid());
        Assert.Same(lasting, LastingMaker.Instance);
    }

    [Fact]
    public void TheFirstLastingOneStaysAndLaterCopiesEnd()
    {
        var first = new Lasting();
        SceneObject.Create("First", first);
        ChangeScene();
        var copy = SceneObject.Create("Copy", new Lasting());
        // The copy has already ended when Create returns; no frame is needed.
        Assert.True(copy == null);
        Assert.Same(first, Lasting.Instance);
    }

    [Fact]
    public void OneThatAnotherAsksForBeforeItsCreationStays()
    {
        var asker = new Asker();
        var lasting = new Lasting();
        // The asker stands first, so the lookup finds the Lasting before its creation hook runs.
        // That hook must then recognise itself as the instance and not end itself as a copy.
        SceneObject.Create("Both", asker, lasting);
        Assert.Same(lasting, asker.Found);
        Assert.Same(lasting, Lasting.Instance);
    }

    [Fact]
    public void MissingSettingsAreNoError()
    {
        // No asset exists for this class, so the lookup gives null and does not throw.
        Assert.Null(Settings.Instance);
        Assert.False(Settings.IsValid());
    }
}
