/// <summary>Leads the tutorial to the button over the nearest wild creature.</summary>
public class NearestWildMark : Component
{
    readonly Tag tag = new();

    public SceneObject Layout() => new("Button_Capture") { tag, this };

    protected override void EachFrame()
    {
        // Searched anew each frame, because the player and the creatures move and another may have
        // become the nearest.
        var nearest = FindNearest();
        // With no creature or no player the tag is switched off and its target becomes null.
        tag.Enabled = nearest is not null;
        tag.targetObject = nearest?.UINpcFieldActorEngage.goGroup;
    }

    static CreatureFieldActor FindNearest()
    {
        if (FieldActorManager.Instance.LocalPlayer is not { } player || player == null) return null;
        var (nearest, least) = (default(CreatureFieldActor), float.MaxValue);
        foreach (var actor in FieldActorManager.Instance.Actors)
        {
            if (actor is not CreatureFieldActor wild || wild == null) continue;
            // Squares keep the order and spare the root: distances 3 and 4 compare as 9 and 16.
            var distance = Vector3.DistanceSquared(wild.Position, player.Position);
            if (distance < least) (nearest, least) = (wild, distance);
        }
        return nearest;
    }
}
