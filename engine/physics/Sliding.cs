namespace Engine;

/// <summary>Finds how far a body gets among solid colliders.</summary>
sealed class Sliding(ColliderSet colliders)
{
    const float Slack = 1e-4f;
    const int Pushes = 8;

    readonly List<Collider> own = [], obstacles = [];

    public Vector2 Slide(Body body, Vector2 from, Vector2 to)
    {
        if (from == to || !Gather(body, to - from, out var reach)) return to;

        // In steps too short to jump over anything.
        var steps = (int)MathF.Ceiling(Vector2.Distance(from, to) / (reach * 0.25f));
        var step = (to - from) / steps;
        var wasFree = IsFree(Vector2.Zero);
        var moved = Vector2.Zero;
        for (; steps > 0; steps--)
        {
            var next = moved + step;
            var isFree = PushOut(ref next);
            // Only who was put into a wall may move inside it, and so come out.
            if (wasFree && (!isFree || Vector2.Distance(next, moved) > reach * 0.9f)) break;
            moved = isFree ? next : moved + step;
            wasFree |= isFree;
        }
        return from + moved;
    }

    /// <summary>The body's solid shapes and all that could stop them on their way; false when nothing can.</summary>
    bool Gather(Body body, Vector2 way, out float reach)
    {
        own.Clear();
        obstacles.Clear();
        reach = float.PositiveInfinity;
        body.SceneObject.AllInChildren(own);
        own.RemoveAll(static c => !c.IsSolid || !c.IsRunning || c is TileCollider);
        if (own.Count == 0) return false;

        colliders.Update();
        var area = own[0].Shape.Bounds;
        foreach (var collider in own)
        {
            area = area.Union(collider.Shape.Bounds);
            reach = Math.Min(reach, collider.Shape.Reach);
        }
        area = area.Union(new Rect(area.Min + way, area.Size)).Grown(reach);
        foreach (var slot in colliders.Near(area))
            if (colliders[slot] is { IsSolid: true } other && !own.Contains(other)) obstacles.Add(other);
        return obstacles.Count > 0 && reach > 0;
    }

    bool IsFree(Vector2 moved) => !Deepest(moved, out _);

    /// <summary>Leaves the deepest overlap first, again and again; false when there is no way out.</summary>
    bool PushOut(ref Vector2 moved)
    {
        for (var i = 0; i < Pushes; i++)
        {
            if (!Deepest(moved, out var way)) return true;
            moved += way;
        }
        return IsFree(moved);
    }

    bool Deepest(Vector2 moved, out Vector2 way)
    {
        way = default;
        var deepest = Slack;
        foreach (var collider in own)
        {
            var shape = collider.Shape.At(collider.Shape.Center + moved);
            foreach (var obstacle in obstacles)
                if (obstacle.Blocks(shape, out var wayOut, out var depth) && depth > deepest)
                    (way, deepest) = (wayOut, depth);
        }
        return deepest > Slack;
    }
}
