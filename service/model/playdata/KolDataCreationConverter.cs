using Newtonsoft.Json.Converters;

namespace KOL.Base;

/// <summary>Makes the objects that are read from JSON.</summary>
public class KolDataCreationConverter<T> : CustomCreationConverter<T> where T : KolData
{
    public override T Create(Type objectType) => (T)KolDataFactory.DefaultFactory.Create(objectType);
}
