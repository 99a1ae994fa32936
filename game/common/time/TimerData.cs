/// <summary>One countdown. Its setters answer the record, so that calls chain.</summary>
public class TimerData
{
    public enum Type
    {
        Once = 0,
        Loop = 1,
    }

    /// <summary>The timer's name, and the tag of its routine.</summary>
    public string Identifier;
    /// <summary>When the present period began, on the game clock.</summary>
    public DateTime current;
    /// <summary>Seconds.</summary>
    public double duration;
    /// <summary>Frames between two checks, less one.</summary>
    public int refreshFrame;
    public Type loopType;
    /// <summary>Periods that follow this one; -1 for no end.</summary>
    public int loopCount = -1;
    public Action<TimerData> onKill;

    Action<double> m_OnEvent;
    Action m_OnComplete;
    Action m_OnClose;
    int run;

    public TimerData SetLoop(Type loopType, int loopCount)
    {
        this.loopType = loopType;
        this.loopCount = loopCount;
        return this;
    }

    /// <summary>Called at each check with the seconds that have passed.</summary>
    public TimerData AddEvent(Action<double> callback) => With(ref m_OnEvent, callback);
    public TimerData AddComplete(Action complete) => With(ref m_OnComplete, complete);
    /// <summary>Called once, when the first period completes or the timer ends before.</summary>
    public TimerData AddClose(Action close) => With(ref m_OnClose, close);

    public TimerData RemoveEvent(Action<double> callback)
    {
        m_OnEvent -= callback;
        return this;
    }

    public TimerData RemoveComplete(Action callback)
    {
        m_OnComplete -= callback;
        return this;
    }

    public TimerData SetComplete(Action complete)
    {
        m_OnComplete = complete;
        return this;
    }

    public TimerData SetClose(Action close)
    {
        m_OnClose = close;
        return this;
    }

    /// <summary>Lets it run.</summary>
    public TimerData Build()
    {
        Scheduler.StopTag(Identifier);
        Scheduler.Run(Refresh(++run), Identifier);
        m_OnEvent?.Invoke(Elapsed);
        return this;
    }

    /// <summary>One check. What a callback starts anew or ends is left alone for the rest of it.</summary>
    public void Process()
    {
        var mine = run;
        var elapsed = Elapsed;
        m_OnEvent?.Invoke(elapsed);
        if (run != mine || elapsed < duration) return;
        m_OnComplete?.Invoke();
        if (run != mine) return;
        Close();
        if (run != mine) return;
        if (loopType != Type.Loop || loopCount == 0)
        {
            onKill?.Invoke(this);
            return;
        }
        loopCount--;
        current = FixedDateTime.UtcNow;
    }

    /// <summary>Ends it and forgets its callbacks.</summary>
    public void Dispose()
    {
        run++;
        Scheduler.StopTag(Identifier);
        Close();
        m_OnEvent = null;
        m_OnComplete = null;
    }

    double Elapsed => (FixedDateTime.UtcNow - current).TotalSeconds;

    IEnumerator<Wait> Refresh(int mine)
    {
        while (true)
        {
            Process();
            // A timer that ends within its very first check can't be found by its tag yet.
            if (run != mine) yield break;
            for (var i = 0; i <= refreshFrame; i++) yield return Wait.Frame;
        }
    }

    void Close()
    {
        var closing = m_OnClose;
        m_OnClose = null;
        closing?.Invoke();
    }

    TimerData With<T>(ref T list, T callback) where T : Delegate
    {
        if (list is null || !list.GetInvocationList().Contains(callback)) list = (T)Delegate.Combine(list, callback);
        return this;
    }
}
