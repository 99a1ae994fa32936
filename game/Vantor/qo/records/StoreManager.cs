namespace qo;

/// <summary>Says where records are kept, and carries the events of what changes most.</summary>
public class StoreManager : KMonoSingleton<StoreManager>
{
    /// <summary>In front of the key of each record.</summary>
    public string PLAYERPREF_PREFIX = "qel3_";

    /// <summary>Empties all preferences at the start.</summary>
    public bool isReset;

    public KActionLong OnGoldChangedEvent;
    public KActionLong OnSwitchChangedEvent;
    public KActionLong OnDiceNumChangedEvent;
    public KActionLong OnMultiplyChangedEvent;

    protected override void OnInit()
    {
        if (isReset) Preferences.DeleteAll();
        Log.L("OnInitliaizing");
    }
}
