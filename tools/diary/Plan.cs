using KOL.Vantor.Table;
using Tools.Battles;

namespace Tools.Diary;

/// <summary>
/// Lets the story last as long as it should: each match waits for its evening, and is then made as hard as the team of that
/// evening can just do. What it found goes into EnemyStatField.
/// </summary>
sealed class Plan
{
    /// <summary>On which evening, counted from 0, a field should be reached. The first ones stay as they are.</summary>
    static readonly (int Field, float Evening)[] course = [(10, 2), (29, 14), (34, 26)];

    const int Fights = 16, Most = 12, Steps = 6;
    /// <summary>So much weaker than somebody against whom it is an even match: on that evening one wins, the evening before perhaps.</summary>
    const float Ease = 0.95f;

    readonly Dictionary<string, float> found = [];

    static bool Contains(TableFieldStageData stage) => stage.campaignLevel >= course[0].Field;

    public static bool IsTooEarly(TableFieldStageData stage, float evening)
    {
        if (!Contains(stage)) return false;
        var (from, to) = course.Zip(course.Skip(1)).First(leg => stage.campaignLevel < leg.Second.Field || leg.Second == course[^1]);
        return evening < from.Evening + (to.Evening - from.Evening) * (stage.campaignLevel - from.Field) / (to.Field - from.Field);
    }

    /// <summary>What the opponents have to get on top of their own stats.</summary>
    public StatModifiers<StatType>? Measure(TableFieldStageData stage)
    {
        if (!Contains(stage)) return null;
        if (found.TryGetValue(stage.Key, out var strength)) return Times(strength);
        var (low, high) = (MathF.Log(0.4f), MathF.Log(10));
        for (var step = 0; step < Steps; step++)
        {
            var middle = (low + high) / 2;
            if (WinsMost(stage, MathF.Exp(middle))) low = middle;
            else high = middle;
        }
        found[stage.Key] = strength = MathF.Exp(low) * Ease;
        Console.Error.WriteLine(FormattableString.Invariant($"{stage.statKey},{strength - 1:0.00},{stage.Key},{Gamer.Power}"));
        return Times(strength);
    }

    static bool WinsMost(TableFieldStageData stage, float strength) =>
        Enumerable.Range(0, Fights).Count(seed => Arena.Run(() => Bout.Begin(Gamer.Team.SlotList, stage.CreateSlotInfos(), Times(strength)), seed).Winner == Team.Player1) >= Most;

    static StatModifiers<StatType> Times(float strength)
    {
        var modifier = new StatModifier(strength - 1, StatModType.Mul, StatSource.Campaign);
        return new() { { StatType.HealthPoint, modifier }, { StatType.AttackDamage, modifier } };
    }
}
