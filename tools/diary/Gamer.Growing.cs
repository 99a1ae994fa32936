/*
 * Spends what the gamer owns on the growth of creatures and stones, the team first. Grow chooses
 * the team, raises and dresses each fighter, and then lets RaiseOthers, Polish and SellStones work
 * with what is left. Raise goes through juice, rank, form and skills; each step stops when
 * something is lacking, and most note it with Today.Miss. MayHave reads those wants and holds back
 * from others what the team or a pupil lacks, which is why the order of the calls matters. Savings
 * guards the gold for a fighter's next step, and MakeRoom keeps places free for newcomers.
 */
using KOL.Vantor.Table;

namespace Tools.Diary;

// How creatures and their stones grow.
sealed partial class Gamer
{
    const int CrystalsForOne = 10;
    /// <summary>
    /// MakeRoom starts to clear the camp when fewer places than it wants are left, but it reports
    /// failure only when there is none at all.
    /// </summary>
    const int SparePlaces = 3;

    void Grow()
    {
        ChooseTeam();
        foreach (var creature in Fighters) Today.Tell("team", $"{Localize.Get(Table.CreatureEvo.GetDataByAscend(creature.Key, 0).name)} in the team");
        if (!IsOpen(UnlockKey.Unlock_CreatureInfo)) return;
        // The loop walks a copy, because raising one creature can remove others from the camp.
        foreach (var creature in Fighters.ToList())
        {
            if (IsOpen(UnlockKey.Unlock_CreatureGrowth)) Raise(creature);
            Dress(creature);
        }
        if (IsOpen(UnlockKey.Unlock_CreatureGrowth)) RaiseOthers();
        if (IsOpen(UnlockKey.Unlock_RuneUpgrade)) Polish();
        // Comes after Dress: what the team has just put on has an owner by now and isn't counted
        // as spare.
        if (IsOpen(UnlockKey.Unlock_RuneSell)) SellStones();
    }

    /// <summary>With what the team leaves: whoever may come into it next, new forms for friends, and then everybody who stays. On an evening without anything new the forms come first.</summary>
    void RaiseOthers()
    {
        if (Today.IsDull) ChangeForms();
        // Sets for whom wants are noted from here on. MayHave tells the team's wants from those of
        // the pupils, so the pupils must not speak with the team's voice.
        Today.Hears = Voice.Pupil;
        foreach (var pupil in Pupils) Raise(pupil);
        ChangeForms();
        // The bench gets juice, medals and books only when no fighter can gain another level.
        if (Fighters.All(static creature => creature.Level.IsMaxLevel()))
            foreach (var creature in Benched.ToList()) Raise(creature);
        Today.Hears = Voice.Team;
    }

    void ChangeForms()
    {
        // This remains set on return, so the bench in RaiseOthers is raised under it, too, until
        // the voice goes back to the team there.
        Today.Hears = Voice.Nobody;
        foreach (var creature in Others.Where(HasFormsToCome).ToList()) Ascend(creature);
    }

    void Raise(CreatureData creature)
    {
        Feed(creature);
        RankUp(creature);
        Ascend(creature);
        Teach(creature);
    }

    /// <summary>Its own juice first.</summary>
    void Feed(CreatureData creature)
    {
        var role = creature.TableCreatureData.role;
        var glasses = 0;
        // True sorts above false, so juice that matches the role is drunk before any other. Each
        // glass costs one juice and gold, and the loop ends at the highest level or when either
        // runs out.
        foreach (var juice in GrowthUtility.LevelUp.levelUpCurrency.Values.OrderByDescending(juice => GrowthUtility.LevelUp.IsMatchExpPotion(juice, role)))
            while (!creature.Level.IsMaxLevel() && User.Currency.GetValue(juice) > 0 && Pay(RSN.CreatureLvUp, new Price(juice, 1), new Price(CurrencyKey.Currency_Gold, Table.Define.EXPDRINK_GOLD_COST)))
            {
                creature.Level.AddXp(GrowthUtility.LevelUp.CalcExp(new GrowthCurrencyData(Table.Currency.GetData(juice)), role));
                glasses++;
            }
        // A meal takes the same time however many glasses it has. The juice is noted as missing
        // only if not a single glass was drunk and there are still levels to gain.
        if (glasses > 0) Pass(Menu);
        else if (!creature.Level.IsMaxLevel()) Today.Miss(GrowthUtility.LevelUp.levelUpCurrency[role]);
    }

