namespace Tests;

public class UIEffectObjectTests : LobbyWidgetTests
{
    /// <summary>Its place in the pool is free again, and its spawner doesn't take it back a second time from whoever has it then.</summary>
    [Fact]
    public void AnEffectGoesByItself()
    {
        Time.Scale = 1;
        var (first, second) = (new UISpawner_UIEffectObject(), new UISpawner_UIEffectObject());
        RootManager.Root.SceneObject.Add(new SceneObject("Portraits", Place.Fill) { first, second });
        var effect = first.Create(first.Transform);
        Loop.Run(0.9f);
        Assert.True(effect.IsRunning);
        Loop.Run(0.2f);
        Assert.False(effect.IsRunning);

        Assert.Same(effect, second.Create());
        first.Release();
        Assert.True(effect.IsRunning);
    }
}
