using Newtonsoft.Json;
using Newtonsoft.Json.Linq;

/// <summary>
/// How rewards stand in a save. The kind follows the item's row of today: "$type" is a note for readers and never chooses a type.
/// A reward that can't be read becomes the empty one, so that the rest of the save still loads.
/// </summary>
public class RewardDataConverter : JsonConverter<RewardData>
{
    internal const string Kind = "$type";

    public override void WriteJson(JsonWriter writer, RewardData value, JsonSerializer serializer)
    {
        if (value is null)
        {
            writer.WriteNull();
            return;
        }
        writer.WriteStartObject();
        Write(Kind, value.GetType().Name);
        Write("Key", value.Key);
        Write("Amount", value.Amount);
        Write("IsUnpacked", value.IsUnpacked);
        if (value.GetArtifact() is { } artifact)
        {
            writer.WritePropertyName("ArtifactData");
            serializer.Serialize(writer, artifact);
        }
        writer.WriteEndObject();

        void Write(string name, object content)
        {
            writer.WritePropertyName(name);
            writer.WriteValue(content);
        }
    }

    public override RewardData ReadJson(JsonReader reader, Type objectType, RewardData existingValue, bool hasExistingValue, JsonSerializer serializer)
    {
        if (reader.TokenType == JsonToken.Null) return null;
        // Taken from the text first: whatever is wrong with it, reading goes on behind it.
        var token = JToken.Load(reader);
        try
        {
            return Read((JObject)token, serializer);
        }
        catch (Exception error)
        {
            EngineLog.Error($"A reward of the save can't be read and is left out: {error.Message} {token.ToString(Formatting.None)}");
            return RewardData.Empty;
        }
    }

    static RewardData Read(JObject saved, JsonSerializer serializer)
    {
        var reward = RewardData.Create((string)saved["Key"], (int?)saved["Amount"] ?? 0);
        var kind = (string)saved[Kind];
        if (!string.IsNullOrEmpty(kind) && kind != reward.GetType().Name)
            EngineLog.Info($"A saved {kind} of {reward.Key} is a {reward.GetType().Name} now.");

        if (saved["ArtifactData"] is { Type: not JTokenType.Null } artifact)
            if (reward is ArtifactBoxRewardData box) box.Holding(ArtifactIn(artifact, serializer));
            else if (reward is ArtifactRewardData made) made.SetArtifact(ArtifactIn(artifact, serializer));
        reward.SetSerializationData((bool?)saved["IsUnpacked"] ?? false);
        return reward;
    }

    static ArtifactData ArtifactIn(JToken saved, JsonSerializer serializer) =>
        saved.ToObject<ArtifactData>(serializer) is { IsKnown: true } artifact ? artifact : throw new FormatException("The game has no such artifact.");
}
