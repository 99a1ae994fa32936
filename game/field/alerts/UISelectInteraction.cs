/// <summary>
/// Offers one of three buttons, or none, for an actor on the field and passes the click on to that
/// actor. Show stores the actor, hides all objects, works out the state and turns on the object
/// with the state's number; Refresh repeats this with the stored values. The numbers of
/// InteractState are indexes into goStates, so the two have to change together.
/// </summary>
public enum InteractState
{
    None = 0,
    Talk = 1,
    Battle = 2,
    Capture = 3,
}

/// <summary>Offers on the screen what can be done with somebody on the field.</summary>
public partial class UISelectInteraction : Vantor.MonoSingleton<UISelectInteraction>, IWidget
{
    /// <summary>One for each state.</summary>
    public SceneObject[] goStates;

    [MayBeMissing] public Animator animator;

    public InteractState SelectionState { get; private set; }
    public int Selection => (int)SelectionState;
    public InteractableActor Interactable { get; private set; }
    public ObjectiveFunctionType ObjectiveFunctionType { get; private set; }

    public void Show(InteractableActor interactable, ObjectiveFunctionType funcType)
    {
        (Interactable, ObjectiveFunctionType) = (interactable, funcType);
        // Turns off the previous object but leaves SelectionState alone, and FindState may fall
        // back on it.
        Hide();
        SelectionState = FindState();
        goStates[Selection].Active = true;
        animator.Fire("Change");
    }

    public void Refresh() => Show(Interactable, ObjectiveFunctionType);

    public void Hide()
    {
        foreach (var state in goStates) state.Active = false;
        animator.Fire("Change");
    }

    public void OnTalkClick()
    {
        // A type pattern does not call an overloaded ==, so the comparison after it adds that
        // check.
        if (Interactable is not NpcFieldActor npc || npc == null) return;
        UIPopupManager.Instance.OpenPopup<UIDialoguePopup>(new UIDialoguePopupParam(npc.Data.npcKey, npc.Data.commonDialogue));
        Hide();
    }

    public void OnBattleClick()
    {
        // Starts the challenge without waiting for its end and, unlike the talk click, leaves the
        // button on.
        if (Interactable is NpcFieldActor npc && npc != null) npc.Challenge().Forget();
    }

    public void OnCaptureClick()
    {
        if (Interactable is CreatureFieldActor creature && creature != null) creature.Capture();
    }

    protected override void WhenCreated()
    {
        base.WhenCreated();
        animator = Get<Animator>();
    }

    /// <summary>
    /// The npc's own data decides, not the function type given to Show. A battle whose stage is
    /// cleared gives None, so no button appears. Other function types and other actors keep the
    /// state of the last call, which is None at the start.
    /// </summary>
    InteractState FindState() => Interactable switch
    {
        NpcFieldActor npc => npc.FieldObjectData.FunctionType switch
        {
            ObjectiveFunctionType.Battle => User.Field.IsCleared(npc.Data.fieldStage) ? InteractState.None : InteractState.Battle,
            ObjectiveFunctionType.Dialogue => InteractState.Talk,
            _ => SelectionState,
        },
        CreatureFieldActor => InteractState.Capture,
        _ => SelectionState,
    };
}
