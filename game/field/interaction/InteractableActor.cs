/*
 * Gives a field actor a button above its head and turns its figure towards the player. WhenCreated
 * collects the child components, which Initialize then needs to set the actor up for a data row.
 * RefreshState chooses the button through FindState, from the user's progress and the row's
 * function. The two interaction methods keep IsEngaged and the button in step with the player's
 * coming and going, and for a battle the start also runs RepairProgress.
 */
using Vantor;

/// <summary>Somebody on the field with a button above their head.</summary>
public abstract class InteractableActor : FieldActor, IInteractable
{
    const float AboveHead = 0.15f;

    /// <summary>Its x scale mirrors the figure.</summary>
    public SceneObject flip;

    Canvas m_LocalCanvas;

    protected Skeleton m_Skeleton { get; private set; }

    public UINpcFieldActorEngage UINpcFieldActorEngage { get; private set; }

    /// <summary>The tamer stands next to it.</summary>
    public bool IsEngaged { get; private set; }

    public override void Initialize(FieldObjectData fieldObjectData, Vector3 spawnPosition)
    {
        base.Initialize(fieldObjectData, spawnPosition);
        // InteractService takes false on its current target as the sign to start the interaction
        // anew.
        IsEngaged = false;
        RefreshState();
        UINpcFieldActorEngage.Initialize(fieldObjectData);
    }

    public override void RefreshState()
    {
        base.RefreshState();
        // Without a local player both the direction and the button stay as they were.
        if (FieldActorManager.Instance.LocalPlayer is not { } player || player == null) return;
        Util.LookAt2D(flip.Transform, player.Position);
        UINpcFieldActorEngage.UpdateState(FindState());
    }

    public virtual void OnInteractionStarted(PlayerFieldActor player)
    {
        IsEngaged = true;
        UINpcFieldActorEngage.UpdateEngagement(true);
        if (Data.funcType == ObjectiveFunctionType.Battle) RepairProgress();
    }

    public virtual void OnInteractionFinished(PlayerFieldActor player)
    {
        IsEngaged = false;
        UINpcFieldActorEngage.UpdateEngagement(false);
    }

    /// <summary>Figures have different heights.</summary>
    protected void PutButtonAboveHead() => m_LocalCanvas.Transform.LocalPosition = new Vector3(0, m_Skeleton.Figure.Top + AboveHead, 0);

    protected override void WhenCreated()
    {
        // Inactive children are searched too, since parts of the button start switched off.
        m_Skeleton = InChildren<Skeleton>(inactive: true);
        m_LocalCanvas = InChildren<Canvas>(inactive: true);
        m_LocalCanvas.Camera = CameraManager.Instance.MainCamera;
        UINpcFieldActorEngage = InChildren<UINpcFieldActorEngage>(inactive: true);
    }

    NpcState FindState()
    {
        // Comes before the function, so without a match even a battle or a talk shows the lock.
        if (!User.Field.IsProgressMatch(Data)) return NpcState.Locked;
        // A battle whose stage is cleared matches no case of its own and ends as Nothing.
        return Data.funcType switch
        {
            ObjectiveFunctionType.Battle when !User.Field.IsCleared(Data.fieldStage) => NpcState.Battle,
            ObjectiveFunctionType.Capture => NpcState.Capture,
            ObjectiveFunctionType.Dialogue => NpcState.Talk,
            _ => NpcState.Nothing,
        };
    }

    /// <summary>Whoever has won already must not be waited for.</summary>
    void RepairProgress()
    {
        // Both must hold: the stage is cleared and this actor is still the target. Raising the
        // progress for anybody else would skip a goal that is still open.
        if (!User.Field.IsCleared(Data.fieldStage) || !ReferenceEquals(FieldActorManager.Instance.GetTargetActor(), this)) return;
        User.Field.FieldProgress++;
        UIToast.Show("Data fixed due to unexpected error.");
        LOG.FIELDPROGRESS_ERROR();
        // Comes after the progress was raised, so that the actors choose their buttons by the new
        // value.
        FieldActorManager.Instance.RefreshState();
    }
}
