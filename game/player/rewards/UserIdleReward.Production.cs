using KOL.Vantor.Table;

public partial class UserIdleReward
{
    double SecondsSinceProduction => (FixedDateTime.UtcNow - lastProductionTime).TotalSeconds;

    /// <summary>For the time that the player was away, of which only so much counts.</summary>
    public void ProcessOfflineProduction() => Produce(Math.Min(SecondsSinceProduction, Table.Define.IDLE_REWARD_MAX_TIME));

    /// <summary>Now and then while the player is here. Whether something was made.</summary>
    public bool UpdateProduction() => Produce(SecondsSinceProduction);

    // The part of a cycle that has begun isn't lost: the next one counts from there.
    bool Produce(double seconds)
    {
        if (TableIdleRewardData is not { } row) return false;
        var cycles = (int)Math.Min(seconds / row.periodSeconds, row.cycleMax - currentCycle);
        if (cycles < 1) return false;
        ProduceCycles(cycles);
        lastProductionTime = lastProductionTime.AddSeconds((double)cycles * row.periodSeconds);
        currentCycle += cycles;
        return true;
    }

    public void ProduceCycles(int cycles)
    {
        var row = TableIdleRewardData;
        GetOrCreateProduction(ItemKey.Item_Gold).AddAmount(cycles * row.goldPerPeriod);
        for (var i = 0; i < cycles; i++) ProduceSurprises(row);
    }

    /// <summary>One for each cycle.</summary>
    public void ProduceSurprises(TableIdleRewardData row)
    {
        if (row.surpriseRewardProbs.Count == 0) return;
        var drawn = UtilRandom.Range(row.surpriseRewardProbs);
        GetOrCreateProduction(row.surpriseRewards[drawn]).AddAmount(row.surpriseRewardAmounts[drawn]);
    }

    public IdleRewardProduction GetOrCreateProduction(string key)
    {
        if (m_Productions.Find(production => production.key == key) is { } known) return known;
        var added = new IdleRewardProduction { key = key, producedAt = FixedDateTime.UtcNow };
        m_Productions.Add(added);
        return added;
    }
}
