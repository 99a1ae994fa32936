namespace JPS_B;

/// <summary>Rows of bits, each row in whole 64-bit words, so that a run of equal bits is found word by word.</summary>
public class BitArray
{
    public const int NBITMASK = 64;

    int _width, _depth, _wordwidths, _bitswidths;
    ulong[] _list = [];

    public int Width => _width;
    public int Depth => _depth;

    /// <summary>Words in a row.</summary>
    public int WordWidths => _wordwidths;

    /// <summary>Bits that a row takes, those behind its end included.</summary>
    public int BitsWidths => _bitswidths;

    public void Create(int width, int depth, ulong value = 0)
    {
        (_width, _depth) = (width, depth);
        _wordwidths = (width + NBITMASK - 1) / NBITMASK;
        _bitswidths = _wordwidths * NBITMASK;
        _list = new ulong[depth * _wordwidths];
        Clear(value);
    }

    /// <summary>Fills each word with the value.</summary>
    public void Clear(ulong value = 0) => Array.Fill(_list, value);

    /// <summary>False for a place that there isn't.</summary>
    public bool SetAt(int x, int y, bool flag)
    {
        if (!Find(x, y, out var word, out var bit)) return false;
        if (flag) _list[word] |= bit;
        else _list[word] &= ~bit;
        return true;
    }

    /// <summary>Outside everything is set.</summary>
    public bool IsSet(int x, int y) => !Find(x, y, out var word, out var bit) || (_list[word] & bit) != 0;

    /// <summary>The whole word around the bit.</summary>
    public ulong GetValue(int x, int y) => Find(x, y, out var word, out _) ? _list[word] : ulong.MaxValue;

    public ulong GetFromList(int index) => _list[index];

    bool Find(int x, int y, out int word, out ulong bit)
    {
        word = y * _wordwidths + x / NBITMASK;
        bit = 1UL << x;
        return x >= 0 && x < _width && y >= 0 && y < _depth;
    }
}
