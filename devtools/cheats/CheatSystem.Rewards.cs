/*
 * Gives creatures, currencies and artifacts, and takes currency away. Most commands come down to a
 * list of keys, which one Grant turns into item rewards of the same amount and the other sends
 * through the shared RewardManager, cleared beforehand. RemoveCurrency instead subtracts directly
 * and then redraws the currency widgets itself.
 */
using KOL.Vantor.Table;

namespace Devtools;

public partial class CheatSystem
{
    /// <summary>
    /// Fits an int, which ends at 2,147,483,647: twice this still fits, three times does not.
    /// </summary>
    const int Plenty = 1_000_000_000;

    /// <summary>
    /// Deferred, unlike the other calls of Grant here, which synchronize immediately.
    /// </summary>
    public static void AddCreature(IEnumerable<string> creatureKeys, int amount) => Grant(creatureKeys, amount, SyncType.Deferred);

    void AllCreature() => AddCreature(Table.Item.Values.Where(static item => item.type == ItemType.Creature).Select(static item => item.typeKey), 1);

    void AllCurrency() => Grant(Table.Currency.Values.Select(static row => row.Key).Where(static key => key != CurrencyKey.Currency_Exp), Plenty);

    void AddReward(string arg) => Grant([RewardData.Create(ToString(arg, 0), ToAmount(arg, 1))], SyncType.Immediately);

    void AddCurrency(string arg)
    {
        var key = ToString(arg, 0);
        // Only the key is swapped for its item, so the amount behind it reaches AddReward as
        // typed. A key without an item throws before anything is granted.
        if (Table.Item.Convert(key) is { } item) AddReward(arg.Replace(key, item));
        else throw new ArgumentException($"There is no currency \"{key}\".");
    }

    void RemoveCurrency(string arg)
    {
        // A missing amount counts as 0 here and takes nothing, whereas the granting commands fall
        // back to 1.
        User.Currency.SubValue(ToString(arg, 0), ToInt32(arg, 1));
        RefreshCurrencies();
    }

    /// <summary>Widgets hear of what is given, not of what is changed behind their back.</summary>
    public static void RefreshCurrencies()
    {
        foreach (var slot in World.FindAll<UICurrencyElement>(inactive: true))
            if (slot.CurrencyData is { } shown) slot.Initialize(shown.Key);
    }

    void AddSkillBook(string arg) => Grant(OfType(CurrencyType.Skill), ToAmount(arg));
    void AddPotion(string arg) => Grant(OfType(CurrencyType.Ascend), ToAmount(arg));
    void AddBeer(string arg) => Grant(OfType(CurrencyType.Exp), ToAmount(arg));
    /// <summary>
    /// Ranks without a currency are left out. Should two ranks name the same one, it is given
    /// twice, since duplicates stay in.
    /// </summary>
    void AddChicken(string arg) => Grant(Table.CreatureRank.Values.Select(static rank => rank.currencyKey).Where(static key => !string.IsNullOrEmpty(key)), ToAmount(arg));

    /// <summary>Enough of everything to try how creatures grow.</summary>
    public void SetTestEnvironment()
    {
        AddBeer("10000000");
        AddPotion("10000000");
        AddChicken("100");
        AddCurrency("Currency_Gold 100000000");
        AllCreature();
        TaskManager.Instance.UpdateStaticQuest();
    }

    void CreateArtifact(string arg)
    {
        var rewards = RewardManager.Instance.ClearRewards();
        // For 0, a negative or a missing number the loop is skipped and no artifact is made.
        for (var left = ToInt32(arg, 0); left > 0; left--)
        {
            // Each artifact needs a reward of its own, because the random artifact is stored in
            // it.
            var reward = (ArtifactRewardData)RewardData.Create(ItemKey.Item_DynamicArtifact, 1);
            reward.SetArtifact(Logic.Artifact.CreateRandomArtifact());
            rewards.AddReward(reward);
        }
        rewards.Receive(RSN.Cheat, "").ClearRewards();
    }

    static IEnumerable<string> OfType(CurrencyType type) => Table.Currency.Values.Where(row => row.type == type).Select(static row => row.Key);

    /// <param name="keys">Of currencies and creatures. Those that can't be an item are left out.</param>
    static void Grant(IEnumerable<string> keys, int amount, SyncType sync = SyncType.Immediately) =>
        Grant([.. keys.Select(Table.Item.Convert).OfType<string>().Select(item => RewardData.Create(item, amount))], sync);

    public static void Grant(List<RewardData> rewards, SyncType sync) =>
        RewardManager.Instance.ClearRewards().AddReward(rewards).Summary().Receive(RSN.Cheat, "").Sync(sync);
}