    /// <summary>With medals, or with others of the same rank.</summary>
    void RankUp(CreatureData creature)
    {
        if (!creature.RankUp.CanLevelUp() || !MayHave(creature, creature.RankUp.Data.currencyKey)) return;
        var rank = creature.RankUp.Data;
        var medals = Math.Min(User.Currency.GetValue(rank.currencyKey), rank.needAmount);
        // Creatures fill the gap that the medals leave: if 5 are needed and 3 medals are there,
        // two spare ones of the same rank are given. The list is fixed here, before any of them is
        // removed.
        var others = Spare.Where(other => other.RankUp.Level == creature.RankUp.Level).Reverse().Take(rank.needAmount - medals).ToList();
        if (medals + others.Count < rank.needAmount)
        {
            Today.Miss(rank.currencyKey);
            var best = Table.CreatureRank.GetLastCurrencyData();
            // The way out when medals and spare creatures don't suffice: one of the last rank
            // currency replaces them all. It is kept for fighters and pupils.
            if (User.Currency.GetValue(best) == 0 || !Fighters.Concat(Pupils).Contains(creature) || !Pay(RSN.CreatureRankUp, new Price(CurrencyKey.Currency_Gold, rank.cost), new Price(best, 1))) return;
            Logic.Creature.FeastRankUp(creature);
            Finish(creature);
            return;
        }
        // Paid before the others are removed, so that a lack of gold costs no creature.
        if (!Pay(RSN.CreatureRankUp, new Price(CurrencyKey.Currency_Gold, rank.cost), new Price(rank.currencyKey, medals))) return;
        foreach (var other in others) CreatureUtility.RemoveCreature(other.Guid);
        Logic.Creature.RankUp(creature, 1);
        Finish(creature);
    }

    /// <summary>What the team lacks isn't for others, unless a quest asks for them, and what the pupil lacks isn't for the rest.</summary>
    bool MayHave(CreatureData creature, string currency) =>
        Fighters.Contains(creature) || Favourites.Contains(creature) || !Today.IsWanted(currency, Voice.Team) && (Today.IsDull || Pupils.Contains(creature) || !Today.IsWanted(currency, Voice.Pupil));

    void Finish(CreatureData creature)
    {
        Today.Tell("rank", $"rank {creature.RankUp.Level}");
        Pass(Menu);
        // A new rank can raise the highest level, so there may be room for juice that was of no
        // use a moment ago.
        Feed(creature);
    }

    void Ascend(CreatureData creature)
    {
        while (creature.Ascend.CanLevelUp())
        {
            var prices = creature.Ascend.GetAscendPrice(creature.Ascend.Level, creature.TableCreatureData.role);
            // All or nothing: if one of the currencies is held back for somebody else, none is
            // mixed or paid.
            if (!prices.All(price => MayHave(creature, price.currencyKey))) return;
            foreach (var price in prices) Mix(price);
            if (!Pay(RSN.CreatureAscend, prices)) return;
            // Not every step changes the look. The form is kept from before, so that only a real
            // change becomes news.
            var form = creature.TableCreatureEvoData;
            Logic.Creature.AscendUp(creature, 1);
            if (creature.TableCreatureEvoData != form) Today.Tell(creature.Key, Localize.Get(creature.TableCreatureEvoData.name));
            Pass(Menu);
        }
    }

    /// <summary>Ten crystals make one of the next grade, if there are more than the next newcomer will need.</summary>
    void Mix(Price wanted)
    {
        // The recipe leads from the lower grade to the higher. If nothing can be mixed into the
        // wanted one, the key of the default pair is null and there is nothing to do.
        if (GrowthUtility.Ascend.recipe.FirstOrDefault(pair => pair.Value == wanted.currencyKey).Key is not { } from) return;
        // The lesser of what is missing and what the lower grade yields above its provisions:
        // wanted 5 with 2 in hand leaves 3, but 47 crystals with 20 kept back make only 2.
        var missing = Math.Min(wanted.price - User.Currency.GetValue(wanted.currencyKey), (User.Currency.GetValue(from) - Page.Provisions[from]) / CrystalsForOne);
        missing = Math.Min(missing, (User.Currency.Gold - Savings()) / GrowthUtility.Ascend.Costs[wanted.currencyKey]);
        // Zero or less when enough is there already, when the lower grade is at or below its
        // provisions, or when the savings need the gold.
        if (missing <= 0) return;
        if (Pay(RSN.PotionMixer, new Price(from, missing * CrystalsForOne), new Price(CurrencyKey.Currency_Gold, missing * GrowthUtility.Ascend.Costs[wanted.currencyKey])))
            RewardManager.Instance.ClearRewards().AddReward(RewardData.Create(Table.Item.Convert(wanted.currencyKey), missing)).Receive(RSN.PotionMixer, "");
    }

    /// <summary>Books that are just good enough, and others of its kind.</summary>
    void Teach(CreatureData creature)
    {
        var price = new Price(CurrencyKey.Currency_Gold, creature.TableRarityData.skillRankUpCost);
        while (creature.CanAnySkillLevelUp())
        {
            var book = ScrollSortingSkillUp.SkilItemKeys.FirstOrDefault(key => ScrollSortingSkillUp.CanTeach(key, creature));
            // Looked for anew in each round, since the last twin is used up by then. Fighters are
            // never taken for this.
            var twin = User.Creature.CachedCreatureDatas.Except(Fighters).FirstOrDefault(other => other.Key == creature.Key && other != creature);
            if (book is null && twin is null)
            {
                // Notes the first book that is rare enough for the creature, or the last in the
                // list if none is, so First finds one in any case.
                Today.Miss(ScrollSortingSkillUp.SkilItemKeys.First(key => Table.Item.GetConvertData(key).rarity >= creature.Rarity || key == ScrollSortingSkillUp.SkilItemKeys[^1]));
                return;
            }
            // A twin goes before a book and needs no leave, only the gold; a book has to pass
            // MayHave.
            if (twin is null && !MayHave(creature, book!)) return;
            if (!Pay(RSN.CreatureSkillUp, twin is null ? [price, new Price(book, 1)] : [price])) return;
            if (twin is not null) CreatureUtility.RemoveCreature(twin.Guid);
            Logic.Creature.SkillUp(creature, 1);
            Pass(Menu);
        }
    }

