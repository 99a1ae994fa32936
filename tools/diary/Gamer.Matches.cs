/*
 * Carries the evening's battles along two ways: GoOn follows the story's field to TalkTo or
 * Challenge, and Delve picks a dungeon level for Enter; Challenge and Enter both fight through
 * Fight. False from GoOn or Delve lets TakeTurn go on to its next choice, while a lost battle
 * still gives true, because it used up the turn. Losses go into defeats, and Dares compares them
 * with the team's present Power. Enter may put pupils into the formation that all of this shares,
 * so it calls ChooseTeam after the battle.
 */
using KOL.Vantor.Table;
using Tools.Battles;

namespace Tools.Diary;

// The way through the fields, and the dungeons beside it.
sealed partial class Gamer
{
    /// <summary>So much stronger it has to be before it tries again where it lost. Whoever bars the way is tried each evening.</summary>
    const float Stronger = 1.05f;

    /// <summary>How strong the team was when it last lost there.</summary>
    readonly Dictionary<string, int> defeats = [];
    /// <summary>
    /// Seconds of the latest battle: Fight writes it and Enter reads it right afterwards, before
    /// another battle can overwrite it.
    /// </summary>
    float lastFight;

    public static FormationData Team => User.Formation.Get(ModeType.Campaign, null);

    /// <summary>
    /// Added up anew at each read, so it follows the formation of that moment, pupils included.
    /// </summary>
    public static int Power => Team.SlotList.Sum(static slot => CombatPower.GetCreaturePower(User.Creature.GetCreatureData(slot.unitInfo.guid)));

    /// <summary>
    /// Objects without data get it first, because the list is built by looking each of them up
    /// again.
    /// </summary>
    static List<FieldObjectData> People()
    {
        var map = Assets.Load<FMData>("MapData/" + User.Stage.TableFieldData.mapData)!;
        foreach (var placed in map.fieldObjects)
            if (User.Field.GetFieldObjectData(placed.fieldObjectKey) is null) User.Field.AddFieldObjectData(placed.fieldObjectKey).Start();
        return [.. map.fieldObjects.Select(static placed => User.Field.GetFieldObjectData(placed.fieldObjectKey))];
    }

    /// <summary>To whoever is next, or over the platform to the next field.</summary>
    bool GoOn()
    {
        var people = People();
        if (people.Find(static somebody => somebody.Data.progress == User.Field.FieldProgress && somebody.ObjectType == ObjectiveType.Npc) is { } next)
            return next.FunctionType == ObjectiveFunctionType.Battle ? Challenge(next) : TalkTo(next);
        // Keys go in one by one until the platform is full or none is left. Those already put in
        // are not given back when it stays unfilled and GoOn returns false.
        while (User.Currency.FieldKey >= 1 && !User.Field.IsFillComplete())
        {
            User.Currency.FieldKey.Sub(1);
            User.Field.FilledFieldKey++;
        }
        if (User.Stage.IsLastField() || !User.Field.IsFillComplete()) return false;
        User.Stage.SetNextField();
        User.Field.ClearField();
        TaskManager.Instance.ReportFieldClear(User.Stage.FieldLevel);
        Today.Tell("field", $"field {User.Stage.FieldLevel}");
        Pass(Walk);
        return true;
    }

    bool TalkTo(FieldObjectData somebody)
    {
        Pass(Walk + Talk);
        User.Field.ResolveProgress(somebody.Data);
        return true;
    }

    bool Challenge(FieldObjectData opponent)
    {
        var stage = Table.FieldStage.GetData(opponent.Data.fieldStage);
        // The day as a fraction: with half of the hour left on day 3 this is 2.5, and at the start
        // of day 1 it is 0.
        if (Plan is not null && Plan.IsTooEarly(stage, Today.Day - left / Hour)) return false;
        var handicap = Plan?.Measure(stage) ?? stage.StatModifiers;
        // The first try of an evening needs no strength, since the stage isn't among today's
        // Rivals yet. A second one has to pass Dares, or the stage becomes the Wall, which
        // Page.Short compares with yesterday's.
        if (!Dares(stage.Key) && Today.Rivals.Contains(stage.Key))
        {
            Today.Wall = (stage.Key, Localize.Get(Table.Npc.GetData(opponent.Data.npcKey).name));
            return false;
        }
        Pass(Walk + Talk);
        Today.Rivals.Add(stage.Key);
        var won = Fight(stage, () => Bout.Begin(Team.SlotList, stage.CreateSlotInfos(), handicap), RSN.FieldBattle);
        TaskManager.Instance.ReportFieldBattle();
        if (!won)
        {
            defeats[stage.Key] = Power;
            return true;
        }
        User.Field.ClearStage(stage.Key);
        User.Field.ResolveProgress(opponent.Data);
        if (opponent.IsBattleCreature) ThrowNets(opponent.Data.creatureKey);
        return true;
    }

