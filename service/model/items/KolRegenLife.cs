namespace KOL.Base;

/// <summary>Comes back by itself, a few in each term, until it is full.</summary>
public abstract class KolRegenLife : KolConsumableItem<long>
{
    const long Full = -1;

    /// <summary>When the next ones come. Not stored: 0 means that it has to be found out.</summary>
    long _increaseCalculateMil;

    /// <summary>When the present term began, in Unix milliseconds; -1 while it is full.</summary>
    [Field("ist")] public virtual long IncreaseStartTimeMil { get; set; }

    public virtual long IncreaseCount => 1;
    public abstract long IncreaseMax { get; }
    public abstract long IncreaseTermSec { get; }
    public long IncreaseTermMil => IncreaseTermSec * 1000;

    bool IsRegenerating => IncreaseStartTimeMil >= 0;

    public override long GetQuantity()
    {
        CalculateRegenTimer();
        return Held;
    }

    public override bool Receive(long amount)
    {
        if (IsRegenerating) CalculateRegenTimer();
        base.Receive(amount);
        if (IsRegenerating && Held >= IncreaseMax) StartAt(Full);
        return true;
    }

    public override bool Spend(long amount)
    {
        if (IsRegenerating) CalculateRegenTimer();
        base.Spend(amount);
        if (!IsRegenerating && Held < IncreaseMax) StartAt(TimeUtility.CurrentTimestampInMillis);
        return true;
    }

    public virtual long StartTime_FromMilliSeconds() => IncreaseStartTimeMil;

    public virtual long StartTime_Seconds() => StartTime_FromMilliSeconds() / 1000;

    /// <summary>When the next ones come, -1 when it is full.</summary>
    public virtual long CalculateTime_MilliSeconds()
    {
        CalculateRegenTimer();
        return _increaseCalculateMil;
    }

    public virtual long CalculateTime_Seconds() => CalculateTime_MilliSeconds() / 1000;

    /// <summary>When it will be full, -1 when it is.</summary>
    public virtual long EndTime_MilliSeconds()
    {
        CalculateRegenTimer();
        if (!IsRegenerating) return Full;
        var (steps, rest) = Math.DivRem(IncreaseMax - Held, Math.Max(1, IncreaseCount));
        return _increaseCalculateMil + (steps + (rest > 0 ? 1 : 0)) * IncreaseTermMil;
    }

    public virtual long EndTime_FromSeconds() => EndTime_MilliSeconds() / 1000;

    void CalculateRegenTimer()
    {
        if (Held >= IncreaseMax) StartAt(Full);
        var now = TimeUtility.CurrentTimestampInMillis;
        if (_increaseCalculateMil < 0 || now < _increaseCalculateMil || IncreaseTermMil <= 0) return;
        // A clock that was set back takes nothing away.
        var terms = Math.Max(0, (now - IncreaseStartTimeMil) / IncreaseTermMil);
        if (Held + IncreaseCount * terms < IncreaseMax)
        {
            Received += IncreaseCount * terms;
            StartAt(IncreaseStartTimeMil + terms * IncreaseTermMil);
        }
        else
        {
            Received = Spent + IncreaseMax;
            StartAt(Full);
        }
    }

    void StartAt(long time) => (IncreaseStartTimeMil, _increaseCalculateMil) = (time, time == Full ? Full : time + IncreaseTermMil);
}

/// <summary>Filled up a little whenever the game says so, usually each day.</summary>
public abstract class KolResetLife : KolConsumableItem<long>
{
    public abstract long IncreaseMax { get; }
    public abstract long IncreaseDailyCount { get; }

    public virtual bool Reset()
    {
        var missing = IncreaseMax - GetQuantity();
        return missing <= 0 || Receive(Math.Min(IncreaseDailyCount, missing));
    }
}
