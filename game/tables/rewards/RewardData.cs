using KOL.Vantor.Table;
using Newtonsoft.Json;

/// <summary>An amount of an item that somebody gets. What happens when it is opened depends on the item's type.</summary>
[JsonConverter(typeof(RewardDataConverter))]
public abstract class RewardData
{
    string key = "";

    protected RewardData() { }

    protected RewardData(string key, int amount)
    {
        RewardDataFactory.RequireItem(key);
        this.key = key;
        Amount = amount;
    }

    public static RewardData Empty => RewardDataFactory.Create("", 0);

    /// <summary>The row of the item. A group becomes one of its members when it is opened.</summary>
    public virtual string Key => key;

    public int Amount { get; private set; }
    public bool IsUnpacked { get; private set; }

    public TableItemData TableItemData => Table.Item.GetData(Key);
    public ItemType Type => TableItemData.type;
    public string TypeKey => TableItemData.typeKey;
    public string Name => GetName();
    public string Icon => GetIconName();

    public static RewardData Create(string key, int amount) => RewardDataFactory.Create(key, amount);

    public static bool IsNullOrEmpty(RewardData reward) => reward is null || reward.Amount < 1;
    public static bool IsNullOrEmpty(IReadOnlyList<RewardData> rewards) => rewards.All(IsNullOrEmpty);
    public static bool IsValid(RewardData reward) => !IsNullOrEmpty(reward);

    public RewardData Set(int amount)
    {
        Amount = amount;
        return this;
    }

    public RewardData Add(int amount) => Set(Amount + amount);

    public RewardData Multiply(int factor) => Set(Amount * factor);

    public RewardData Multiply(float factor) => Set(WholeAmount.Of(Amount * factor));

    /// <summary>Nothing is left when there is nobody to share with.</summary>
    public RewardData Divide(int by) => Set(by switch { 0 => 0, -1 => -Amount, _ => Amount / by });

    public RewardData Reset()
    {
        IsUnpacked = false;
        return Set(0);
    }

    /// <summary>Opens it, once: groups and boxes decide now what they hold.</summary>
    public void Unpack()
    {
        if (IsUnpacked) return;
        IsUnpacked = true;
        UnpackInternal();
    }

    /// <summary>For saves: what was opened stays as it is.</summary>
    public void SetSerializationData(bool isUnpacked) => IsUnpacked = isUnpacked;

    public Sprite GetSprite() => ResourceManager.GetSprite(GetIconName());

    public virtual void UnpackInternal() { }

    public virtual string GetName() => TableItemData.FindName();

    public virtual string GetIconName() => TableItemData.FindIcon();

    /// <summary>What rewards of other kinds don't have, and boxes only when they are open.</summary>
    public virtual ArtifactData GetArtifact() => null;

    public abstract RewardData Clone();

    protected void ChangeKey(string member) => key = member;

    protected RewardData AsOpenAs(RewardData other)
    {
        IsUnpacked = other.IsUnpacked;
        return this;
    }
}
