using KOL.Vantor.Table;
using Tools.Battles;

namespace Tools.Diary;

// The way through the fields, and the dungeons beside it.
sealed partial class Gamer
{
    /// <summary>So much stronger it has to be before it tries again where it lost.</summary>
    const float Stronger = 1.08f;

    /// <summary>How strong the team was when it last lost there.</summary>
    readonly Dictionary<string, int> defeats = [];
    readonly Dictionary<string, int> visits = [];
    float lastFight;

    static FormationData Team => User.Formation.Get(ModeType.Campaign, null);

    public static int Power => Team.SlotList.Sum(static slot => CombatPower.GetCreaturePower(User.Creature.GetCreatureData(slot.unitInfo.guid)));

    static List<FieldObjectData> People()
    {
        var map = Assets.Load<FMData>("MapData/" + User.Stage.TableFieldData.mapData)!;
        foreach (var placed in map.fieldObjects)
            if (User.Field.GetFieldObjectData(placed.fieldObjectKey) is null) User.Field.AddFieldObjectData(placed.fieldObjectKey).Start();
        return [.. map.fieldObjects.Select(static placed => User.Field.GetFieldObjectData(placed.fieldObjectKey)).Where(static found => User.Field.IsAwake(found.Data))];
    }

    /// <summary>To whoever is next, or over the platform to the next field.</summary>
    bool GoOn()
    {
        var people = People();
        if (people.Find(static somebody => somebody.Data.progress == User.Field.FieldProgress && somebody.ObjectType == ObjectiveType.Npc) is { } next)
            return next.FunctionType == ObjectiveFunctionType.Battle ? Challenge(next) : TalkTo(next);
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
        if (!Dares(stage.Key))
        {
            Today.Wall = Localize.Get(Table.Npc.GetData(opponent.Data.npcKey).name);
            return false;
        }
        Pass(Walk + Talk);
        var won = Fight(stage, () => Bout.Begin(Team.SlotList, stage.CreateSlotInfos(), stage.StatModifiers), RSN.FieldBattle);
        TaskManager.Instance.ReportFieldBattle();
        if (!won) return true;
        User.Field.ClearStage(stage.Key);
        User.Field.ResolveProgress(opponent.Data);
        if (opponent.IsBattleCreature) ThrowNets(opponent.Data.creatureKey);
        return true;
    }

    /// <summary>The one that was visited least, on the highest level that the team can do.</summary>
    bool Delve()
    {
        foreach (var dungeon in Table.Dungeon.Values.OrderBy(dungeon => visits.GetValueOrDefault(dungeon.Key)))
        {
            var progress = User.Dungeon.GetDungeonData(dungeon.Key);
            if (!IsOpen(dungeon.unlockKey) || !progress.IsOpen()) continue;
            if (Table.DungeonStage.GetData(dungeon.Key, progress.Level + 1) is { } next && Dares(next.Key)) return Enter(dungeon, next);
            if (progress.Level > 0) return Enter(dungeon, Table.DungeonStage.GetData(dungeon.Key, progress.Level));
        }
        return false;
    }

    bool Enter(TableDungeonData dungeon, TableDungeonStageData stage)
    {
        if (!Pay(dungeon.reason, stage.GetEnterPrice(false))) return false;
        visits[dungeon.Key] = visits.GetValueOrDefault(dungeon.Key) + 1;
        var isNew = !User.Dungeon.GetDungeonData(dungeon.Key).IsCleared(stage.level);
        User.Dungeon.SetLastStage(dungeon.Key, stage.level);
        if (!Fight(stage, () => Bout.Begin(Team.SlotList, stage), dungeon.reason)) return true;
        Logic.MultiBattle.RecordClearIfVictory(true, false, dungeon, stage, lastFight);
        if (isNew) Today.Tell(dungeon.Key, $"{Localize.Get(dungeon.name)} {stage.level}");
        return true;
    }

    bool Dares(string stage) => Power >= defeats.GetValueOrDefault(stage) * Stronger;

    /// <summary>And what it brings, as the result screen would give it.</summary>
    bool Fight(IPvEStageData stage, Func<Bout> begin, RSN reason)
    {
        Tidy();
        var outcome = Arena.Run(begin, seed * 10_000 + fights++);
        lastFight = outcome.Seconds;
        var won = outcome.Winner == global::Team.Player1 && lastFight < Table.Define.MODE_STAGE_BOSS_LIMIT_TIME;
        Pass(lastFight + Around);
        if (won) Today.Wins++;
        else
        {
            Today.Losses++;
            defeats[stage.Key] = Power;
        }
        var level = User.Account.Level;
        var rewards = RewardManager.Instance.Merge(stage.GetRewardDatas(won, attempt: 1));
        RewardManager.Instance.UnpackAll(rewards);
        Logic.Dungeon.RecvPvERewards(rewards, stage, Team.SlotInfos, won, false, reason);
        if (User.Account.Level > level)
            foreach (var content in Table.Unlock.Values.Where(content => content.unlockLevel == User.Account.Level && content.nameLocalize is { Length: > 0 })) Today.TellOfMenu(Localize.Get(content.nameLocalize));
        return won;
    }
}
