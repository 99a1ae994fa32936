using KOL.Vantor.Table;

namespace Tests;

/// <summary>Somebody who presses whatever there is, twice, too early and in the wrong order, and ends the program in the middle. The robot has to be able to go on from there. ROBOT_SEEDS=20 ./test Clumsy plays more often.</summary>
public class ClumsyPlayerTests : WorldTests
{
    static readonly Key[] keys = [Key.W, Key.A, Key.S, Key.D, Key.Escape, Key.Escape];

    static int Seeds => int.TryParse(Environment.GetEnvironmentVariable("ROBOT_SEEDS"), out var seeds) ? seeds : 1;

    public static IEnumerable<TheoryDataRow<int, bool>> Seed => Enumerable.Range(0, Seeds).SelectMany(static seed => new[] { false, true }.Select(hasLessons => new TheoryDataRow<int, bool>(seed, hasLessons)));

    /// <summary>Among all that was pressed may be another language.</summary>
    public override void Dispose()
    {
        Localize.SetDefaultLanguage(SystemLanguage.English);
        Localize.Language = SystemLanguage.English;
        base.Dispose();
    }

    [Theory, MemberData(nameof(Seed))]
    public void NobodyGetsStuckByPressingEverything(int seed, bool hasLessons)
    {
        NewGame.Start(CreatureKey.Creature_10002, seed, hasLessons);
        var random = new Random(seed);
        while (User.Stage.FieldLevel < 3)
        {
            if (random.Next(4) == 0) NewGame.ComeBack(NewGame.IsInTheField);
            using var robot = new Robot(random.Next());
            for (var i = 0; i < 40; i++) Fumble(random);
            var until = Time.UnscaledNow + random.Next(5, 60);
            robot.PlayUntil(() => Time.UnscaledNow > until);
        }
    }

    static void Fumble(Random random)
    {
        if (random.Next(3) == 0)
        {
            var key = keys[random.Next(keys.Length)];
            Input.PressKey(key);
            for (var frames = random.Next(1, 30); frames > 0; frames--) Loop.RunFrame();
            Input.ReleaseKey(key);
            Loop.RunFrame();
            return;
        }
        var buttons = World.FindAll<Button>();
        if (buttons.Count == 0) return;
        var button = buttons[random.Next(buttons.Count)];
        for (var taps = random.Next(1, 4); taps > 0 && button != null; taps--) Hand.Tap(button);
        for (var frames = random.Next(0, 40); frames > 0; frames--) Loop.RunFrame();
    }
}
