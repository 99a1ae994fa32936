using KOL.Vantor.Table;

/// <summary>A creature at its place. Dragged it moves to another one, tapped it leaves the team.</summary>
public partial class UIFormationDeployElement : UIElement, IDraggable, IPointerClick
{
    const float DraggedAlpha = 0.6f, SecondsToAppear = 0.22f;

    public ActiveToggler toggleCircleWave;
    public Skeleton skeleton;
    public Image imageElementIcon;
    public UIText textLevel;
    public UISetterCreatureElement setterCreatureElement;

    /// <summary>Of the largest figures, so that the faces of those behind them are seen.</summary>
    const float MostWidth = 200, MostHeight = 170;

    /// <summary>How far from its middle it is dragged at most: it is dropped where the pointer is, so its feet have to be there.</summary>
    static readonly Vector2 farthestHold = new(40, 16);

    string shownGuid;

    public Team EditTeam { get; private set; } = Team.Player1;
    public Team MyTeam { get; private set; }
    public SlotInfo SlotInfo { get; private set; }
    public TableCreatureData TableCreatureData { get; private set; }
    /// <summary>From its middle to the pointer while it is dragged.</summary>
    public Vector2 DragOffset { get; private set; }
    /// <summary>Where it belongs when the drag is over.</summary>
    public Transform TargetTransform { get; private set; }
    /// <summary>A tap does nothing, for beginners who are learning to drag.</summary>
    public bool IsTouchLock { get; set; }

    /// <summary>Asked for before an empty place has ever been seen.</summary>
    CanvasGroup m_CanvasGroup => field ??= SceneObject.GetOrAdd<CanvasGroup>();

    public bool IsEditableTeam => EditTeam == MyTeam;
    public int SlotIndex => SlotInfo.slotIndex;
    public TableCreatureEvoData TableCreatureEvoData => Table.CreatureEvo.GetDataByAscend(TableCreatureData.Key, SlotInfo.unitInfo.ascend);

    public void Initialize(SlotInfo slotInfo, Team team)
    {
        (SlotInfo, MyTeam) = (slotInfo, team);
        TableCreatureData = Table.Creature.GetData(slotInfo.unitInfo.key);
        UpdateView();
        m_CanvasGroup.BlocksPointer = IsEditableTeam;
    }

    public void OnChangedEditTeam(Team team)
    {
        EditTeam = team;
        m_CanvasGroup.BlocksPointer = IsEditableTeam;
    }

    public void UpdateView()
    {
        if (SlotInfo.IsNullOrEmpty(SlotInfo)) return;
        var unit = SlotInfo.unitInfo;
        skeleton.SetSkeletonAnimation(TableCreatureEvoData.spine, loop: true, "Idle");
        var figure = skeleton.Figure;
        var size = Math.Min(1, Math.Min(MostWidth / figure.Width, MostHeight / figure.Height));
        skeleton.Transform.LocalScale = new Vector3(MyTeam == Team.Player2 ? -size : size, size, 1);
        imageElementIcon.Sprite = ResourceManager.GetSprite(Table.Tribe.GetData(TableCreatureData.tribe).icon);
        textLevel.text = TextFormat.Level(unit.level);
        setterCreatureElement.Set(unit);
        m_CanvasGroup.Alpha = 1;
        if (unit.guid != shownGuid) Transform.ScaleTo(1, SecondsToAppear).From(new Vector3(0.5f)).Ease(Ease.OutBack).Unscaled();
        shownGuid = unit.guid;
    }

    public bool TakesDrag(PointerEvent eventData) => IsEditableTeam;

    public void OnBeginDrag(PointerEvent eventData)
    {
        TargetTransform = Transform.Parent;
        DragOffset = Vector2.Clamp(eventData.In(Transform), -farthestHold, farthestHold);
        m_CanvasGroup.Alpha = DraggedAlpha;
        // The place below it has to feel the drop.
        m_CanvasGroup.BlocksPointer = false;
        // In front of everybody else.
        Transform.SetParent(TargetTransform.Parent);
    }

    public void OnDrag(PointerEvent eventData) => Transform.LocalPosition = (eventData.In(Transform.Parent) - DragOffset).WithZ();

    public void OnEndDrag(PointerEvent eventData)
    {
        Transform.SetParent(TargetTransform);
        Transform.LocalPosition = Vector3.Zero;
        m_CanvasGroup.Alpha = 1;
        m_CanvasGroup.BlocksPointer = IsEditableTeam;
    }

    public void OnPointerClick(PointerEvent eventData)
    {
        if (!IsTouchLock && !SlotInfo.IsNullOrEmpty(SlotInfo)) EventManager.Send(EventName.Formation.Remove, SlotIndex);
    }

    /// <summary>Whoever comes back appears again.</summary>
    protected override void WhenDisabled() => shownGuid = null;
}
