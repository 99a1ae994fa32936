namespace qo;

/// <summary>Carries the services that are scene objects: one global root for the whole run and one of each scene.</summary>
public class KManagerRoot : Component
{
    static KManagerRoot globalInstance, localInstance;

    public bool isGlobal;

    public static KManagerRoot GlobalInstance
    {
        get
        {
            if (globalInstance == null) globalInstance = FindManagerRoot(true);
            return globalInstance;
        }
    }

    public static KManagerRoot LocalInstance
    {
        get
        {
            if (localInstance == null) localInstance = FindManagerRoot(false);
            return localInstance;
        }
    }

    /// <summary>Inactive objects count too. What is below the global root comes first.</summary>
    public static T FindInChildren<T>() where T : Component =>
        GlobalInstance?.InChildren<T>(inactive: true) ?? LocalInstance?.InChildren<T>(inactive: true);

    /// <summary>Among the top-level objects of the active scene.</summary>
    public static KManagerRoot FindManagerRoot(bool isGlobal)
    {
        foreach (var root in Scenes.Active.Roots)
            if (root.Get<KManagerRoot>() is { } found && found.isGlobal == isGlobal) return found;
        return null;
    }

    protected override void WhenCreated()
    {
        if (isGlobal)
        {
            globalInstance = this;
            SceneObject.KeepAcrossScenes();
        }
        else
        {
            localInstance = this;
        }
    }
}
