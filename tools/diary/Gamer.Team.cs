namespace Tools.Diary;

// Who fights, who comes next, and who makes somebody else stronger.
sealed partial class Gamer
{
    /// <summary>So many are kept besides the team and those who have grown up.</summary>
    const int Bench = 5;
    const int SameRole = 2;
    const int MostGuests = 3;
    const int PartOfSet = 5;

    /// <summary>Somebody new has to be so much stronger than one of the team: moving stones costs gold.</summary>
    const float Loyalty = 1.05f;

    /// <summary>So many learn in the place of the weakest fighters, as long as the others win: one less after each defeat, one more each evening.</summary>
    int guests = 1;

    public static IEnumerable<CreatureData> Fighters => Team.SlotList.Select(static slot => User.Creature.GetCreatureData(slot.unitInfo.guid));

    /// <summary>The strongest five, but no more than two who do the same, and one who attacks.</summary>
    static void ChooseTeam()
    {
        var known = Fighters.ToHashSet();
        var strongest = User.Creature.CachedCreatureDatas.OrderByDescending(creature => Strength(creature) * (known.Contains(creature) ? Loyalty : 1)).ToList();
        var varied = strongest.GroupBy(static creature => creature.TableCreatureData.role).SelectMany(static role => role.Take(SameRole)).ToList();
        var attacker = strongest.Find(static creature => creature.TableCreatureData.role == RoleType.Attack);
        Send(strongest.OrderByDescending(creature => creature == attacker).ThenByDescending(varied.Contains).Take(FormationData.MAX_SLOT));
    }

    /// <summary>Those who can take most stand in front.</summary>
    static void Send(IEnumerable<CreatureData> creatures)
    {
        var ordered = creatures.OrderByDescending(static creature => Tools.Battles.Fighters.Sturdiness(creature.BaseStat)).ToList();
        var team = Team;
        if (ordered.Select(static creature => creature.Guid).SequenceEqual(team.SlotList.Select(static slot => slot.unitInfo.guid))) return;
        team.RemoveAll();
        foreach (var creature in ordered) team.TryInsert(UnitInfo.Convert(creature), out _);
    }

    /// <summary>Without its stones, which anybody can wear.</summary>
    static int Strength(CreatureData creature) => CombatPower.GetEnemyPower([UnitInfo.Convert(creature) with { artifacts = null }]);

    /// <summary>Whom quests ask for, and the rarest of the others in each role when the team itself can't learn any more.</summary>
    static List<CreatureData> Pupils => Fighters.All(static creature => creature.Level.IsMaxLevel())
        ? [.. Favourites.Union(Others.Where(static creature => !IsGrownUp(creature)).DistinctBy(static creature => creature.TableCreatureData.role))]
        : [.. Favourites];

    /// <summary>The rarest of each tribe of which a quest wants to see somebody grown.</summary>
    static IEnumerable<CreatureData> Favourites => Asked(TaskType.CreatureAscend).Concat(Asked(TaskType.CreatureRankUp)).SelectMany(static quest => quest.ConditionInfos)
        .Where(static condition => condition.Type == TaskConditionType.CreatureTribeType).Select(static condition => Others.FirstOrDefault(creature => creature.Tribe.ToString() == condition.Value)).OfType<CreatureData>();

    /// <summary>Into a dungeon that the team knows. False when nobody has anything to learn there.</summary>
    bool TakePupilsAlong()
    {
        var pupils = Pupils.FindAll(static creature => !creature.Level.IsMaxLevel()).Take(guests).ToList();
        Send(Fighters.OrderByDescending(Strength).SkipLast(pupils.Count).Concat(pupils));
        return pupils.Count > 0;
    }

    static bool IsGrownUp(CreatureData creature) => creature.Level.IsMaxLevel() && creature.RankUp.IsMaxLevel() && !creature.Ascend.CanLevelUp() && !creature.CanAnySkillLevelUp();

    /// <summary>The rarest of the others, who may come into the team when they have grown.</summary>
    static IEnumerable<CreatureData> Benched => Others.Where(static creature => !IsGrownUp(creature)).Take(Bench);

    static IEnumerable<CreatureData> Spare => Others.Except(Benched).Where(static creature => !creature.IsLock && !IsGrownUp(creature) && !HasFormsToCome(creature));

    /// <summary>Forms that nobody has seen yet are worth growing the best of a kind.</summary>
    static bool HasFormsToCome(CreatureData creature) => !creature.TableCreatureEvoData.IsMaxEvo
        && User.Creature.CachedCreatureDatas.Where(other => other.Key == creature.Key).MaxBy(static other => (other.Ascend.Level, other.Level.Level)) == creature;

    static IEnumerable<CreatureData> Others => User.Creature.CachedCreatureDatas.Except(Fighters)
        .OrderByDescending(static creature => creature.Rarity).ThenByDescending(CombatPower.GetCreaturePower);

    /// <summary>The best that no fighter wears. What has to come off somebody for it has its price.</summary>
    void Dress(CreatureData creature)
    {
        foreach (var part in Logic.Artifact.equipParts.Where(part => Logic.Artifact.Equipable(part, creature)))
        {
            var worn = User.Artifact.GetData(creature.GetArtifactGuid(part));
            var best = User.Artifact.GetDatas(part).Where(stone => (stone.Tribe is TribeType.None || stone.Tribe == creature.Tribe) && !IsWornInTeam(stone) && Pays(stone)).MaxBy(stone => Worth(stone, creature));
            if (best is null || worn is not null && Worth(best, creature) <= Worth(worn, creature)) continue;
            if (InTheWay(best) is { Length: > 0 } stones) Logic.Artifact.TakeOff(stones, null, null);
            Logic.Artifact.Equip(creature, best);
            if (best.Rank > 1) Today.Tell("stone", $"stones of rank {best.Rank}");
            if (best.Rarity >= Rarity.Epic) Today.Tell("rare stone", $"{Localize.Get(best.TableRarityData.name)} stones");
            Pass(Menu);

            ArtifactData[] InTheWay(ArtifactData stone) => [.. new[] { worn, stone }.OfType<ArtifactData>().Where(static stone => stone.HasOwner())];
            bool Pays(ArtifactData stone) => InTheWay(stone) is { Length: 0 } || Logic.Artifact.ArtifactsUnequipCost(InTheWay(stone)).price + Savings() <= User.Currency.Gold;
        }
    }

    static bool IsWornInTeam(ArtifactData stone) => Fighters.Any(fighter => fighter.Guid == stone.ownerGuid);

    /// <summary>Those of a set are better together.</summary>
    static int Worth(ArtifactData stone, CreatureData wearer) => Worth(stone) + (stone.Sets is not ArtifactSetType.NONE
        && wearer.equipArtifacts.Any(worn => worn.Key != stone.PartType && User.Artifact.GetData(worn.Value).CategoryKey == stone.CategoryKey) ? PartOfSet : 0);

    static int Worth(ArtifactData stone) => stone.Rank * 10 + (int)stone.Rarity * 4 + stone.Level;
}
