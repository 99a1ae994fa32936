using KOL.Vantor.Table;

/// <summary>A wild creature that roams about its place. Who it is only shows up close.</summary>
public class CreatureFieldActor : InteractableActor
{
    /// <summary>Next to the tamer it hardly moves, so that its button can be hit.</summary>
    const float Pace = 1.2f, WaryPace = 0.3f;

    static readonly Color silhouette = Color.Hex("#2a1f30");

    /// <summary>What glows behind it, for each rarity.</summary>
    public SceneObject[] goRarities;

    PathAgent m_AIPath;

    public IStateService FSM { get; private set; }
    public TableCreatureData TableCreatureData { get; private set; }

    public override void Initialize(FieldObjectData fieldObjectData, Vector3 spawnPosition)
    {
        base.Initialize(fieldObjectData, spawnPosition);
        TableCreatureData = Table.Creature.GetData(fieldObjectData.CreatureKey);
        m_Skeleton.SetSkeletonAnimation(Table.CreatureEvo.GetDataByAscend(fieldObjectData.CreatureKey, 0).spine, loop: true, "Idle");
        PutButtonAboveHead();
        RefreshRarityBackground();
        FSM.Transition<CreatureActorIdleState>();
    }

    public void RefreshRarityBackground()
    {
        for (var i = 0; i < goRarities.Length; i++) goRarities[i].Active = i == (int)TableCreatureData.rarity;
    }

    public void SetAnimation(string animationName, bool loop) => m_Skeleton.Play(animationName, loop);

    public void SetDestination(Vector3 destination) => m_AIPath.Destination = destination;

    public void Stop(bool isStop) => m_AIPath.IsStopped = isStop;

    /// <summary>Whether it is caught or not, it won't be here any more.</summary>
    public void Capture()
    {
        var creatureKey = FieldObjectData.CreatureKey;
        FieldObjectData.ResetData();
        FieldMapLoader.Instance.GetCurrentMapActor().RemoveFieldActor(this);
        UIPopupManager.Instance.OpenPopup<UICapturePopup>(new UICapturePopupParam(creatureKey, IsAfterBattle: false));
    }

    protected override void WhenCreated()
    {
        base.WhenCreated();
        m_Skeleton.Tint = silhouette;
        m_AIPath = Get<PathAgent>();
        FSM = new StateMachine();
        FSM.AddState(new CreatureActorIdleState(this));
        FSM.AddState(new CreatureActorPatrolState(this));
        UINpcFieldActorEngage.OnCaptureClicked += OnCaptureClicked;
    }

    protected override void WhenDestroyed() => UINpcFieldActorEngage.OnCaptureClicked -= OnCaptureClicked;

    protected override void EachFrame()
    {
        m_AIPath.MaxSpeed = IsEngaged ? WaryPace : Pace;
        FSM.Update(App.DeltaTime);
    }

    void OnCaptureClicked()
    {
        Capture();
        EventManager.Send(EventName.Field.Talk);
    }
}

/// <summary>One that comes only once.</summary>
public class ForceCreatureFieldActor : CreatureFieldActor;
