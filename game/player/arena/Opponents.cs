using KOL.Vantor.Table;
using Newtonsoft.Json.Linq;
using Vantor;

/// <summary>Invented players who live in the database, so that somebody waits in the arena from the first day on. Each is stronger than the one before.</summary>
static class Opponents
{
    // Their creatures by number, so that the teams stay as they are when the world gets more.
    static readonly (string Name, int[] Team)[] Rivals =
    [
        ("Pip", [10002, 10011]),
        ("Olla", [10011, 10026]),
        ("Tock", [10033, 10041, 10006]),
        ("Suri", [10002, 10041, 10024]),
        ("Bramwell", [10023, 10026, 10034, 10043]),
        ("Haneul", [10033, 10041, 10006, 10019]),
        ("Junia", [10002, 10011, 10024, 10032, 10035]),
        ("Moss", [10023, 10026, 10034, 10043, 10010]),
        ("Yuna", [10033, 10041, 10006, 10019, 10025]),
        ("Barnaby", [10002, 10011, 10024, 10032, 10043]),
        ("Isko", [10023, 10026, 10034, 10043, 10010]),
        ("Old Wren", [10033, 10041, 10006, 10019, 10025]),
    ];

    /// <summary>The ranking counts all creatures of a player, and these players have more than the team that they show.</summary>
    const int TeamsOwned = 10;

    /// <summary>One in each frame. Those whose score is out of date move in anew, or the ranking would stay as easy as it was on the first day.</summary>
    public static async Task MoveIn()
    {
        if (FirebaseManager.Instance.Default is not { } database) return;
        var scores = await database.RootReference.Child("scores").GetValueAsync();
        for (var i = 0; i < Rivals.Length; i++)
        {
            await Tasks.NextFrame();
            var (id, name) = (IdOf(i), Rivals[i].Name);
            var team = Team(i);
            var power = CombatPower.GetEnemyPower(team.Select(UnitInfo.Convert)) * TeamsOwned;
            if ((int?)scores.Child(id).Child("score").Value == power) continue;
            var save = JsonHelper.SerializeObject(Save(id, name, i, team));
            await Task.Run(() =>
            {
                database.Store.Write("users/" + id, new JObject { ["userId"] = id, ["nickname"] = name, ["lastUpdate"] = DateTimeOffset.UtcNow.ToUnixTimeMilliseconds(), ["userData"] = CompressUtility.Compress(save) });
                database.Store.Write("scores/" + id, new JObject { ["playerName"] = name, ["score"] = power });
            });
        }
    }

    static string IdOf(int i) => $"rival{i + 1:00}";

    /// <summary>From two young creatures to five that are nearly grown.</summary>
    static List<CreatureData> Team(int strength) => [.. Rivals[strength].Team.Select(number => Grown($"Creature_{number}", strength))];

    static CreatureData Grown(string key, int strength)
    {
        var creature = new CreatureData(key);
        creature.Start();
        creature.RankUp.SetLevel(1 + strength / 2);
        creature.Level.SetLevel(3 + strength * 5);
        creature.Ascend.SetLevel(strength / 4);
        return creature;
    }

    /// <summary>Everybody looks different.</summary>
    static Dictionary<SkinPart, string> Clothes(int number) => Table.TamerCostume.Values.Where(static costume => costume.slots is { Count: > 0 })
        .GroupBy(static costume => costume.part).ToDictionary(static part => part.Key, part => part.ElementAt(number * 5 % part.Count()).Key);

    /// <summary>No more of a save than a battle needs.</summary>
    static object Save(string id, string name, int strength, List<CreatureData> team) => new
    {
        UserAccount = new { UserId = id, Nickname = name, Level = 1 + strength * 2, m_UsingSkins = Clothes(strength) },
        UserStage = new { FieldLevel = 1, StageLevelHighest = 1 },
        UserCreature = new { m_CreatureDatas = team.ToDictionary(creature => creature.Guid), PetGuid = team[0].Guid },
        UserFormation = new { m_FormationDatas = new Dictionary<string, FormationData> { [ModeKey.Mode_003] = new(ModeKey.Mode_003, [.. team.Select((creature, place) => SlotInfo.Convert(place, creature))]) } },
    };
}
