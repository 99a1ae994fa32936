using Vantor;

namespace Tests;

/// <summary>The whole game, started as the program starts it.</summary>
static class NewGame
{
    /// <summary>A new player in the first field, with the creature that was chosen.</summary>
    /// <param name="hasLessons">Off, the player has been shown everything.</param>
    public static void Start(string creature, int seed, bool hasLessons = false)
    {
        Prepare();
        User.Creature.SetPetGuid(User.Creature.Add(creature).Guid);
        if (!hasLessons) foreach (var topic in Table.Tutorial.Values.Select(static step => step.tutorialType).Distinct()) User.Tutorial.Complete(topic);
        User.Save();
        GoOn(seed);
    }

    /// <summary>A player in the first field whose strong creatures stand in a team already, in this order.</summary>
    public static void StartWithTeam(ModeType mode, string group, params string[] creatures)
    {
        Prepare();
        foreach (var (place, key) in creatures.Index())
        {
            var creature = User.Creature.Add(key);
            creature.RankUp.SetLevel(5);
            creature.Level.SetLevel(50);
            User.Formation.TryDeploy(mode, group, SlotInfo.Convert(place, creature));
        }
        User.Tutorial.Complete();
        User.Save();
        GoOn();
    }

    /// <summary>With the save that is there, to the field.</summary>
    public static void GoOn(int seed = 1) => Open(IsInTheField, seed);

    public static bool IsInTheField() => GameManager.Instance?.GetState<FieldState>() is not null;

    /// <summary>Somebody who opens the game for the first time: the story begins.</summary>
    public static void Begin(int seed)
    {
        Prepare();
        Open(static () => World.Find<UIProloguePanel>() is not null, seed);
    }

    /// <summary>Quits, and opens the program once more.</summary>
    public static void ComeBack(Func<bool> until)
    {
        Loop.Quit();
        Loop.RunFrame();
        Loop.Start();
        // Another program would know nobody, and nobody would listen.
        FieldActorManager.Instance.ClearActors();
        EventManager.Clear();
        Open(until, seed: 1);
    }

    static void Prepare()
    {
        Preferences.DeleteAll();
        FixedDateTime.ResetOffset();
        FixedDateTime.Timestamp = new DateTimeOffset(2026, 8, 31, 8, 0, 0, TimeSpan.Zero).ToUnixTimeMilliseconds();
        UtilRandom.Initialize();
        FieldActorManager.Instance.ClearActors();
        Logic.MultiBattle.EndMultiBattle();
        NewPlayer.Begin();
    }

    static void Open(Func<bool> until, int seed)
    {
        App.Begin();
        // It is opened on another thread, which may be slow to come: as long the game's clock stands still.
        for (var opening = FirebaseManager.Instance.InitializeAsync(); !opening.IsCompleted; Thread.Sleep(1)) Loop.RunFrame(0);
        for (var left = 3000; !until(); left--)
        {
            Assert.True(left > 0, "The game does not start.");
            Loop.RunFrame();
            Thread.Sleep(1);
        }
        // Only now: how long the start takes is different each time.
        UtilRandom.Seed = seed;
        RandomSource.Global.Seed((ulong)seed);
    }

    /// <summary>A match of the first field begins at once, with the creatures that are there.</summary>
    public static void Fight(string person)
    {
        var team = User.Formation.Get(ModeType.Campaign, null);
        if (!team.Any()) team.TryInsert(UnitInfo.Convert(User.Creature.CachedCreatureDatas[0]), out _);
        var opponent = FieldActorManager.Instance.Actors.First(actor => actor.Data.Key == person);
        GameManager.Instance.Transition(new BattleState(new GameCampaignBattleStateParameter(1, Table.FieldStage.GetData(opponent.Data.fieldStage).level, opponent)));
        WaitFor(static () => GameMode.InProgress);
    }

    /// <summary>Fights go by in long steps.</summary>
    public static void PlayUntil(Func<bool> done, int frames = 30_000)
    {
        for (; !done(); frames--)
        {
            Assert.True(frames > 0, $"Stuck: {UIPopupManager.Instance?.Current}, {GameMode.Current}");
            Loop.RunFrame(0.05f);
        }
    }

    /// <summary>For ten seconds at most.</summary>
    public static void WaitFor(Func<bool> what, [System.Runtime.CompilerServices.CallerArgumentExpression(nameof(what))] string name = null)
    {
        for (var left = 600; left > 0 && !what(); left--) Loop.RunFrame();
        Assert.True(what(), $"{name} does not come.");
    }
}
