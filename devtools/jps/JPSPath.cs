/*
 * Runs a best-first search whose steps are jumps instead of single cells. Init has to be given a
 * grid before Search, as it sizes the heap and the searched bits for it. Search takes the node
 * with the smallest total, lets the neighbour rules choose directions, and has JumpNew find the
 * next node in each. The jumps read _endPos, so one instance can run only one search at a time.
 * UnbendPath is a separate step on the finished result.
 */
namespace JPS_B;

/// <summary>Finds ways over a grid in eight directions. It jumps over all cells where no way would turn.</summary>
/// <param name="allowCrossDiagonalTiles">A diagonal step may pass between two blocked cells.</param>
public partial class JPSPath(bool allowCrossDiagonalTiles)
{
    readonly bool _allowCrossDiagonalTiles = allowCrossDiagonalTiles;
    /// <summary>
    /// Cells that have been put on the open list during this search, whether or not they are still
    /// there.
    /// </summary>
    readonly BitArray _searched = new();

    JPSCollision _fiieldCollision;
    JPSHeap _openList;
    JPSCoord _endPos;

    public void Init(JPSCollision grid)
    {
        _fiieldCollision = grid;
        if (grid is null) return;
        // One place per cell is enough, because Open inserts a cell once and later only replaces
        // its node.
        _openList = new JPSHeap(grid.GetWidth() * grid.GetHeight());
        _searched.Create(grid.GetWidth(), grid.GetHeight());
    }

    public void Destroy()
    {
        _fiieldCollision = null;
        _searched.Clear();
    }

    /// <summary>False when there is no way.</summary>
    /// <param name="ResultNodes">The start, each cell where the way turns, and the end. Null when there was nothing to search.</param>
    public bool Search(int sX, int sY, int eX, int eY, out List<JPSCoord> ResultNodes)
    {
        var start = new JPSCoord(sX, sY);
        _endPos = new JPSCoord(eX, eY);
        ResultNodes = null;
        if (_fiieldCollision is null || _fiieldCollision.IsOutBound(sX, sY) || start == _endPos) return false;

        ResultNodes = [];
        _openList.Clear();
        _searched.Clear();
        Open(new JPSNode(null, start, NO_DIRECTION, _endPos));
        while (_openList.Count() > 0)
        {
            var node = _openList.PopMax();
            // The start has NO_DIRECTION, which gives no forced neighbours but all eight natural
            // ones.
            var directions = ForcedNeighbours(node._Pos, node._CardinalDir) | NaturalNeighbours(node._CardinalDir);
            for (byte dir = 0; dir < NO_DIRECTION; dir++)
            {
                if ((directions & 1 << dir) == 0 || !JumpNew(node._Pos, out var next, dir)) continue;
                if (next == _endPos)
                {
                    ResultNodes = TurnsOf(node);
                    return true;
                }
                Open(new JPSNode(node, next, dir, _endPos));
            }
        }
        // Nothing is left to look at. The list is empty here, not null.
        return false;
    }

    /// <summary>Leaves out turns that a straight line passes by. False for a way without any.</summary>
    public bool UnbendPath(List<JPSCoord> ResultNodes)
    {
        if (ResultNodes.Count < 3) return false;
        var anchor = 0;
        for (var k = 2; k < ResultNodes.Count;)
        {
            // Tests whether anchor and k see each other. If so, the turn between them goes and k
            // already points at the next one; if not, that turn becomes the anchor.
            var (from, to) = (ResultNodes[anchor], ResultNodes[k]);
            if (IsStraightPassable(from._x, from._y, to._x, to._y)) ResultNodes.RemoveAt(k - 1);
            else anchor = k++ - 1;
        }
        return true;
    }

    public bool IsStraightPassable(int fromX, int fromY, int toX, int toY)
    {
        var steps = Math.Max(Math.Abs(toX - fromX), Math.Abs(toY - fromY));
        // From (0,0) to (4,2) it tests (0,0), (1,0), (2,1), (3,1) and (4,2), as the division drops
        // fractions. The Max avoids dividing by zero when both ends are equal.
        for (var i = 0; i <= steps; i++)
            if (!IsPassable(new JPSCoord(fromX + i * (toX - fromX) / Math.Max(1, steps), fromY + i * (toY - fromY) / Math.Max(1, steps)))) return false;
        return true;
    }

    void Open(JPSNode node)
    {
        var (x, y) = node._Pos;
        if (_searched.IsSet(x, y))
        {
            // A cell already taken from the heap isn't found there, so it is not opened again.
            _openList.InsertSmaller(node);
            return;
        }
        _openList.InsertNewone(node);
        _searched.SetAt(x, y, true);
    }

    List<JPSCoord> TurnsOf(JPSNode last)
    {
        List<JPSCoord> turns = [_endPos];
        var after = GetCoordinateDir(_endPos, last._Pos);
        for (var node = last; node is not null; node = node._spParent)
        {
            // The start gets 0, which no real step has, so it is always added. For (0,0), (3,3),
            // (7,3) the numbers are 16, 24 and 0, so all three stay.
            var before = node._spParent is null ? 0 : GetCoordinateDir(node._Pos, node._spParent._Pos);
            if (before != after) turns.Add(node._Pos);
            after = before;
        }
        turns.Reverse();
        return turns;
    }
}
