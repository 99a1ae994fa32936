/// <summary>A part of the screen that stays closed until its content is unlocked.</summary>
public interface ILockContent
{
    /// <summary>A row of the table Unlock.</summary>
    string Key { get; }

    void SetUnlock(bool unlock);
}