    /// <summary>Evenly, with what growth leaves.</summary>
    void Polish()
    {
        var tries = 0;
        // The cheapest upgrade is sought again after each try, which keeps the stones close
        // together. It ends after 40 tries, when all are at their highest level, or when the next
        // would touch the savings.
        while (tries < 40 && Fighters.SelectMany(static creature => creature.equipArtifacts.Values).Select(User.Artifact.GetData).Where(static stone => !stone.IsMaxLevel()).MinBy(static stone => stone.GetUpgradePrice().price) is { } next
            && next.GetUpgradePrice().price + Savings() <= User.Currency.Gold)
        {
            Logic.Artifact.TryUpgrade(next);
            tries++;
        }
        if (tries > 0) Pass(Menu + tries);
    }

    void SellStones()
    {
        // The 20 best stones without an owner are kept, and it takes 10 more to make a sale
        // worthwhile: with 29 nothing happens, with 30 the worst 10 go.
        var spare = User.Artifact.GetDatas(ArtifactPartType.All).Where(static stone => !stone.HasOwner()).OrderByDescending(Worth).Skip(20).ToList();
        if (spare.Count < 10) return;
        Logic.Artifact.OnSelling(spare.ConvertAll(static stone => stone.Guid));
        Pass(Menu);
    }

    /// <summary>The gold for which somebody waits who has all else for the next step: stones and eggs come later.</summary>
    int Savings() => Fighters.SelectMany(GoldForNextSteps).Where(gold => gold <= Today.SoonEarned).DefaultIfEmpty(0).Min();

    static IEnumerable<int> GoldForNextSteps(CreatureData creature)
    {
        // Counts only when medals alone suffice, so that gold is all that is lacking.
        if (creature.RankUp.CanLevelUp() && User.Currency.GetValue(creature.RankUp.Data.currencyKey) >= creature.RankUp.Data.needAmount) yield return creature.RankUp.Data.cost;
        if (!creature.Ascend.CanLevelUp()) yield break;
        var gold = 0;
        foreach (var price in creature.Ascend.GetAscendPrice(creature.Ascend.Level, creature.TableCreatureData.role))
            if (price.price - User.Currency.GetValue(price.currencyKey) is > 0 and var missing)
            {
                // Saving makes no sense where gold alone can't finish the step. With 3 missing, 30
                // of the lower grade must be there; at 100 gold each that adds 300 to the sum.
                if (GrowthUtility.Ascend.recipe.FirstOrDefault(pair => pair.Value == price.currencyKey).Key is not { } from || User.Currency.GetValue(from) < missing * CrystalsForOne) yield break;
                gold += missing * GrowthUtility.Ascend.Costs[price.currencyKey];
            }
        yield return gold;
    }

    /// <summary>Whoever stays in nobody's way becomes food, or the camp grows.</summary>
    bool MakeRoom()
    {
        if (!CreatureUtility.HasMaxCreature(SparePlaces)) return true;
        // At most six are fed in one go. Who eats is decided for each anew, fighters first, since
        // the last meal may have filled somebody up.
        foreach (var other in Spare.Reverse().Take(SparePlaces * 2).ToList())
            if (Fighters.Concat(Benched).FirstOrDefault(static creature => !creature.Level.IsMaxLevel()) is { } eater)
            {
                var food = CreatureShortData.Convert(other);
                if (!Pay(RSN.CreatureLvUp, new Price(CurrencyKey.Currency_Gold, GrowthUtility.LevelUp.CalcCost(food)))) break;
                // What the food is worth is worked out before the creature is removed, and the
                // gold is paid before that, so a failed payment ends the feeding without a loss.
                var exp = GrowthUtility.LevelUp.CalcExp(food, eater.TableCreatureData.role);
                CreatureUtility.RemoveCreature(other.Guid);
                eater.Level.AddXp(exp);
            }
        if (!CreatureUtility.HasMaxCreature(SparePlaces)) return true;
        var row = Table.CreatureSlot.GetData(User.Creature.slotStep);
        // Places are bought only if the table has a further step; the price is that of the present
        // one.
        if (Table.CreatureSlot.GetData(User.Creature.slotStep + 1) is not null && Pay(RSN.AddCreatureSlot, new Price(CurrencyKey.Currency_Gold, row.goldCost))) User.Creature.UpgradeSlot();
        return !CreatureUtility.HasMaxCreature(0);
    }
}
