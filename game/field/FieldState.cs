using KOL.Vantor.Table;
using Vantor;

/// <summary>The player explores a field. Meanwhile the camp, the market and the boosts go on.</summary>
public class FieldState(int field) : IState
{
    const float SecondsBetweenTicks = 0.5f;

    readonly UILocalCharacter tamer = new();
    SceneObject map;
    float m_UpdateTime;

    /// <summary>The level of the field.</summary>
    public int Field { get; } = field;

    public void OnEnter()
    {
        var pet = User.Creature.PetInfo;
        map = new SceneObject("Field")
        {
            new Meadow { Visitors = [Table.CreatureEvo.GetDataByAscend(pet.key, pet.ascend).spine], Stroll = true },
            Standing(tamer, new Vector2(-1.9f, -2.3f)),
        };
        map.SetParent(RootManager.Root.Map.SceneObject);
        tamer.Initialize();
        UIManager.SetRoot(UIRootSettingType.Field);
        SoundManager.Instance.OnPlay(SoundKey.Sound_Common_BGM_Main);
        TimeManager.OnDayChanged += NotificationBadge.NotifyAll;
        NotificationBadge.NotifyAll();
        EventManager.Send(EventName.Field.Start, Field.ToString());
    }

    public void OnExit()
    {
        TimeManager.OnDayChanged -= NotificationBadge.NotifyAll;
        tamer.Release();
        World.Destroy(map);
    }

    /// <summary>Whatever the speed of the game.</summary>
    public void OnUpdate(float deltaTime)
    {
        if (!Util.IsPassUnscaledTime(m_UpdateTime, SecondsBetweenTicks)) return;
        m_UpdateTime = (float)Time.UnscaledNow;
        if (User.IdleReward.UpdateProduction()) NotificationBadge.Notify(BadgeType.IdleReward);
        Logic.Boost.Update();
        Logic.Market.OnRefreshMarket();
        TaskManager.Instance.ReportOnTime(FixedDateTime.UtcNow);
    }

    /// <summary>A widget in the world instead of on the screen.</summary>
    static SceneObject Standing(IWidget widget, Vector2 at)
    {
        var ground = new SceneObject("Tamer", Place.Center(0, 0).Offset(at.X, at.Y)) { new Canvas { InWorld = true, SortingLayer = "Object" }, widget.Layout(), Meadow.Shadow(0.9f * Sprite.UnitsPerWorldUnit) };
        ground.Transform.LocalScale = new Vector3(1 / Sprite.UnitsPerWorldUnit);
        return ground;
    }
}
