using KOL.Vantor.Table;

/// <summary>What opens a part of the game.</summary>
public abstract class LockContentCondition(string key)
{
    public string Key { get; } = key;

    public TableUnlockData Data => Table.Unlock.GetData(Key);

    public virtual bool IsLock() => true;
}

/// <summary>The level of the tamer.</summary>
public class LockContentConditionAccountLevel(string key) : LockContentCondition(key)
{
    public override bool IsLock() => User.Account.Level < Data.unlockLevel;
}
