using KOL.Vantor.Table;

/// <summary>Somebody who stands on the field and talks, or wants a match.</summary>
public class NpcFieldActor : InteractableActor
{
    const float SearchSeconds = 0.33f, LookSeconds = 1;

    bool isPreparing;

    TableNpcData Npc => Table.Npc.GetData(Data.npcKey);

    public override void Initialize(FieldObjectData fieldObjectData, Vector3 spawnPosition)
    {
        base.Initialize(fieldObjectData, spawnPosition);
        isPreparing = false;
        m_Skeleton.SetSkeletonAnimation(Npc.skeletonData, loop: true, FindPose());
        m_Skeleton.SetAttachments(Npc.Skins);
        PutButtonAboveHead();
    }

    /// <summary>Leads to the match. What they have to say before it, they say once.</summary>
    /// <returns>False when they are being asked already.</returns>
    public async Task<bool> Challenge()
    {
        if (isPreparing) return false;
        isPreparing = true;
        try
        {
            if (HasPreDialogue())
            {
                FieldObjectData.PreDialogue = false;
                await UIPopupManager.Instance.OpenPopup<UIDialoguePopup>(new UIDialoguePopupParam(Data.npcKey, Data.preDialogue)).ToTask();
            }
            Logic.Dungeon.PrepareField(User.Stage.FieldLevel, Data.fieldStage, this);
            return true;
        }
        finally
        {
            isPreparing = false;
        }
    }

    protected override void WhenCreated()
    {
        base.WhenCreated();
        UINpcFieldActorEngage.OnBattleClicked += OnBattleClicked;
        UINpcFieldActorEngage.OnTalkClicked += OnTalkClicked;
        UINpcFieldActorEngage.OnLockClicked += OnLockClicked;
    }

    protected override void WhenDestroyed()
    {
        UINpcFieldActorEngage.OnBattleClicked -= OnBattleClicked;
        UINpcFieldActorEngage.OnTalkClicked -= OnTalkClicked;
        UINpcFieldActorEngage.OnLockClicked -= OnLockClicked;
    }

    void OnTalkClicked()
    {
        UIPopupManager.Instance.OpenPopup<UIDialoguePopup>(new UIDialoguePopupParam(Data.npcKey, Data.commonDialogue));
        if (User.Field.FieldProgress == Data.progress) User.Field.ResolveProgress(Data);
        EventManager.Send(EventName.Field.Talk);
    }

    void OnBattleClicked() => Fight().Forget();

    async Task Fight()
    {
        if (!await Challenge()) return;
        EventManager.Send(EventName.Field.Battle);
    }

    /// <summary>Shows who comes first.</summary>
    void OnLockClicked()
    {
        var camera = CameraManager.Instance;
        if (camera.IsSearchProcessing || FieldActorManager.Instance.FindPrecedeActor() is not { } first || Table.Npc.GetData(first.Data.npcKey) is not { } npc) return;
        string warning = first.Data.funcType switch
        {
            ObjectiveFunctionType.Battle => LocalizeKey.Localize_Field_PrecedingWarning_Battle,
            ObjectiveFunctionType.Dialogue => LocalizeKey.Localize_Field_PrecedingWarning_Dialogue,
            _ => null,
        };
        if (warning is not null) UIToast.Show(Localize.Format(warning, Localize.Get(npc.name)));
        if (FieldActorManager.Instance.LocalPlayer is { } player && player != null)
            camera.ProcessSearch(player.SceneObject, first.SceneObject, SearchSeconds, LookSeconds);
    }

    string FindPose() =>
        IsBattleCreature() ? "Idle"
        : User.Field.IsCleared(Data.fieldStage) ? "Lose"
        : Npc.equipNet ? "Idle"
        : "NoNetIdle";
}
