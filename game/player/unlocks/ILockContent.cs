/// <summary>A widget that shows whether a part of the game is open.</summary>
public interface ILockContent
{
    /// <summary>Of the part of the game.</summary>
    string Key { get; }

    void SetUnlock(bool unlock);
}
