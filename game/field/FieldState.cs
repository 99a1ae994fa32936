using KOL.Vantor.Table;
using Vantor;

/// <summary>Which field it is, by its level.</summary>
public readonly record struct GameFieldStateParameter(int Field)
{
    public static implicit operator GameFieldStateParameter(int field) => new(field);
}

/// <summary>The player walks over a field. Meanwhile the camp, the market and the boosts go on.</summary>
public class FieldState(GameFieldStateParameter param) : IState
{
    const float SecondsBetweenTicks = 0.5f;

    float m_UpdateTime;
    FieldMapActor m_MapActor;

    public GameFieldStateParameter Param { get; } = param;

    public TableFieldData TableFieldData { get; } = Table.Field.GetData(param.Field);

    public void OnEnter()
    {
        m_MapActor = FieldMapLoader.Instance.CreateMapInstance(TableFieldData.mapData);
        m_MapActor.InitializeFieldActors();
        var player = FieldActorManager.Instance.LocalPlayer;
        CameraManager.Instance.SetCamera(CameraSettingType.Field, player.SceneObject);
        UIManager.SetRoot(UIRootSettingType.Field);
        // The team for the next battle may be chosen already: leaving that brings the music of the field.
        if (!UIPopupManager.Instance.IsOpen<UIBattleFormationPopup>()) SoundManager.Instance.OnPlay(SoundKey.Sound_Common_BGM_Main);
        TimeManager.OnDayChanged += OnDayChanged;
        NotificationBadge.NotifyAll();
        EventManager.Send(EventName.Field.Start, TableFieldData.Key);
        TellOfSymbol();
        FollowUp.Hear();
    }

    public void OnExit()
    {
        TimeManager.OnDayChanged -= OnDayChanged;
        if (NpcInteractionManager.IsValid()) NpcInteractionManager.Instance.Restore();
        if (m_MapActor != null)
        {
            m_MapActor.Release();
            World.Destroy(m_MapActor.SceneObject);
            m_MapActor = null;
        }
        ObjectManager.Map.DespawnAll();
    }

    /// <summary>Whatever the speed of the game.</summary>
    public void OnUpdate(float deltaTime)
    {
        if (!Util.IsPassUnscaledTime(m_UpdateTime, SecondsBetweenTicks)) return;
        m_UpdateTime = (float)Time.UnscaledNow;
        if (User.IdleReward.UpdateProduction()) NotificationBadge.Notify(BadgeType.IdleReward);
        Logic.Boost.Update();
        if (m_MapActor != null) m_MapActor.CheckRespawns();
        // Whoever quits stands there again. A field that was cleared is left already.
        if (User.Stage.FieldLevel == Param.Field) MarkPlayerPosition();
        Logic.Shop.OnRefreshPerSecond();
        Logic.Market.OnRefreshMarket();
        TaskManager.Instance.ReportOnTime(FixedDateTime.UtcNow);
        // Lessons and whatever else is open come first.
        if (!DataManager.IsLockSaveData && !UIPopupManager.Instance.IsAnyPopupOpening) FollowUp.GoOn();
    }

    /// <summary>Where the tamer stands again after a battle.</summary>
    public void MarkPlayerPosition()
    {
        if (FieldActorManager.Instance.LocalPlayer is { } player && player != null) User.Field.LastPosition = player.Position;
    }

    /// <summary>Whom the player has to see next, or null.</summary>
    public FieldActor FindPrecedeActor() => FieldActorManager.Instance.FindPrecedeActor();

    public void RemoveActor(FieldActor actor)
    {
        if (m_MapActor != null) m_MapActor.RemoveFieldActor(actor);
    }

    public Vector3[] GetObjectPositionsByType(ObjectiveType type) => m_MapActor == null ? [] : m_MapActor.GetObjectPositionsByType(type);

    public FieldActor[] GetActorsByFunctionType(ObjectiveFunctionType type) => m_MapActor == null ? [] : m_MapActor.GetActorsByFunctionType(type);

    public void RespawnFieldObject(string fieldObjectKey)
    {
        if (m_MapActor != null) m_MapActor.RespawnFieldObject(fieldObjectKey);
    }

    public void OnDayChanged() => NotificationBadge.NotifyAll();

    /// <summary>Whoever comes into a new area has got something to remember the last one by.</summary>
    static void TellOfSymbol()
    {
        if (!User.Stage.IsAreaChanged) return;
        User.Stage.IsAreaChanged = false;
        if (User.Stage.AreaSymbols.LastOrDefault() is { } symbol) UIToast.Show(Localize.Format(LocalizeKey.Localize_Field_NewSymbol, Localize.Get(Table.AreaSymbol.GetData(symbol).name)));
    }
}
