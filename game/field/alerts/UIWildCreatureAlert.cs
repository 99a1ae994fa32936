/// <summary>Says how rare the best wild creature of the field is, and shows where it roams.</summary>
public partial class UIWildCreatureAlert : Component
{
    public enum Alert
    {
        None = 0,
        Default = 1,
        Rare = 2,
        Epic = 3,
        Legendary = 4,
    }

    const float SearchSeconds = 0.33f, LookSeconds = 1;

    /// <summary>One for each alert.</summary>
    public SceneObject[] goAlertStates;
    public SceneObject goSearch;

    readonly List<FieldActor> m_RealActors = [];

    /// <summary>Whom the search shows.</summary>
    public FieldActor Target { get; private set; }

    /// <summary>
    /// Serves additions and removals alike. The argument is not read: the list is built anew from
    /// the manager's actors on every call, which is why WhenEnabled can pass null.
    /// </summary>
    public void OnFieldActorChanged(FieldActor fieldActor)
    {
        m_RealActors.Clear();
        foreach (var actor in FieldActorManager.Instance.Actors)
            if (actor.IsWildCreature() && actor.FieldObjectData is { IsActive: true, WildCreatureExists: true }) m_RealActors.Add(actor);
        if (m_RealActors.Count == 0)
        {
            // Target keeps its last value here, but the search button that uses it goes off with
            // the alert.
            SetAlert(Alert.None);
            return;
        }
        // The highest Rarity value comes first, and among equals the nearest: of two Epic
        // creatures the closer one wins. The list cannot be empty here. Distances count as of this
        // call, so walking about does not change the target until an actor comes or goes.
        Target = m_RealActors.OrderByDescending(RarityOf).ThenBy(DistanceOf).First();
        SetAlert(RarityOf(Target) switch
        {
            Rarity.Rare => Alert.Rare,
            Rarity.Epic => Alert.Epic,
            Rarity.Legendary => Alert.Legendary,
            _ => Alert.Default,
        });
    }

    public void SetAlert(Alert alert)
    {
        // Sets every object, not just the new one, so whatever was shown before goes off in the
        // same pass.
        for (var i = 0; i < goAlertStates.Length; i++) goAlertStates[i].Active = i == (int)alert;
        goSearch.Active = alert != Alert.None;
    }

    public void OnSearchClick()
    {
        var camera = CameraManager.Instance;
        // A click during a running search is ignored.
        if (!camera.IsSearchProcessing) camera.ProcessSearch(FieldActorManager.Instance.LocalPlayer.SceneObject, Target.SceneObject, SearchSeconds, LookSeconds);
    }

    protected override void WhenEnabled()
    {
        FieldActorManager.Instance.OnFieldActorAdded += OnFieldActorChanged;
        FieldActorManager.Instance.OnFieldActorRemoved += OnFieldActorChanged;
        // No events arrive while this is disabled, so the alert has to be worked out afresh.
        OnFieldActorChanged(null);
    }

    protected override void WhenDisabled()
    {
        FieldActorManager.Instance.OnFieldActorAdded -= OnFieldActorChanged;
        FieldActorManager.Instance.OnFieldActorRemoved -= OnFieldActorChanged;
    }

    static Rarity RarityOf(FieldActor actor) => Table.Creature.GetData(actor.FieldObjectData.CreatureKey).rarity;

    /// <summary>
    /// The squared distance sorts just like the distance itself and needs no root. Without a local
    /// player all count as 0, and the stable sort keeps the order of the manager's list.
    /// </summary>
    static float DistanceOf(FieldActor actor) =>
        FieldActorManager.Instance.LocalPlayer is { } player ? Vector3.DistanceSquared(actor.Position, player.Position) : 0;
}
