/// <summary>Says where the shortcut leads to. A class with it is found without any further entry.</summary>
[AttributeUsage(AttributeTargets.Class)]
public sealed class MacroAttribute(Location location) : Attribute
{
    public readonly Location location = location;
}

/// <summary>The way to one screen.</summary>
public abstract class MacroBase
{
    /// <summary>Whether it may be taken now.</summary>
    public virtual bool IsPass(IEventParam eventParam) => true;

    public abstract void Execute(IEventParam eventParam);

    /// <param name="context">What a toast says while the content is locked.</param>
    public static bool IsCheckUnlock(string key, string context)
    {
        if (UnlockManager.IsUnlock(key)) return true;
        UIToast.Show(context);
        return false;
    }
}

/// <summary>To a popup that opens once its content is unlocked.</summary>
public abstract class PopupMacro(string unlockKey, string popupName) : MacroBase
{
    /// <summary>It isn't opened again while it is open.</summary>
    protected virtual bool OpensOnce => true;

    public override bool IsPass(IEventParam eventParam) => UnlockManager.IsUnlock(unlockKey);

    public override void Execute(IEventParam eventParam)
    {
        if (!OpensOnce || !UIPopupManager.Instance.IsOpen(popupName)) UIPopupManager.Instance.TryOpenPopup(popupName);
    }
}
