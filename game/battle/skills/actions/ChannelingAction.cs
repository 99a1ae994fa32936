/*
 * Start resets the state, SetAnimation plays the wind-up, and Hold then opens the channel through
 * Apply and loops the clip. While it is open, Break listens to damage and a scheduled Finish waits
 * for the time to run out. Both ways out, and Cancel, rely on ChannelingGauge, which Close sets
 * back to 0.
 */
using KOL.Vantor.Table;

/// <summary>Holds a channel for some time. Enough damage breaks it and stuns the caster.</summary>
public class ChannelingAction(Skill skill, TableSkillActionData data) : SkillAction(skill, data)
{
    const float StunSeconds = 3;

    /// <summary>The end that is to come.</summary>
    Routine m_Handle;
    UIBossSubHud m_UISubHud;
    bool m_IsOpen, m_WasCancelled;

    public override void Start()
    {
        // The last use may have been left without an end.
        Cancel();
        m_TrackEntry = null;
        // Has to follow Cancel, which sets the flag; left true, Hold would never open the channel.
        m_WasCancelled = false;
        base.Start();
    }

    /// <summary>The channel opens when the wind-up is over. Its clip loops, and its events mean nothing.</summary>
    public override void SetAnimation(string animationName, bool loop)
    {
        if (PlayReady(() => Hold(animationName)) is { } ready) ready.Speed = App.TimeScale;
    }

    public override void Apply()
    {
        base.Apply();
        // With 1000 health and a cancelHpRate of 0.2 the gauge starts at 200.
        Owner.ChannelingGauge = Owner.StatSystem.HealthPoint * Data.cancelHpRate;
        Owner.OnDamageTaken += Break;
        m_IsOpen = true;
        m_Handle = Scheduler.Call(Data.channelingDuration / App.TimeScale, Finish, Skill.System);
        m_UISubHud = ObjectManager.UI.Spawn<UIBossSubHud>(RootManager.Root?.UIActorHud);
        m_UISubHud.Initialize(Owner, Data.channelingDuration);
    }

    /// <summary>
    /// The looping clip must have played through once, even if the time is up sooner. Without a
    /// track entry only a cancel completes the action.
    /// </summary>
    public override bool IsComplete() =>
        m_WasCancelled || (m_Handle is not { IsRunning: true } && m_TrackEntry is { PlayedThrough: true });

    public override void End() => HideHud();

    public override void Cancel()
    {
        m_WasCancelled = true;
        Close();
        HideHud();
        Scheduler.Stop(m_Handle);
    }

    public override void Release() => Cancel();

    void Hold(string animationName)
    {
        // A cancel during the wind-up can't stop a timer that doesn't exist yet, so the flag keeps
        // the channel shut.
        if (m_WasCancelled) return;
        Apply();
        m_TrackEntry = Owner.Skeleton?.Play(animationName, loop: true);
        if (m_TrackEntry is not null) m_TrackEntry.Speed = App.TimeScale;
    }

    void Break(Creature target, Creature source, float damage)
    {
        if (Owner.ChannelingGauge > 0) return;
        Skill.Cancel();
        Owner.TakeBuff(source, BuffKey.Buff_300101, StunSeconds, 0);
    }

    void Finish()
    {
        // Read before Close, which empties the gauge and would make each channel look broken.
        if (Owner.ChannelingGauge <= 0) Skill.Cancel();
        Close();
    }

    void Close()
    {
        // Lets Finish and a later Cancel both close without touching the gauge twice.
        if (!m_IsOpen) return;
        m_IsOpen = false;
        Owner.OnDamageTaken -= Break;
        Owner.ChannelingGauge = 0;
    }

    void HideHud()
    {
        if (m_UISubHud != null) ObjectManager.UI.Despawn(m_UISubHud);
        m_UISubHud = null;
    }
}
