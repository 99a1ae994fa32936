/// <summary>One creature that the player owns.</summary>
public class CreatureData
{
    /// <summary>Its row in the table of creatures.</summary>
    public string Key;

    /// <summary>Tells it from others of its kind.</summary>
    public string Guid = Vantor.Util.GenerateGuid();
}
