public delegate void StatusChangeHandler();

/// <summary>What holds for a creature. Statuses are flags: added twice and removed once, one is gone, unless it was given for good.</summary>
public class StatusSystem
{
    public const int STATUS_COUNT = 100;

    UInt128 m_StatusBits;
    /// <summary>Those of them that were given for good.</summary>
    UInt128 m_LastingBits;

    public event StatusChangeHandler OnStatusChanged;

    public void Initialize()
    {
        SetStatus(Status.UnlimitSight);
        OnStatusChanged?.Invoke();
    }

    /// <summary>Only this one holds then, or none.</summary>
    public void SetStatus(Status status)
    {
        m_LastingBits = 0;
        Change(BitsOf(status));
    }

    public void AddStatus(Status status)
    {
        if (status != Status.NotSet) Change(m_StatusBits | BitsOf(status));
    }

    public void RemoveStatus(Status status)
    {
        if (status != Status.NotSet) Change((m_StatusBits & ~BitsOf(status)) | m_LastingBits);
    }

    /// <summary>For good: only RemoveLasting takes it away again.</summary>
    public void AddLasting(Status status)
    {
        m_LastingBits |= BitsOf(status);
        AddStatus(status);
    }

    public void RemoveLasting(Status status)
    {
        m_LastingBits &= ~BitsOf(status);
        RemoveStatus(status);
    }

    /// <summary>NotSet asks whether nothing holds.</summary>
    public bool HasStatus(Status status)
    {
        if (status == Status.NotSet) return m_StatusBits == 0;
        var bits = BitsOf(status);
        return (m_StatusBits & bits) == bits;
    }

    public void Release() => SetStatus(Status.NotSet);

    /// <summary>For displays of developers.</summary>
    public string GetActiveStatuses()
    {
        var names = Enumerable.Range(1, STATUS_COUNT - 1).Where(n => (m_StatusBits >> n & 1) != 0).Select(n => ((Status)n).ToString());
        return m_StatusBits == 0 ? nameof(Status.NotSet) : string.Join(", ", names);
    }

    void Change(UInt128 bits)
    {
        m_StatusBits = bits;
        OnStatusChanged?.Invoke();
    }

    static UInt128 BitsOf(Status status) => status switch
    {
        Status.NotSet => 0,
        Status.Disarmed => BitsOf(Status.BlockAttack) | BitsOf(Status.BlockSkill),
        _ => UInt128.One << (int)status,
    };
}
