/*
 * Shows two windows, one for each side, with the creatures that still stand and their buffs.
 * Drawing works from two caches, which RefreshBuffCache fills anew when the monitor is shown, when
 * the refresh interval has passed and when Refresh is pressed. EachFrame handles the key and the
 * interval, and DrawDebug only reads what the caches hold. A creature that joins or falls
 * therefore changes the list at the next refresh, not at once.
 */
namespace Devtools;

/// <summary>Lists the buffs of both sides of a battle while F8 has it shown.</summary>
public class TeamBuffDebugMonitor : Component
{
    static readonly DebugStyle titleStyle = DebugStyle.Label with { TextSize = 22, Bold = true, Align = Align.Center };
    static readonly DebugStyle normalStyle = DebugStyle.Label with { TextSize = 22, Bold = true };
    static readonly DebugStyle buffStyle = normalStyle with { TextColor = new Color(0.3f, 0.8f, 0.3f) };
    static readonly DebugStyle debuffStyle = normalStyle with { TextColor = new Color(0.8f, 0.3f, 0.3f) };

    public Key toggleKey = Key.F8;
    public int maxCreaturesToShow = 10;
    public float refreshInterval = 0.5f;
    public float windowWidth = 450, windowHeight = 500, windowPadding = 10, windowTopMargin = 150;

    readonly Dictionary<Creature, List<Buff>> team1BuffCache = [], team2BuffCache = [];
    Rect window1, window2;
    Vector2 player1ScrollPosition, player2ScrollPosition;
    double lastRefreshTime;

    public bool IsVisible { get; private set; }

    public void Toggle()
    {
        IsVisible = !IsVisible;
        if (IsVisible) RefreshBuffCache();
    }

    /// <summary>
    /// Both sides are read together and share one time stamp, so a refresh by hand also puts off
    /// the next timed one.
    /// </summary>
    public void RefreshBuffCache()
    {
        lastRefreshTime = Time.Now;
        Fill(team1BuffCache, Team.Player1);
        Fill(team2BuffCache, Team.Player2);
    }

    /// <summary>The first of those that still stand.</summary>
    public List<Creature> GetTeamCreatures(Team team) =>
        UnitManager.Instance == null ? [] : [.. UnitManager.Instance.FindUnits(team).Where(static creature => creature != null && creature.SceneObject.ActiveInHierarchy && !creature.IsDead()).Take(maxCreaturesToShow)];

    /// <summary>
    /// Factors are shares and shown as percent: a damageFactor of 0.25 gives "25%". A stat keeps
    /// two decimals as it is, and types without a case of their own show GetValue with one.
    /// </summary>
    public static string GetFormattedBuffValue(Buff buff) => buff.Data.type switch
    {
        BuffType.Stat => $"{buff.Data.statValue:F2}",
        BuffType.Damage => $"{buff.Data.damageFactor * 100:F0}%",
        BuffType.Heal => $"{buff.Data.healFactor * 100:F0}%",
        BuffType.Shield => $"{buff.Data.shieldFactor * 100:F0}%",
        BuffType.Protection => $"{buff.Data.protectionFactor * 100:F0}%",
        _ => $"{buff.GetValue():F1}",
    };

    protected override void WhenStarted()
    {
        // The fields for size and margin are read just here; a later change to them doesn't move
        // the windows. On a screen 1920 wide the second window starts at 1920 - 450 - 10 = 1460,
        // so both keep the same distance from their edge.
        window1 = new Rect(windowPadding, windowTopMargin, windowWidth, windowHeight);
        window2 = new Rect(Screen.Width - windowWidth - windowPadding, windowTopMargin, windowWidth, windowHeight);
    }

    protected override void EachFrame()
    {
        // Toggle refreshes by itself when it shows the monitor, so the interval is only looked at
        // in frames without the key.
        if (Input.WentDown(toggleKey)) Toggle();
        else if (IsVisible && Time.Now - lastRefreshTime > refreshInterval) RefreshBuffCache();
    }

    protected override void DrawDebug()
    {
        if (!IsVisible) return;
        Draw("Player1", ref window1, ref player1ScrollPosition, team1BuffCache);
        Draw("Player2", ref window2, ref player2ScrollPosition, team2BuffCache);
    }

    void Fill(Dictionary<Creature, List<Buff>> cache, Team team)
    {
        // Without this, Add would throw for a creature that is still there from the last refresh.
        cache.Clear();
        foreach (var creature in GetTeamCreatures(team)) cache.Add(creature, creature.BuffSystem.GetAllBuffs());
    }

    void Draw(string team, ref Rect window, ref Vector2 scrolled, Dictionary<Creature, List<Buff>> cache)
    {
        using (DebugGui.Window($"{team} Team Buffs", ref window))
        {
            DebugGui.Label($"{team} Team Buffs & Debuffs", titleStyle);
            // Refills both caches in the middle of drawing. That works because it comes before the
            // loop over the cache below; inside that loop it would change the dictionary while it
            // is being walked.
            using (DebugGui.Row())
                if (DebugGui.Button("Refresh", width: 100)) RefreshBuffCache();
            DebugGui.Space(10);
            using (DebugGui.Scroll(ref scrolled))
            {
                if (cache.Count == 0) DebugGui.Label($"No active {team} creatures found");
                foreach (var (creature, buffs) in cache) Draw(creature, buffs);
            }
        }
    }

    static void Draw(Creature creature, List<Buff> buffs)
    {
        using (DebugGui.Column(DebugStyle.Box))
        {
            using (DebugGui.Row())
            {
                DebugGui.Label(creature.Name ?? "", normalStyle);
                DebugGui.Stretch();
                // Health is read from the creature at each draw, so it can move between two
                // refreshes.
                DebugGui.Label($"HP: {creature.healthPoint:0}/{(float)creature.StatSystem.HealthPoint:0}", normalStyle);
            }
            // Looks at the whole list: a creature with only debuffs doesn't get this line, and one
            // whose buffs are neither IsBuff nor IsDebuff gets no line at all.
            if (buffs.Count == 0) DebugGui.Label("No active buffs", normalStyle);
            Draw("Buffs", buffStyle, buffs.FindAll(static buff => buff.Data.IsBuff));
            Draw("Debuffs", debuffStyle, buffs.FindAll(static buff => buff.Data.IsDebuff));
        }
        DebugGui.Space(8);
    }

    static void Draw(string kind, DebugStyle style, List<Buff> buffs)
    {
        // Leaves out the heading as well, so a creature with debuffs only has no "Buffs (0):".
        if (buffs.Count == 0) return;
        DebugGui.Label($"{kind} ({buffs.Count}):", style);
        foreach (var buff in buffs)
            using (DebugGui.Row())
            {
                DebugGui.Label("• " + Localize.Get(buff.Data.name), style, width: 205);
                DebugGui.Label(GetFormattedBuffValue(buff), normalStyle, width: 85);
                // A time that is infinite or not a number has no countdown to show; 12.34 gives
                // "12.3s".
                DebugGui.Label(float.IsFinite(buff.RemainingTime) ? $"{buff.RemainingTime:F1}s" : "lasting", normalStyle);
            }
    }
}
