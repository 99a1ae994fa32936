/*
 * Turns a table into one byte array that stores each distinct text once. Pack writes the table's
 * name, the row count and then row after row into body, while Text gathers the strings on the
 * side. Joined must come last, because the texts stand in front and are complete only when the
 * last value is written. No property names or types are written, so a reader must know the same
 * properties in the same order.
 */
using System.Collections;
using System.Runtime.InteropServices;
using System.Text;
using BigNum = KOL.Base.BigNum;

namespace KOL.Vantor.Table;

/// <summary>Packs a table's rows as PackedReader reads them: column after column in the order of their marks.</summary>
sealed class PackedWriter
{
    readonly MemoryStream body = new();
    readonly List<string> texts = [];
    /// <summary>
    /// Maps each text to its index in texts, so the two must grow together.
    /// </summary>
    readonly Dictionary<string, int> numbers = [];

    public static byte[] Pack<T>(DataTableAsset<T> asset) where T : KolTableItem, new()
    {
        var writer = new PackedWriter();
        writer.Text(asset.Name);
        writer.Number((ulong)asset.Items.Length);
        var properties = JsonTableLoader<DBHelper>.PropertiesOf<T>();
        foreach (var row in asset.Items)
            foreach (var property in properties) writer.Value(property.GetValue(row), property.PropertyType);
        return writer.Joined();
    }

    void Value(object value, Type type)
    {
        // The declared type decides and supplies the element type, because a null list could tell
        // neither.
        if (type.IsGenericType)
        {
            List(value as IList, type.GetGenericArguments()[0]);
            return;
        }
        switch (value)
        {
            // A null outside a list type is written as an absent text, a single 0.
            case null or string: Text((string)value); break;
            case bool truth: body.WriteByte(truth ? (byte)1 : (byte)0); break;
            case ulong number: Number(number); break;
            // Enums go by number, so renumbering a member changes what packed data means.
            case int or long or Enum: Signed(Convert.ToInt64(value)); break;
            case SerializeDateTime date: Signed(date.Ticks); break;
            case BigNum big:
                Signed(big.Mantissa);
                Signed(big.Exponent);
                break;
            case float number: Raw(number); break;
            case double number: Raw(number); break;
            case Vector2 vector: Raw(vector); break;
            case Vector3 vector: Raw(vector); break;
            case Vector4 vector: Raw(vector); break;
            case Color color: Raw(color); break;
            default: throw new NotSupportedException($"Rows can't carry values of the type {type.Name}.");
        }
    }

    // One more than the count, so that an empty list differs from none.
    void List(IList list, Type type)
    {
        Number(list is null ? 0 : (ulong)list.Count + 1);
        if (list is null) return;
        foreach (var value in list) Value(value, type);
    }

    void Text(string text)
    {
        if (text is null)
        {
            Number(0);
            return;
        }
        if (!numbers.TryGetValue(text, out var number))
        {
            numbers[text] = number = texts.Count;
            texts.Add(text);
        }
        // 0 stands for null, so the text at index 0 is written as 1.
        Number((ulong)number + 1);
    }

    /// <summary>
    /// The sign moves into the lowest bit, which keeps small negatives short: 3 becomes 6 and -3
    /// becomes 5. The complement can't overflow, even for the smallest long.
    /// </summary>
    void Signed(long value) => Number(value < 0 ? ((ulong)~value << 1) | 1 : (ulong)value << 1);

    void Number(ulong value)
    {
        // Each byte takes seven bits, lowest first, and its high bit says that more follow: 300
        // becomes 0xAC, 0x02.
        for (; value >= 0x80; value >>= 7) body.WriteByte((byte)(value | 0x80));
        body.WriteByte((byte)value);
    }

    /// <summary>
    /// Copies the value's memory as it lies, so field layout and byte order must be the same when
    /// it is read.
    /// </summary>
    void Raw<V>(V value) where V : unmanaged => body.Write(MemoryMarshal.AsBytes(new ReadOnlySpan<V>(in value)));

    byte[] Joined()
    {
        // The second writer only lends its body and Number; its own texts stay empty.
        var whole = new PackedWriter();
        whole.Number((ulong)texts.Count);
        foreach (var text in texts)
        {
            var bytes = Encoding.UTF8.GetBytes(text);
            whole.Number((ulong)bytes.Length);
            whole.body.Write(bytes);
        }
        body.WriteTo(whole.body);
        return whole.body.ToArray();
    }
}
