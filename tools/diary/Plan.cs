using KOL.Vantor.Table;
using Tools.Battles;

namespace Tools.Diary;

/// <summary>
/// Lets the story last as long as it should: each match waits for its evening, and is then made as hard as the team of that
/// evening can just do. What it found goes into EnemyStatField.
/// </summary>
sealed class Plan
{
    /// <summary>The first fields stay as they are. The others are spread evenly over these evenings, counted from 0.</summary>
    const int FirstField = 10;
    const float Begin = 2, End = 16.5f;

    const int Fights = 16, Most = 12, Steps = 6;
    /// <summary>So much weaker than somebody against whom it is an even match: on that evening one wins, the evening before perhaps.</summary>
    const float Ease = 0.95f;

    readonly List<TableFieldStageData> stages = [.. Table.FieldStage.Values.Where(static stage => stage.campaignLevel >= FirstField).OrderBy(static stage => stage.campaignLevel).ThenBy(static stage => stage.level)];

    readonly Dictionary<string, float> found = [];

    public bool IsTooEarly(TableFieldStageData stage, float evening) =>
        stages.IndexOf(stage) is >= 0 and var number && evening < Begin + (End - Begin) * number / (stages.Count - 1);

    /// <summary>What the opponents have to get on top of their own stats.</summary>
    public StatModifiers<StatType>? Measure(TableFieldStageData stage)
    {
        if (!stages.Contains(stage)) return null;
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
