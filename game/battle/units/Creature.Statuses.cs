// Statuses and buffs, and whether others can aim at it.
public partial class Creature
{
    const float InvisibleAlpha = 0.5f;

    public void AddStatus(Status status) => StatusSystem.AddStatus(status);
    public void RemoveStatus(Status status) => StatusSystem.RemoveStatus(status);
    public void SetStatus(Status status) => StatusSystem.SetStatus(status);
    public bool HasStatus(Status status) => StatusSystem.HasStatus(status);

    /// <summary>Any of them.</summary>
    public bool HasStatus(IReadOnlyList<Status> statuses)
    {
        for (var i = 0; i < statuses.Count; i++)
            if (HasStatus(statuses[i])) return true;
        return false;
    }

    public void UpdateStatusView() => Alpha = HasStatus(Status.Invisibility) ? InvisibleAlpha : 1;

    /// <summary>The invisible can be aimed at only by a side that has somebody who sees them.</summary>
    public bool IsTargetable(Unit source)
    {
        if (HasStatus(Status.NonTargetable)) return false;
        return !HasStatus(Status.Invisibility) || UnitManager.Instance.HasStatus(source.Team, Status.InvisibilityDetection);
    }

    /// <summary>Whoever is attacked sees everybody from now on.</summary>
    public void StartBattle(Creature source)
    {
        if (source != null && source.Team != Team && Player == Player.Computer && !HasStatus(Status.UnlimitSight)) AddStatus(Status.UnlimitSight);
    }

    public bool HasBuff(BuffKind buffKind) => BuffSystem.HasBuff(buffKind);
    public bool HasBuff(string key) => BuffSystem.HasBuff(key);
    public void RemoveBuff(string key) => BuffSystem.RemoveBuff(key);
    public void RemoveBuff(long instanceId) => BuffSystem.MarkForRemove(instanceId);

    /// <summary>Null when the buff doesn't take hold.</summary>
    public Buff TakeBuff(Creature source, string key, float time, float value) => BuffSystem.AddBuff(source, key, time, value);

    public void OnBuffChanged(Buff buff)
    {
        Dark = CurrentColor;
        OnBuffsChanged?.Invoke(buff);
    }
}
