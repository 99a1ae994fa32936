namespace JPS_B;

/// <summary>Which cells are blocked, kept in rows and once more in columns, so that either are scanned word by word.</summary>
public class JPSCollision
{
    public const int NPOS = -1;

    readonly BitArray _xBoundaryPoints = new(), _yBoundaryPoints = new();

    public int GetWidth() => _xBoundaryPoints.Width;
    public int GetHeight() => _yBoundaryPoints.Width;

    public bool Create(int width, int height)
    {
        _xBoundaryPoints.Create(width, height);
        _yBoundaryPoints.Create(height, width);
        return true;
    }

    /// <summary>Blocks a cell.</summary>
    public void SetAt(int x, int y) => Set(x, y, true);

    /// <summary>Opens a cell.</summary>
    public void ClrAt(int x, int y) => Set(x, y, false);

    /// <summary>Everything outside is blocked.</summary>
    public bool IsCollision(int x, int y) => _xBoundaryPoints.IsSet(x, y);

    public bool IsOutBound(int x, int y) => x < 0 || x >= GetWidth() || y < 0 || y >= GetHeight();

    /// <summary>The number of the cell's bit in the rows, and in the columns.</summary>
    public int GetPosX(int x, int y) => IsOutBound(x, y) ? NPOS : x + y * _xBoundaryPoints.BitsWidths;
    public int GetPosY(int x, int y) => IsOutBound(x, y) ? NPOS : y + x * _yBoundaryPoints.BitsWidths;

    /// <summary>The nearest blocked cell from this one on. Without any it is the one behind the edge: -1, the width or the height.</summary>
    /// <param name="xaxis">Along the row; otherwise along the column.</param>
    /// <param name="forward">To the east or the south.</param>
    public int GetCloseValue(int x, int y, bool xaxis, bool forward) => Scan(x, y, xaxis, forward, flip: 0);

    /// <summary>The same for the nearest open cell.</summary>
    public int GetOpenValue(int x, int y, bool xaxis, bool forward) => Scan(x, y, xaxis, forward, flip: ulong.MaxValue);

    /// <summary>The lowest bit that is set; -1 without any.</summary>
    public static int Ffsll(ulong word) => word == 0 ? -1 : BitOperations.TrailingZeroCount(word);

    /// <summary>The highest one.</summary>
    public static int Flsll(ulong word) => word == 0 ? -1 : BitOperations.Log2(word);

    void Set(int x, int y, bool isBlocked)
    {
        _xBoundaryPoints.SetAt(x, y, isBlocked);
        _yBoundaryPoints.SetAt(y, x, isBlocked);
    }

    int Scan(int x, int y, bool xaxis, bool forward, ulong flip)
    {
        var (lines, at, line) = xaxis ? (_xBoundaryPoints, x, y) : (_yBoundaryPoints, y, x);
        var none = forward ? lines.Width : NPOS;
        if (IsOutBound(x, y)) return none;
        var first = line * lines.WordWidths;
        // Of the first word only the bits from the start on count.
        var mask = forward ? ulong.MaxValue << at : ulong.MaxValue >> ~at;
        for (var word = at / BitArray.NBITMASK; word >= 0 && word < lines.WordWidths; word += forward ? 1 : -1)
        {
            var found = (lines.GetFromList(first + word) ^ flip) & mask;
            if (found != 0) return word * BitArray.NBITMASK + (forward ? Ffsll(found) : Flsll(found));
            mask = ulong.MaxValue;
        }
        return none;
    }
}
