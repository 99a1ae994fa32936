using KOL.Vantor.Table;

namespace Tools.Diary;

/// <summary>
/// Plays an hour each evening as a sensible person would: first what waits, then growth, then the story, the dungeons and the
/// net. It owns a save like anybody else and uses the rules behind the screens, not the screens, which the robot of the tests
/// knows: walking and menus only cost it time. Battles are fought in full.
/// </summary>
sealed partial class Gamer
{
    const float Hour = 3600;

    /// <summary>Seconds that things take: getting there, reading, a menu, the way into a battle and out of it, a net, and what one is taught on the first day.</summary>
    const float Walk = 25, Talk = 40, Menu = 10, Around = 20, Throw = 12, Lessons = 600;

    static readonly DateTime Monday = new(2026, 8, 31, 19, 0, 0, DateTimeKind.Utc);

    readonly int seed;
    float left;
    int fights;

    public Gamer(string creature, int seed)
    {
        this.seed = seed;
        SetClock(Monday);
        UtilRandom.Seed = seed;
        RandomSource.Global.Seed((ulong)seed);
        DataManager.Instance.Initialize();
        User.Creature.Add(creature);
        User.Tutorial.Complete();
        Today = new Page(null);
    }

    public Page Today { get; private set; }

    /// <summary>When the story should go on, if the strength of its opponents isn't settled yet.</summary>
    public Plan? Plan { get; init; }

    bool IsFirstTurn => Today.Wins + Today.Losses == 0;

    static bool IsOpen(string content) => UnlockManager.IsUnlock(content);

    public Page PlayDay()
    {
        if (Today.Minutes > 0)
        {
            SleepUntilEvening();
            Today = new Page(Today);
            guests = Math.Min(guests + 1, MostGuests);
        }
        left = Hour;
        Logic.Shop.StockProcessOnInitialize();
        TaskManager.Instance.Initialize();
        Pass(Today.Day == 1 ? Lessons : 0);
        while (left > 0 && TakeTurn()) Tidy();
        Today.Close((Hour - Math.Max(0, left)) / 60);
        User.Save();
        return Today;
    }

    /// <summary>False when there is nothing left to do today.</summary>
    bool TakeTurn()
    {
        Collect();
        Grow();
        return Catch(CreaturesThatAreNew()) || GoOn() || Asked(TaskType.CreatureCapture).Any() && Catch(CreaturesAround()) || Delve() || Catch(CreaturesAround());
    }

    /// <summary>The program is started anew each day.</summary>
    static void SleepUntilEvening()
    {
        var evening = FixedDateTime.UtcNow.Date.AddDays(1).AddHours(19);
        SetClock(evening);
        DataManager.Instance.Initialize();
        TimeManager.Instance.UpdateInternal();
    }

    /// <summary>Meanwhile energy, chest, market and shop go on.</summary>
    void Pass(float seconds)
    {
        left -= seconds;
        SetClock(FixedDateTime.UtcNow.AddSeconds(seconds));
        foreach (var row in Table.CurrencyRecharge.Values) RechargeManager.OnRecharge(new RechargeManager.RechargeData(row));
        User.IdleReward.UpdateProduction();
        Logic.Shop.OnRefreshPerSecond();
        Logic.Market.OnRefreshMarket();
        Logic.Boost.Update();
    }

    /// <summary>The real one: a save remembers by how much somebody moved it, and adds that up.</summary>
    static void SetClock(DateTime time) => FixedDateTime.Timestamp = new DateTimeOffset(time).ToUnixTimeMilliseconds();

    /// <summary>Each reward and each step of growth has opened a popup that nobody looks at.</summary>
    static void Tidy()
    {
        UIPopupManager.Instance.ClearPopup();
        Loop.RunFrame();
    }

    /// <summary>Notes what is missing, if something is, and what is kept until it comes.</summary>
    bool CanPay(params Price[] prices)
    {
        if (PurchaseManager.CanPurchase(prices)) return true;
        foreach (var price in prices)
            if (PurchaseManager.CanPurchase(price)) Today.Keep(price);
            else Today.Miss(price.currencyKey);
        return false;
    }

    bool Pay(RSN reason, params Price[] prices)
    {
        if (!CanPay(prices)) return false;
        PurchaseManager.Instance.Consume(prices, reason, "");
        return true;
    }
}
