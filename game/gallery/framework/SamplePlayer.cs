using KOL.Vantor.Table;
using Vantor;

namespace Gallery;

/// <summary>Somebody who has some of everything, the same each time: for pages, tests and benchmarks.</summary>
/// <remarks>It has a file of its own, so nobody's save is touched.</remarks>
public static class SamplePlayer
{
    const string Filename = "sample.dat";
    const int TamerLevel = 12;

    /// <summary>Becomes the player. Among the creatures are doubles as soon as there are more than kinds.</summary>
    public static void Begin(int creatures = 20, int stones = 40)
    {
        UtilRandom.Initialize();
        UtilRandom.Seed = 1;
        RandomSource.Global.Seed(1);
        if (FixedDateTime.RawTimestamp == -1) FixedDateTime.Timestamp = DateTimeOffset.UtcNow.ToUnixTimeMilliseconds();
        LocalSaveFile.DeleteFile(DataFolder.File(Filename));
        DataManager.IsLockSaveData = false;
        DataManager.Instance.Initialize(Filename);

        User.Account.Rename("Mira");
        User.Account.AddLevel(TamerLevel - 1);
        foreach (var content in Table.Unlock.Values) User.Unlock.SetUnlock(content.Key, true);
        GiveCurrencies();
        GiveCreatures(creatures);
        for (var i = 0; i < stones; i++) User.Artifact.Add(Logic.Artifact.CreateRandomArtifact().SetLevel(i % 5 * 3));
        Dress(User.Creature.GetStartingCreatureData());
    }

    static void GiveCurrencies()
    {
        foreach (var currency in Table.Currency.Values)
            if (currency.type != CurrencyType.Common) User.Currency.SetValue(currency.Key, 250);
        User.Currency.SetValue(CurrencyKey.Currency_Gold, 284_500);
        User.Currency.SetValue(CurrencyKey.Currency_Gem, 3_120);
        User.Currency.SetValue(CurrencyKey.Currency_EnergyDrink, 5);
        User.Currency.SetValue(CurrencyKey.Currency_FieldKey, 8);
    }

    /// <summary>From new ones to those that are nearly grown up.</summary>
    static void GiveCreatures(int count)
    {
        while (User.Creature.GetSlotCount() <= count && Table.CreatureSlot.GetData(User.Creature.slotStep + 1) is not null) User.Creature.UpgradeSlot();
        var kinds = Table.Creature.Values.FindAll(static creature => creature is { boss: false, isEnemy: false });
        for (var i = 0; i < count; i++)
        {
            var creature = User.Creature.Add(kinds[i % kinds.Count].Key);
            creature.RankUp.SetLevel(1 + i % 4);
            creature.Level.SetLevel(1 + i * 7 % 40);
            creature.Ascend.SetLevel(i % 6);
        }
    }

    /// <summary>In the first stone that fits for each place.</summary>
    static void Dress(CreatureData creature)
    {
        foreach (var stone in User.Artifact.GetDatas(ArtifactPartType.All))
        {
            if (!creature.IsEmptySlot(stone.PartType) || !Logic.Artifact.Equipable(stone.PartType, creature) || (stone.Tribe != TribeType.None && stone.Tribe != creature.Tribe)) continue;
            stone.Equip(creature.Guid);
            creature.EquipArtifact(stone.PartType, stone.Guid);
        }
    }
}
