namespace JPS_B;

// How far one can go in a direction before the way may have to turn.
public partial class JPSPath
{
    /// <summary>North, east, south and west; the last is open on both sides of its line.</summary>
    const int North = 0, East = 2, South = 4, West = 6;

    /// <summary>Jumps from a cell in any direction. False when nothing lies that way.</summary>
    public bool JumpNew(JPSCoord n, out JPSCoord r, int dir)
    {
        r = JPSCoord.Empty;
        for (var c = NextCoordinate(n, dir); IsPassable(c) && (!IsDirDiagonal(dir) || _allowCrossDiagonalTiles || IsPassableDiag(c, dir)); c = NextCoordinate(c, dir))
        {
            if (c == _endPos || ForcedNeighbours(c, dir) != 0)
            {
                r = c;
                return true;
            }
            if (!IsDirDiagonal(dir)) return GetJumpPointNew(c, dir, out r);
            if (!GetJumpPointNew(c, (dir + 7) % 8, out _) && !GetJumpPointNew(c, (dir + 1) % 8, out _)) continue;
            r = c;
            return true;
        }
        return false;
    }

    /// <summary>Along a row or a column: to the end, or to the first cell beside which a wall ends.</summary>
    public bool GetJumpPointNew(JPSCoord s, int direction, out JPSCoord jp)
    {
        jp = JPSCoord.Empty;
        var q = NextCoordinate(s, direction);
        if (IsDirDiagonal(direction) || !IsPassable(q)) return false;
        var last = EndPoint(q._x, q._y, direction).first;
        var isColumn = direction is North or South;
        if (isColumn ? _endPos._x == q._x && InBoundsEx(_endPos._y, q._y, last) : _endPos._y == q._y && InBoundsEx(_endPos._x, q._x, last))
        {
            jp = _endPos;
            return true;
        }
        var one = isColumn ? Corner(EndPoint(q._x + 1, q._y, direction), last, direction) : Corner(EndPoint(q._x, q._y + 1, direction), last, direction);
        var other = isColumn ? Corner(EndPoint(q._x - 1, q._y, direction), last, direction) : Corner(EndPoint(q._x, q._y - 1, direction), last, direction);
        if (one is null && other is null) return false;
        var nearest = IsForward(direction) ? Math.Min(one ?? int.MaxValue, other ?? int.MaxValue) : Math.Max(one ?? int.MinValue, other ?? int.MinValue);
        jp = isColumn ? new JPSCoord(q._x, nearest) : new JPSCoord(nearest, q._y);
        return true;
    }

    /// <summary>The end of the open run that the cell is on, and where the line opens again behind it.</summary>
    public (int first, int second) GetNorthEndPointReOpenBB(int x, int y) => EndPoint(x, y, North);
    public (int first, int second) GetEastEndPointReOpenBB(int x, int y) => EndPoint(x, y, East);
    public (int first, int second) GetSouthEndPointReOpenBB(int x, int y) => EndPoint(x, y, South);
    public (int first, int second) GetWestEndPointReOpenBB(int x, int y) => EndPoint(x, y, West);

    /// <summary>On a blocked cell both are where the line opens. What there isn't lies behind the edge.</summary>
    (int first, int second) EndPoint(int x, int y, int direction)
    {
        var (xaxis, forward) = (direction is East or West, IsForward(direction));
        var grid = _fiieldCollision;
        if (grid.IsOutBound(x, y)) return (Beyond(direction), Beyond(direction));
        if (grid.IsCollision(x, y))
        {
            var open = grid.GetOpenValue(x, y, xaxis, forward);
            return (open, open);
        }
        var close = grid.GetCloseValue(x, y, xaxis, forward);
        return (close + (forward ? -1 : 1), xaxis ? grid.GetOpenValue(close, y, xaxis, forward) : grid.GetOpenValue(x, close, xaxis, forward));
    }

    /// <summary>The last cell beside the wall of a neighbouring line, if that wall ends before our own run does.</summary>
    int? Corner((int first, int second) line, int last, int direction)
    {
        var (f, g) = line;
        var none = Beyond(direction);
        if (f == none) return null;
        if (IsForward(direction)) return (g < none && f < last && g - 2 < last) || (f == g && f - 2 < last) ? g - 1 : null;
        return (g >= 0 && last < f && last < g + 2) || (f == g && last < f + 2) ? g + 1 : null;
    }

    int Beyond(int direction) => direction switch { East => _fiieldCollision.GetWidth(), South => _fiieldCollision.GetHeight(), _ => JPSCollision.NPOS };

    static bool IsForward(int direction) => direction is East or South;
}
