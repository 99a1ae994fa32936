/// <summary>The button above somebody's head, which says what can be done with them.</summary>
public partial class UINpcFieldActorEngage : Component
{
    public SceneObject goGroup;

    /// <summary>One for each state.</summary>
    public UINpcFieldActorEngageElement[] uiElements;

    [MayBeMissing] public UINpcFieldActorEngageElement current;

    bool isEngaged;

    public event Action OnLockClicked;
    public event Action OnBattleClicked;
    public event Action OnTalkClicked;
    public event Action OnCaptureClicked;

    public NpcState NpcState { get; private set; }
    public FieldObjectData Data { get; private set; }

    public void Initialize(FieldObjectData fieldObjectData)
    {
        Data = fieldObjectData;
        // Its actor may have been put back while all were hidden.
        if (NpcInteractionManager.IsValid()) NpcInteractionManager.Instance.Join(this);
        else SetActive(true);
        UpdateEngagement(false);
        foreach (var element in uiElements) element.Data = fieldObjectData;
    }

    public void UpdateState(NpcState npcState)
    {
        NpcState = npcState;
        current = uiElements[(int)npcState];
        foreach (var element in uiElements) element.SceneObject.Active = element == current;
    }

    /// <summary>The tamer came or went.</summary>
    public void UpdateEngagement(bool isEngaged)
    {
        this.isEngaged = isEngaged;
        goGroup.RectTransform.AnchoredPosition = Vector2.Zero;
        foreach (var element in uiElements) element.toggleEngaged.SetToggle(isEngaged);
    }

    public bool IsActive() => goGroup.Active;

    public void SetActive(bool isActive) => goGroup.Active = isActive;

    public void OnLockClick() => Answer(OnLockClicked);
    public void OnBattleClick() => Answer(OnBattleClicked);
    public void OnTalkClick() => Answer(OnTalkClicked);
    public void OnCaptureClick() => Answer(OnCaptureClicked);

    /// <summary>The top bar doesn't cover it while its owner is in the picture.</summary>
    protected override void AfterFrame()
    {
        if (!isEngaged || Camera.Main is not { } camera) return;
        var room = Vector2.Transform(new Vector2(Transform.Position.X, camera.View.Top), Transform.ToLocal).Y - RoomAbove;
        var isSeen = camera.View.Contains(Transform.Parent.Position.XY());
        goGroup.RectTransform.AnchoredPosition = new Vector2(0, isSeen ? Math.Min(0, room) : 0);
    }

    /// <summary>What was done may open the way to others.</summary>
    static void Answer(Action clicked)
    {
        clicked?.Invoke();
        FieldActorManager.Instance.RefreshState();
    }
}
