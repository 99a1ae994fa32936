using System.Runtime.InteropServices;

namespace Engine;

/// <summary>Finds what touches and tells both sides when that begins and ends.</summary>
sealed class Touches(ColliderSet colliders)
{
    /// <summary>Two colliders, the one that joined first in front.</summary>
    struct Touch(Collider a, Collider b)
    {
        public readonly Collider A = a, B = b;
        public readonly ulong Order = (ulong)a.Joined << 32 | b.Joined;
        readonly int awakeningA = a.SceneObject.Awakenings, awakeningB = b.SceneObject.Awakenings;
        public bool ToldA, ToldB;

        /// <summary>Both have been running since the touch was found.</summary>
        public readonly bool Stands => A.IsRunning && B.IsRunning && Order == ((ulong)A.Joined << 32 | B.Joined);

        public readonly bool AIsTheSame => A.SceneObject.Awakenings == awakeningA;
        public readonly bool BIsTheSame => B.SceneObject.Awakenings == awakeningB;
    }

    List<Touch> now = [], before = [];
    readonly List<Touch> ended = [];
    readonly List<int> begun = [];

    public void Step()
    {
        (now, before) = (before, now);
        now.Clear();
        Find();
        Compare();
        foreach (ref readonly var touch in CollectionsMarshal.AsSpan(ended)) TellEnd(touch);
        foreach (var index in begun) TellBegin(ref CollectionsMarshal.AsSpan(now)[index]);
        ended.Clear();
        begun.Clear();
    }

    void Find()
    {
        for (var i = 0; i < colliders.Count; i++)
        {
            var a = colliders[i]!;
            foreach (var slot in colliders.Near(colliders.BoundsOf(i), first: i + 1))
            {
                var b = colliders[slot]!;
                if ((!a.IsSolid || !b.IsSolid) && Physics.AreTouching(a, b)) now.Add(new Touch(a, b));
            }
        }
    }

    /// <summary>Both lists are in order, so one walk along them tells what is new and what is over.</summary>
    void Compare()
    {
        var old = 0;
        for (var i = 0; i < now.Count; i++)
        {
            var order = now[i].Order;
            while (old < before.Count && before[old].Order < order) ended.Add(before[old++]);
            if (old < before.Count && before[old].Order == order) now[i] = before[old++];
            else begun.Add(i);
        }
        while (old < before.Count) ended.Add(before[old++]);
    }

    static bool BelongTogether(Collider a, Collider b) =>
        ReferenceEquals(a.SceneObject, b.SceneObject) || a.InParents<Body>() is { } body && ReferenceEquals(body, b.InParents<Body>());

    // What one side does when it is told can end the touch before the other side hears of it.
    static void TellBegin(ref Touch touch)
    {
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
        if (touch.ToldA && touch.AIsTheSame) Tell(touch.A, touch.B, begins: false);
        if (touch.ToldB && touch.BIsTheSame) Tell(touch.B, touch.A, begins: false);
    }

    static void Tell(Collider collider, Collider other, bool begins)
    {
        if (collider.SceneObject.Destroyed) return;
        using var lease = Buffers<Component>.Rent(out var listeners);
        foreach (var component in collider.SceneObject.ComponentList)
            if (component is ITouches) listeners.Add(component);
        foreach (var component in listeners)
        {
            if (component.Destroyed) continue;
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
