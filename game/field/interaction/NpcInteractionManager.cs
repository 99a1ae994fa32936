/// <summary>Hides the buttons of all people and creatures while something is shown that they would disturb.</summary>
public class NpcInteractionManager : Vantor.MonoSingleton<NpcInteractionManager>
{
    public readonly record struct Snapshot(UINpcFieldActorEngage indicator, bool isActive);

    readonly List<Snapshot> m_Snapshots = [];
    bool areHidden;

    /// <summary>Who hides them a second time before they are back changes nothing.</summary>
    public void Hide()
    {
        if (areHidden) return;
        areHidden = true;
        foreach (var actor in FieldActorManager.Instance.Actors)
        {
            if (actor is not InteractableActor { UINpcFieldActorEngage: var indicator }) continue;
            m_Snapshots.Add(new Snapshot(indicator, indicator.IsActive()));
            indicator.SetActive(false);
        }
    }

    /// <summary>Who comes while the others are hidden waits with them; after a match that is everybody.</summary>
    public void Join(UINpcFieldActorEngage indicator)
    {
        if (areHidden) m_Snapshots.Add(new Snapshot(indicator, true));
        indicator.SetActive(!areHidden);
    }

    /// <summary>As they were.</summary>
    public void Restore()
    {
        areHidden = false;
        foreach (var (indicator, isActive) in m_Snapshots)
            if (indicator != null) indicator.SetActive(isActive);
        m_Snapshots.Clear();
    }

    public void RefreshState() { }
}
