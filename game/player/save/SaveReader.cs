using Newtonsoft.Json;
using Newtonsoft.Json.Linq;

/// <summary>Whatever is wrong in one place of a save costs no more than that place.</summary>
static class SaveReader
{
    /// <param name="isWhole">False when something couldn't be read and is left out.</param>
    public static User Read(JObject tree, out bool isWhole)
    {
        Mend(tree);
        var errors = new List<string>();
        var serializer = JsonSerializer.Create(JsonHelper.Settings);
        serializer.Error += (_, failed) =>
        {
            errors.Add($"{failed.ErrorContext.Path}: {failed.ErrorContext.Error.Message}");
            failed.ErrorContext.Handled = true;
        };
        var user = tree.ToObject<User>(serializer);
        foreach (var error in errors) EngineLog.Warning($"The save is read without {error}");
        isWhole = errors.Count == 0;
        return user;
    }

    /// <summary>Where nothing stands the part keeps what a new one has, and no number is too large for the game.</summary>
    static void Mend(JObject tree)
    {
        foreach (var value in tree.Descendants().OfType<JValue>().ToList())
            if (value.Type == JTokenType.Null) (value.Parent is JProperty member ? (JToken)member : value).Remove();
            else if (value.Type == JTokenType.Integer && (double)value is < int.MinValue or > int.MaxValue)
                value.Value = (double)value < 0 ? int.MinValue : int.MaxValue;
    }
}