    /// <summary>The one that has what is needed and was visited least today, on the highest level that the team can do.</summary>
    bool Delve()
    {
        var known = Table.Dungeon.Values.Where(static dungeon => IsOpen(dungeon.unlockKey)).ToList();
        // Comes before the search, which asks IsOpenToday only afterwards and so can take in a
        // dungeon that was just opened.
        OpenAnother(known);
        // True sorts before false here, so useful dungeons come first and the fewest visits decide
        // among them. Levels are tried from one above the reached one downwards, skipping those
        // without a stage.
        foreach (var dungeon in known.Where(IsOpenToday).OrderByDescending(dungeon => dungeon.group == DungeonGroup.Rune || LackingIn(dungeon).Any() || IsAskedFor(dungeon)).ThenBy(dungeon => Today.Visits.GetValueOrDefault(dungeon.Key)))
            for (var level = User.Dungeon.GetDungeonData(dungeon.Key).Level + 1; level > 0; level--)
                if (Table.DungeonStage.GetData(dungeon.Key, level) is { } stage && Dares(stage.Key)) return Enter(dungeon, stage);
        return false;
    }

    /// <summary>For gems, when it has something that none of today's has.</summary>
    void OpenAnother(List<TableDungeonData> known)
    {
        var price = new Price(CurrencyKey.Currency_Gem, Table.Define.DUNGEON_FORCE_OPEN_COST);
        var here = known.Where(IsOpenToday).SelectMany(LackingIn).ToHashSet();
        // CanSpare is asked before Pay, so no gems go unless both a useful closed dungeon and
        // enough to spare are there.
        if (known.Find(dungeon => !IsOpenToday(dungeon) && LackingIn(dungeon).Except(here).Any()) is { } closed && CanSpare(price) && Pay(closed.reason, price))
            User.Dungeon.GetDungeonData(closed.Key).ForceOpen();
    }

    static bool IsAskedFor(TableDungeonData dungeon) =>
        Asked(TaskType.DungeonClear).Any(quest => quest.ConditionInfos.Any(condition => condition.Type == TaskConditionType.DungeonType && condition.Value == dungeon.type.ToString()));

    static bool IsOpenToday(TableDungeonData dungeon) => User.Dungeon.GetDungeonData(dungeon.Key).IsOpen();

    /// <summary>
    /// A dungeon still at level 0 is judged by the drops of level 1.
    /// </summary>
    IEnumerable<string> LackingIn(TableDungeonData dungeon) =>
        Table.DungeonStage.GetData(dungeon.Key, Math.Max(1, User.Dungeon.GetDungeonData(dungeon.Key).Level)).dropItems.Select(static item => Table.Item.GetData(item).typeKey).Where(Today.IsWanted);

    bool Enter(TableDungeonData dungeon, TableDungeonStageData stage)
    {
        // Paying comes first: when it fails, neither the visit nor the last stage is noted.
        if (!Pay(dungeon.reason, stage.GetEnterPrice(false))) return false;
        Today.Visits[dungeon.Key] = Today.Visits.GetValueOrDefault(dungeon.Key) + 1;
        var isNew = !User.Dungeon.GetDungeonData(dungeon.Key).IsCleared(stage.level);
        User.Dungeon.SetLastStage(dungeon.Key, stage.level);
        // Pupils come along only to levels cleared before. A defeat with them costs one guest and
        // leaves defeats alone, so the level stays open to a team with fewer pupils.
        var withPupils = !isNew && TakePupilsAlong();
        var won = Fight(stage, () => Bout.Begin(Team.SlotList, stage), dungeon.reason);
        // Has to come before the defeat is noted, or Power would be that of a formation other than
        // the usual one.
        ChooseTeam();
        if (!won)
        {
            if (withPupils) guests--;
            else defeats[stage.Key] = Power;
            return true;
        }
        Logic.MultiBattle.RecordClearIfVictory(true, false, dungeon, stage, lastFight);
        if (isNew) Today.Tell(dungeon.Key, $"{Localize.Get(dungeon.name)} {stage.level}");
        return true;
    }

    /// <summary>
    /// After a defeat at 1000 it takes about 1050. A stage without a defeat counts as 0 and passes.
    /// </summary>
    bool Dares(string stage) => Power >= defeats.GetValueOrDefault(stage) * Stronger;

    /// <summary>And what it brings, as the result screen would give it.</summary>
    bool Fight(IPvEStageData stage, Func<Bout> begin, RSN reason)
    {
        Tidy();
        // Gives each battle its own number, so a run can be repeated: seed 3 and the eighth battle
        // make 30007.
        var outcome = Arena.Run(begin, seed * 10_000 + fights++);
        lastFight = outcome.Seconds;
        // A victory that takes as long as the limit or longer counts as a defeat, for rewards and
        // tallies too.
        var won = outcome.Winner == global::Team.Player1 && lastFight < Table.Define.MODE_STAGE_BOSS_LIMIT_TIME;
        Pass(lastFight + Around);
        if (won) Today.Wins++;
        else Today.Losses++;
        // Read before the rewards arrive, since they can raise it.
        var level = User.Account.Level;
        var rewards = RewardManager.Instance.Merge(stage.GetRewardDatas(won, attempt: 1));
        RewardManager.Instance.UnpackAll(rewards);
        Logic.Dungeon.RecvPvERewards(rewards, stage, Team.SlotInfos, won, false, reason);
        if (User.Account.Level > level)
            foreach (var content in Table.Unlock.Values.Where(content => content.unlockLevel == User.Account.Level && content.nameLocalize is { Length: > 0 })) Today.TellOfMenu(Localize.Get(content.nameLocalize));
        return won;
    }
}
