/*
 * Plays the first field stage with each starting creature alone, once for each seed from 0 to 4.
 * The cases come from the table of starting creatures, so a new row there is tested without a
 * change here.
 */
namespace Tests;

/// <summary>Whoever changes creatures or enemies: a new player has to get through the first match.</summary>
public class FirstMatchTests : WorldTests
{
    public static IEnumerable<TheoryDataRow<string>> Starts => Table.StartingCreature.Values.Select(start => new TheoryDataRow<string>(start.player));

    [Theory, MemberData(nameof(Starts))]
    public void EachStartingCreatureWinsItAlone(string creature)
    {
        UtilRandom.Initialize();
        BareMap.Open();
        var (stage, mine) = (Table.FieldStage.GetData(1, 1), new CreatureData(creature));
        mine.Start();
        for (var seed = 0; seed < 5; seed++)
        {
            UtilRandom.Seed = seed;
            var bout = Bout.Begin([new SlotInfo(0, UnitInfo.Convert(mine))], stage.CreateSlotInfos(), stage.StatModifiers);
            while (!bout.IsOver && bout.Seconds < Table.Define.MODE_STAGE_BOSS_LIMIT_TIME) Loop.RunFrame();
            // Reaching the time limit also leaves the loop, so this asks for the defeat of the
            // enemies and not just for an end.
            Assert.True(bout.GameMode.IsDefeat(Team.Player2));
            bout.End();
        }
    }
}
