/// <summary>Takes the widgets out of their pool that follow a unit.</summary>
public static class UIStatusUtility
{
    public static UIActorHud SpawnHealthBar(Creature creature)
    {
        var bar = ObjectManager.UI.Spawn<UIActorHud>(RootManager.Root?.UIHealthBar);
        bar.Initialize(creature);
        return bar;
    }

    public static UIActorHudTalk SpawnTalk(Unit unit)
    {
        var bubble = ObjectManager.UI.Spawn<UIActorHudTalk>(RootManager.Root?.UITalk);
        bubble.Initialize(unit);
        return bubble;
    }
}
