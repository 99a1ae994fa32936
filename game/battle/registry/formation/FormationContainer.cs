/// <summary>The places of one side on the battle map.</summary>
public class FormationContainer : Component
{
    /// <summary>Where its tamer stands.</summary>
    public Transform tamer;

    /// <summary>By slot index.</summary>
    public FormationSlot[] slots;
}
