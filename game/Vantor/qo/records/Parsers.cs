using System.Text;
using Newtonsoft.Json;

namespace qo;

/// <summary>Objects as bytes and back.</summary>
public interface KIBinaryParser
{
    T GetObject<T>(byte[] bytes);
    byte[] GetBytes(object value);
}

/// <summary>By way of a text.</summary>
public abstract class KIStringParser : KIBinaryParser
{
    public virtual T GetObject<T>(byte[] bytes) => GetObject<T>(Encoding.UTF8.GetString(bytes));
    public virtual byte[] GetBytes(object value) => Encoding.UTF8.GetBytes(GetString(value));

    public abstract T GetObject<T>(string text);
    public abstract string GetString(object value);
}

public class KJsonParser : KIStringParser
{
    public override T GetObject<T>(string text) => JsonConvert.DeserializeObject<T>(text);
    public override string GetString(object value) => JsonConvert.SerializeObject(value);
}
