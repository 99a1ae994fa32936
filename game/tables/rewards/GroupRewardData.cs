/// <summary>Becomes one of the members of its group when it is opened.</summary>
public class GroupRewardData(string key, int amount) : RewardData(key, amount)
{
    public override void UnpackInternal() => ChangeKey(UtilRandom.Range(Table.ItemGroup.GetData(TypeKey).rewards));

    public override RewardData Clone() => new GroupRewardData(Key, Amount).AsOpenAs(this);
}
