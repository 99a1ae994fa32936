/*
 * Walks through a byte array with one position that all methods share and move forward. The
 * constructor reads the texts first, and String later finds them by number. Nothing in the data
 * marks a value's type, so values must be read in exactly the order and types in which they were
 * packed.
 */
using System.Runtime.CompilerServices;
using System.Text;
using BigNum = KOL.Base.BigNum;

namespace KOL.Vantor.Table;

/// <summary>Reads packed rows: small numbers take one byte, and each text stands once, in front.</summary>
sealed class PackedReader
{
    readonly byte[] data;
    readonly string[] texts;
    int at;

    public PackedReader(byte[] data)
    {
        this.data = data;
        texts = new string[Count()];
        for (var i = 0; i < texts.Length; i++)
        {
            var length = Count();
            texts[i] = Encoding.UTF8.GetString(data, at, length);
            at += length;
        }
    }

    public int Count() => (int)Number();

    /// <summary>
    /// Number 0 stands for null and number 1 for the first text, so an empty text remains different
    /// from a missing one.
    /// </summary>
    public string String() => Count() is var number and > 0 ? texts[number - 1] : null;

    public bool Bool() => data[at++] != 0;

    // Numbers below zero would be long, so the sign is the lowest bit.
    public long Long() => Number() is var number && (number & 1) == 0 ? (long)(number >> 1) : ~(long)(number >> 1);

    /// <summary>
    /// Long undoes the sign coding: a packed 4 is 2, and a packed 3 is ~1, which is -2.
    /// </summary>
    public int Int() => (int)Long();

    /// <summary>
    /// There is no sign bit here, so a packed 4 stays 4; a value written for Long must not be read
    /// with this.
    /// </summary>
    public ulong ULong() => Number();

    public float Float() => Raw<float>();

    public double Double() => Raw<double>();

    public Vector2 Vector2() => Raw<Vector2>();

    public Vector3 Vector3() => Raw<Vector3>();

    public Vector4 Vector4() => Raw<Vector4>();

    public Color Color() => Raw<Color>();

    public BigNum BigNum() => new((Long(), Int()));

    public SerializeDateTime SerializeDateTime() => new(Long());

    public List<string> StringList() => List(static reader => reader.String());

    public List<int> IntList() => List(static reader => reader.Int());

    /// <summary>
    /// The pattern only names the number so that a reference to it can be taken. Its bits are then
    /// read as E without boxing, which needs an enumeration based on int.
    /// </summary>
    public List<E> EnumList<E>() where E : struct, Enum => List(static reader => reader.Int() is var number ? Unsafe.As<int, E>(ref number) : default);

    public List<bool> BoolList() => List(static reader => reader.Bool());

    public List<long> LongList() => List(static reader => reader.Long());

    public List<ulong> ULongList() => List(static reader => reader.ULong());

    public List<float> FloatList() => List(static reader => reader.Float());

    public List<double> DoubleList() => List(static reader => reader.Double());

    public List<Vector2> Vector2List() => List(static reader => reader.Vector2());

    public List<Vector3> Vector3List() => List(static reader => reader.Vector3());

    public List<Vector4> Vector4List() => List(static reader => reader.Vector4());

    public List<Color> ColorList() => List(static reader => reader.Color());

    public List<BigNum> BigNumList() => List(static reader => reader.BigNum());

    public List<SerializeDateTime> SerializeDateTimeList() => List(static reader => reader.SerializeDateTime());

    List<V> List<V>(Func<PackedReader, V> read)
    {
        var count = Count();
        // 0 stands for no list at all.
        if (count == 0) return null;
        // The stored count is one too high, to leave 0 free: 1 is an empty list and 3 has two
        // elements.
        var list = new List<V>(count - 1);
        for (var i = 1; i < count; i++) list.Add(read(this));
        return list;
    }

    V Raw<V>() where V : unmanaged
    {
        // The bytes are taken as they lie, in the machine's own byte order and at any alignment; a
        // float takes four.
        var value = Unsafe.ReadUnaligned<V>(ref data[at]);
        at += Unsafe.SizeOf<V>();
        return value;
    }

    /// <summary>
    /// Each byte holds seven bits, lowest first, and its top bit says that another follows: 0xAC
    /// 0x02 is 44 + (2 &lt;&lt; 7) = 300. Running past the end throws IndexOutOfRangeException,
    /// which DataTableAsset.Unpack turns into a FormatException.
    /// </summary>
    ulong Number()
    {
        ulong number = data[at++];
        if (number < 0x80) return number;
        number &= 0x7f;
        for (var shift = 7; ; shift += 7)
        {
            var next = data[at++];
            number |= (ulong)(next & 0x7f) << shift;
            if (next < 0x80) return number;
        }
    }
}
