namespace JPS_B;

// Directions are numbered clockwise from north; odd ones are diagonal. Sets of them are bits.
public partial class JPSPath
{
    public const byte NO_DIRECTION = 8;

    const int AllDirections = 255;

    static readonly JPSCoord[] NormalizedCoord = [new(0, -1), new(1, -1), new(1, 0), new(1, 1), new(0, 1), new(-1, 1), new(-1, 0), new(-1, -1), new(0, 0)];

    /// <summary>Open, and inside the grid.</summary>
    public bool IsPassable(JPSCoord c) => !_fiieldCollision.IsCollision(c._x, c._y);

    /// <summary>Whether one of the two cells beside the diagonal step that ends here is open.</summary>
    public bool IsPassableDiag(JPSCoord c, int dir)
    {
        if (!IsDirDiagonal(dir)) return true;
        var (x, y) = NormalizedCoord[dir];
        return IsPassable(new JPSCoord(c._x - x, c._y)) || IsPassable(new JPSCoord(c._x, c._y - y));
    }

    public static JPSCoord NextCoordinate(JPSCoord c, int dir) => c.Add(NormalizedCoord[dir]);

    public static bool IsDirDiagonal(int dir) => dir % 2 == 1;

    public static bool DoesImply(bool a, bool b) => !a || b;

    public static int AddDirectionToSet(int set, int dir) => set | 1 << dir;

    public static bool InBoundsEx(int v, int a, int b) => v >= Math.Min(a, b) && v <= Math.Max(a, b);

    /// <summary>A number for the way from one cell to another, alike for all ways that lead into the same quarter.</summary>
    public static int GetCoordinateDir(JPSCoord s, JPSCoord d) =>
        (d._x < s._x ? 16 : d._x > s._x ? 4 : 0) + (d._y < s._y ? 8 : d._y > s._y ? 2 : 0);

    /// <summary>Whether the neighbour so many eighths of a turn from the direction is open.</summary>
    public bool IsEnterable(JPSCoord c, int dir, int turn) => IsPassable(NextCoordinate(c, (dir + turn) % 8));

    /// <summary>Those that can only be reached around the wall beside this cell.</summary>
    public int ForcedNeighbours(JPSCoord c, int dir)
    {
        if (dir == NO_DIRECTION) return 0;
        // The neighbour behind which a wall matters, and the wall, on the left and on the right.
        var (left, leftWall, right, rightWall) = IsDirDiagonal(dir) ? (6, 5, 2, 3) : (7, 6, 1, 2);
        var set = 0;
        if (IsEnterable(c, dir, left) && !IsEnterable(c, dir, leftWall)) set = AddDirectionToSet(set, (dir + left) % 8);
        if (IsEnterable(c, dir, right) && !IsEnterable(c, dir, rightWall)) set = AddDirectionToSet(set, (dir + right) % 8);
        return set;
    }

    /// <summary>Those that are worth looking at on an empty grid.</summary>
    public static int NaturalNeighbours(int dir)
    {
        if (dir == NO_DIRECTION) return AllDirections;
        var set = AddDirectionToSet(0, dir);
        return IsDirDiagonal(dir) ? AddDirectionToSet(AddDirectionToSet(set, (dir + 1) % 8), dir - 1) : set;
    }
}
