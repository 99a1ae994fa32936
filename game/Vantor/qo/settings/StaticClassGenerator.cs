namespace qo;

/// <summary>Settings of the generator of data classes.</summary>
public class StaticClassGenerator : KScriptableSingleton<StaticClassGenerator>
{
    public string OutputFolder;
    public bool IsSharIfQuarnAvailable;
}
