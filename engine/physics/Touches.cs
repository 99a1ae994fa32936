/*
 * Compares the touching pairs of this step with those of the step before and reports the
 * difference to components that implement ITouches. Step first lets Find collect the pairs, and
 * stops if they are the same. Otherwise Compare sorts them into kept, ended and begun before any
 * listener runs, because listeners may change the colliders that the found slots point to. Ends
 * are told before beginnings, and each Touch remembers which side heard of its beginning.
 */
using System.Runtime.InteropServices;

namespace Engine;

/// <summary>Finds what touches and tells both sides when that begins and ends.</summary>
sealed class Touches(ColliderSet colliders)
{
    /// <summary>Two colliders, the one that joined first in front.</summary>
    struct Touch(Collider a, Collider b)
    {
        public readonly Collider A = a, B = b;
        public readonly ulong Order = OrderOf(a, b);
        /// <summary>
        /// Taken when the touch is found. A side whose object has another count by the end is not
        /// told of that end.
        /// </summary>
        readonly int awakeningA = a.SceneObject.Awakenings, awakeningB = b.SceneObject.Awakenings;
        public bool ToldA, ToldB;

        /// <summary>Both have been running since the touch was found.</summary>
        public readonly bool Stands => A.IsRunning && B.IsRunning && Order == OrderOf(A, B);

        public readonly bool AIsTheSame => A.SceneObject.Awakenings == awakeningA;
        public readonly bool BIsTheSame => B.SceneObject.Awakenings == awakeningB;
    }

    readonly List<(ulong Order, int A, int B)> found = [];
    List<Touch> now = [], before = [];
    readonly List<Touch> ended = [];
    readonly List<int> begun = [];

    public void Step()
    {
        Find();
        if (IsAsBefore()) return;
        (now, before) = (before, now);
        now.Clear();
        Compare();
        foreach (ref readonly var touch in CollectionsMarshal.AsSpan(ended)) TellEnd(touch);
        // Passed by reference into the list, so that ToldA and ToldB are kept there for the step
        // in which the touch ends.
        foreach (var index in begun) TellBegin(ref CollectionsMarshal.AsSpan(now)[index]);
        ended.Clear();
        begun.Clear();
    }

    /// <summary>
    /// The first collider fills the upper half, so pairs sort by it and then by the second: 3 and 7
    /// give 3 * 2^32 + 7.
    /// </summary>
    static ulong OrderOf(Collider a, Collider b) => (ulong)a.Joined << 32 | b.Joined;

    void Find()
    {
        found.Clear();
        for (var i = 0; i < colliders.Count; i++)
        {
            var a = colliders[i]!;
            // Starting behind i finds each pair once and never pairs a collider with itself.
            foreach (var slot in colliders.Near(colliders.BoundsOf(i), first: i + 1))
            {
                var b = colliders[slot]!;
                if ((!a.IsSolid || !b.IsSolid) && Physics.AreTouching(a, b)) found.Add((OrderOf(a, b), i, slot));
            }
        }
    }

    bool IsAsBefore()
    {
        if (found.Count != now.Count) return false;
        for (var i = 0; i < found.Count; i++)
            if (found[i].Order != now[i].Order) return false;
        return true;
    }

    /// <summary>Both lists are in order, so one walk along them tells what is new and what is over.</summary>
    void Compare()
    {
        // With 5 and 8 before and 5 and 9 found, 5 is kept, 8 is passed on the way to 9 and has
        // ended, and 9 has begun.
        var old = 0;
        foreach (var (order, a, b) in found)
        {
            while (old < before.Count && before[old].Order < order) ended.Add(before[old++]);
            if (old < before.Count && before[old].Order == order)
            {
                // The old Touch moves over whole, with its told flags and awakening counts; a new
                // one would lose them.
                now.Add(before[old++]);
                continue;
            }
            begun.Add(now.Count);
            now.Add(new Touch(colliders[a]!, colliders[b]!));
        }
        while (old < before.Count) ended.Add(before[old++]);
    }

    static bool BelongTogether(Collider a, Collider b) =>
        ReferenceEquals(a.SceneObject, b.SceneObject) || a.InParents<Body>() is { } body && ReferenceEquals(body, b.InParents<Body>());

    // What one side does when it is told can end the touch before the other side hears of it.
    static void TellBegin(ref Touch touch)
    {
        // Such a pair stays in the list with neither side marked as told, so its end is silent
        // too.
        if (BelongTogether(touch.A, touch.B)) return;
        if (touch.Stands)
        {
            touch.ToldA = true;
            Tell(touch.A, touch.B, begins: true);
        }
        if (touch.Stands)
        {
            touch.ToldB = true;
            Tell(touch.B, touch.A, begins: true);
        }
    }

    static void TellEnd(in Touch touch)
    {
        // If A's listener switched B off at the beginning, ToldB is still false and only A can
        // hear of the end.
        if (touch.ToldA && touch.AIsTheSame) Tell(touch.A, touch.B, begins: false);
        if (touch.ToldB && touch.BIsTheSame) Tell(touch.B, touch.A, begins: false);
    }

    static void Tell(Collider collider, Collider other, bool begins)
    {
        if (collider.SceneObject.Destroyed) return;
        // Listeners are gathered first, since one of them may add or remove components while it is
        // told.
        using var lease = Buffers<Component>.Rent(out var listeners);
        foreach (var component in collider.SceneObject.ComponentList)
            if (component is ITouches) listeners.Add(component);
        foreach (var component in listeners)
        {
            if (component.Destroyed) continue;
            // Caught for each listener, so that one failure neither silences the rest nor keeps
            // Step from clearing its lists.
            try
            {
                if (begins) ((ITouches)component).TouchBegan(other);
                else ((ITouches)component).TouchEnded(other);
            }
            catch (Exception error)
            {
                EngineLog.Exception(error, component.ToString());
            }
        }
    }
}
