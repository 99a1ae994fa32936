// From a route to the points of the line.
public partial class PathDisplayManager
{
    /// <summary>
    /// DashPart is the dash's share of dotInterval: of 0.3 units the dash takes 0.18 and the gap
    /// 0.12.
    /// </summary>
    const float LongestRoute = 100, DashPart = 0.6f, RoomAtCorners = 0.3f;
    const int EnoughPoints = 200, MostPoints = 499;

    readonly List<Vector3> route = [], dashes = [];

    public void OnPathComplete(Route path)
    {
        // The answer may come when there is nobody to lead any more.
        if (path.Failed || path.Points.Count < 2 || lineRenderer == null)
        {
            ClearPath();
            return;
        }
        // Copied, because the steps below move and thin the points in place.
        route.Clear();
        route.AddRange(path.Points);
        // Corners come first, since moving them changes the length that RestOnGround measures.
        KeepFromCorners();
        RestOnGround();
        DrawPath(route);
    }

    /// <summary>
    /// Shortens the caller's own list if it has more than maxPathPoints points.
    /// </summary>
    public void DrawPath(List<Vector3> points)
    {
        if (points.Count > maxPathPoints) Thin(points);
        if (useDottedLine) DrawDottedPath(points);
        else Show(points);
    }

    public void DrawDottedPath(List<Vector3> points)
    {
        dashes.Clear();
        if (LengthOf(points) <= LongestRoute) Dash(points);
        // A route above LongestRoute leaves no dashes, and then the old line has to go as well.
        if (dashes.Count is > 0 and <= MostPoints) Show(dashes);
        else ClearPath();
    }

    void Dash(List<Vector3> points)
    {
        // Carried from one segment to the next. With an interval of 0.3, a segment of 0.5 gets
        // dashes at 0 to 0.18 and 0.3 to 0.48; the gap ends beyond it, so the next segment starts
        // with a dash.
        var isDash = true;
        for (var i = 1; i < points.Count; i++)
        {
            var (start, way) = (points[i - 1], points[i] - points[i - 1]);
            var (direction, length) = (way.Normalized(), way.Length());
            for (var at = 0f; at < length;)
            {
                if (isDash)
                {
                    dashes.Add(start + direction * at);
                    at = Math.Min(at + dotInterval * DashPart, length);
                    dashes.Add(start + direction * at);
                }
                else at += dotInterval * (1 - DashPart);
                isDash = !isDash;
                if (dashes.Count > EnoughPoints) break;
            }
        }
    }

    /// <summary>The shortest way brushes past every corner, where whoever follows it with the keys gets caught.</summary>
    void KeepFromCorners()
    {
        for (var i = 1; i < route.Count - 1; i++)
        {
            // The two directions away from the neighbours add up to the outside of the bend. On
            // the way (0,0), (1,0), (1,1) they are (1,0) and (0,-1), so the corner moves 0.3 units
            // to about (1.21,-0.21).
            var outwards = (route[i] - route[i - 1]).Normalized() + (route[i] - route[i + 1]).Normalized();
            var wider = route[i] + outwards.Normalized() * RoomAtCorners;
            if (Paths.IsWalkable(wider)) route[i] = wider;
        }
    }

    /// <summary>The dashes lie still while the tamer walks along them.</summary>
    void RestOnGround()
    {
        var (first, next) = (route[0], route[1]);
        // Cutting off the remainder leaves a whole number of line widths up to the target: a route
        // of 10.2 with width 0.5 loses 0.2 at the player's end. It needs two points, which
        // OnPathComplete has checked.
        var skipped = LengthOf(route) % lineRenderer.StartWidth;
        if (skipped < Vector3.Distance(first, next)) route[0] = first + (next - first).Normalized() * skipped;
    }

    void Thin(List<Vector3> points)
    {
        var step = (float)points.Count / maxPathPoints;
        // The step is above 1 here, so reading stays ahead of writing and no point is overwritten
        // before its turn. With 120 points and a maximum of 50 it is 2.4, which picks points 0, 2,
        // 4, 7 and so on.
        for (var i = 0; i < maxPathPoints; i++) points[i] = points[Math.Min((int)(step * i), points.Count - 1)];
        points.RemoveRange(maxPathPoints, points.Count - maxPathPoints);
    }

    void Show(List<Vector3> points)
    {
        lineRenderer.Points.Clear();
        lineRenderer.Points.AddRange(points);
    }

    static float LengthOf(List<Vector3> points)
    {
        var length = 0f;
        for (var i = 1; i < points.Count; i++) length += Vector3.Distance(points[i - 1], points[i]);
        return length;
    }
}
