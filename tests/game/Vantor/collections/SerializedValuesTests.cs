using Newtonsoft.Json;
using Vantor;

public class SerializedValuesTests
{
    static T Stored<T>(T value) => JsonConvert.DeserializeObject<T>(JsonConvert.SerializeObject(value));

    [Fact]
    public void ValuesComeBackFromTheirStoredForm()
    {
        // Only two components are stored, so the z of 3 comes back as 0.
        Assert.Equal(new Vector3(1, 2, 0), (Vector3)Stored<SerializeVector2>(new Vector3(1, 2, 3)));
        Assert.Equal(new Vector3(1, 2, 3), (Vector3)Stored<SerializeVector3>(new Vector3(1, 2, 3)));
        Assert.Equal(new Vector4(1, 2, 3, 4), (Vector4)Stored<SerializeVector4>(new Vector4(1, 2, 3, 4)));
        Assert.Equal(new Quaternion(1, 2, 3, 4), (Quaternion)Stored<SerializeQuaternion>(new Quaternion(1, 2, 3, 4)));
        // Colour components outside 0 to 1 must not be clamped.
        Assert.Equal(new Color(2, -1, 0.5f, 9), (Color)Stored<KOL.Vantor.SerializeColor>(new Color(2, -1, 0.5f, 9)));
        Assert.Equal((1, 2), ((int, int))Stored<SerializeVector2Int>((1, 2)));
        Assert.Equal((1, 2, 3), ((int, int, int))Stored<SerializeVector3Int>((1, 2, 3)));
        Assert.Equal((4, 6), ((int, int))Stored<SerializeRengeInt>((4, 6)));
        Assert.Equal("Hi", Stored(new SerializeDictionarySystemLanguageString { [SystemLanguage.English] = "Hi" })[SystemLanguage.English]);
    }

    /// <summary>
    /// These spellings are the keys in stored data, so renaming a member would leave existing
    /// values unread. The second number is written as given, 6, and not as a distance from the
    /// first.
    /// </summary>
    [Fact]
    public void TheStoredNamesStay() =>
        Assert.Equal("{\"start\":4,\"langth\":6}", JsonConvert.SerializeObject(new SerializeRengeInt((4, 6))));
}
