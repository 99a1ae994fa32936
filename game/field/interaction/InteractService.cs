/// <summary>The nearest one within reach has the tamer's attention.</summary>
public class InteractService : IInteractService
{
    public const float InteractionRange = 3;

    /// <summary>
    /// Reused by each search, which therefore sees 64 colliders at most; entries from count on are
    /// leftovers.
    /// </summary>
    readonly Collider[] found = new Collider[64];
    IInteractable m_CurrentTarget;

    public PlayerFieldActor Player { get; set; }

    public void Update()
    {
        if (Player == null) return;
        var nearest = FindNearest();
        // The same one may have been taken from its pool again as somebody else.
        if (ReferenceEquals(nearest, m_CurrentTarget) && nearest is not InteractableActor { IsEngaged: false }) return;
        // The old target is told before the new one, so an actor that came back as somebody else
        // gets its finish before its start.
        m_CurrentTarget?.OnInteractionFinished(Player);
        m_CurrentTarget = nearest;
        if (nearest is not null) nearest.OnInteractionStarted(Player);
        else if (UISelectInteraction.IsValid()) UISelectInteraction.Instance.Hide();
    }

    /// <summary>
    /// Doesn't call OnInteractionFinished; the next Update simply starts with whoever is nearest.
    /// </summary>
    public void Reset() => m_CurrentTarget = null;

    IInteractable FindNearest()
    {
        var at = Player.Position.XY();
        var count = Physics.Overlap(at, InteractionRange, found, LayerMasks.Default);
        var least = float.PositiveInfinity;
        IInteractable nearest = null;
        foreach (var collider in found.AsSpan(0, count))
        {
            if (collider.Get<IInteractable>() is not { } interactable) continue;
            var distance = Vector2.Distance(at, collider.Transform.Position.XY());
            // The overlap may also find a collider that only reaches in with its edge, so one
            // whose position is 3.4 away is dropped here. At equal distances the first one found
            // stays.
            if (distance > InteractionRange || distance >= least) continue;
            (least, nearest) = (distance, interactable);
        }
        return nearest;
    }
}
