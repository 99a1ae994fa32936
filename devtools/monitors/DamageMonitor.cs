/*
 * Records each change of health as a sample and lists the samples in a debug window. While shown,
 * EachFrame has Watch subscribe Take to every creature in the UnitManager. Take writes a complete
 * sample into DamageProfiler, and DrawDebug reads them back from there. Hiding the window doesn't
 * unsubscribe, so creatures already watched are still recorded.
 */
namespace Devtools;

/// <summary>Lists who hurt and healed whom in a battle, while F9 has it shown.</summary>
public class DamageMonitor : Component
{
    const int Shown = 100;

    static readonly DebugStyle line = DebugStyle.Label with { TextSize = 16 }, hurt = line with { TextColor = Color.Hex("#ff8a80") }, healed = line with { TextColor = Color.Hex("#8fe08a") };

    public Key toggleKey = Key.F9;

    readonly HashSet<Creature> watched = [];
    Rect place = new(470, 150, 340, 400);
    Vector2 scrolled;

    public bool IsVisible { get; set; }

    protected override void EachFrame()
    {
        if (Input.WentDown(toggleKey)) IsVisible = !IsVisible;
        if (IsVisible && UnitManager.Instance != null) Watch(UnitManager.Instance.Creatures);
    }

    protected override void DrawDebug()
    {
        if (!IsVisible) return;
        using (DebugGui.Window("Damage", ref place))
        {
            using (DebugGui.Row())
                if (DebugGui.Button("Clear", width: 100)) DamageProfiler.Clear();
            // Newest first, and only the first hundred of them.
            using (DebugGui.Scroll(ref scrolled))
                foreach (var sample in DamageProfiler.SampleDatas.Reverse().Take(Shown))
                    using (DebugGui.Row())
                    {
                        DebugGui.Label(sample.m_Identifier, line);
                        DebugGui.Stretch();
                        DebugGui.Label($"{sample.Delta:+0;-0}", sample.Delta < 0 ? hurt : healed);
                    }
        }
    }

    // A creature forgets its listeners when it goes back into the pool.
    void Watch(IReadOnlyList<Creature> creatures)
    {
        // Forgetting creatures that left lets them be subscribed again when they return. For the
        // others, Add returns false, so no blow is counted twice.
        watched.RemoveWhere(creature => !creatures.Contains(creature));
        foreach (var creature in creatures)
            if (watched.Add(creature)) creature.OnHealthPointChanged += Take;
    }

    static void Take(Creature target, Creature source, float before, float after)
    {
        if (before == after) return;
        // A change without a source counts as the creature's own, since the source serves as a
        // dictionary key and has to have a name.
        source ??= target;
        DamageProfiler.BeginSample($"{source.Name} > {target.Name}", before, source, target);
        // Damage is positive here, while Delta is negative: from 100 to 70 gives 30 and a Delta of
        // -30.
        DamageProfiler.AddSample(source, before - after, target.Name);
        DamageProfiler.EndSample(source, after);
    }
}
