/*
 * Draws the console's window and turns each press into a call of one of the class's commands.
 * DrawDebug lays out the rows from top to bottom: time and speed, command buttons, switches for
 * both sides, the field to give items, and a button for each creature of the table. Buttons and
 * Switch carry the pattern that these rows share: draw, then call the action in the same pass if
 * something was pressed or changed.
 */
using KOL.Vantor.Table;

namespace Devtools;

public partial class DeveloperGUIConsole
{
    const int ButtonsInRow = 3;

    /// <summary>
    /// Read from the table once, when the class is first used; rows that the table gets later have
    /// no button.
    /// </summary>
    static readonly TableCreatureData[] creatures = [.. Table.Creature.Values];

    Rect place = new(40, 110, 520, 560);
    Vector2 scrolled;
    /// <summary>
    /// What the fields hold between two draws. The amount stays text while it is typed, and AddItem
    /// turns it into a number only on "Give".
    /// </summary>
    string item = ItemKey.Item_Gold, amount = "500";

    protected override void DrawDebug()
    {
        using (DebugGui.Window("Console", ref place))
        {
            DebugGui.Label($"{FixedDateTime.UtcNow:yyyy-MM-dd:HH:mm:ss}   played {UtilTime.ToString(Analytics.RealtimeSinceAppStartup)}   speed {Time.Scale:0.##}");
            Buttons(("Field before", OnStagePrevClick), ("Next field", OnStageNextClick), ("Remove all", OnRemoveAllClick));
            Buttons(("Slower", () => OnTimeScaleAdd(-0.5f)), ("Usual speed", () => OnTimeScaleSet(1)), ("Faster", () => OnTimeScaleAdd(0.5f)));
            // In seconds: 86400 is 24 * 3600, and a negative number goes back.
            Buttons(("+1 hour", () => AddTimeSpan(3600)), ("+1 day", () => AddTimeSpan(86400)), ("-1 day", () => AddTimeSpan(-86400)));
            Buttons(("Beginner mission", OnBeginnerClick), ("Next mission", OnIntermediateClick), ("All for growth", SetTestEnvironment));
            DrawSides();
            using (DebugGui.Row())
            {
                item = DebugGui.Field(item);
                amount = DebugGui.Field(amount, width: 90);
                if (DebugGui.Button("Give")) AddItem(item, amount);
            }
            if (DebugGui.Button("Close")) OnExitClick();
            // Three creatures to a row, the last row with what is left: 8 creatures make rows of
            // 3, 3 and 2. The name is that of the evolution at ascend 0, while the press passes on
            // the creature's key.
            using (DebugGui.Scroll(ref scrolled))
                foreach (var row in creatures.Chunk(ButtonsInRow)) Buttons([.. row.Select(creature => (Localize.Get(Table.CreatureEvo.GetDataByAscend(creature.Key, 0).name), (Action)(() => AddCreature(creature.Key))))]);
        }
    }

    void DrawSides()
    {
        using (DebugGui.Row())
        {
            Switch("Own invulnerable", ref invinciblePlayer1, SetPlayerInvulernable);
            Switch("Own disarmed", ref disarmedPlayer1, SetPlayerDisarmed);
        }
        using (DebugGui.Row())
        {
            Switch("Others invulnerable", ref invinciblePlayer2, SetEnemyInvulernable);
            Switch("Others disarmed", ref disarmedPlayer2, SetEnemyDisarmed);
        }
    }

    static void Switch(string text, ref bool isOn, Action changed)
    {
        var before = isOn;
        isOn = DebugGui.Toggle(text, isOn, width: 250);
        // Comes after the flag is written, since the actions take no argument and read the new
        // state from that same field.
        if (isOn != before) changed();
    }

    static void Buttons(params (string Text, Action Clicked)[] buttons)
    {
        using (DebugGui.Row())
            foreach (var (text, clicked) in buttons)
                if (DebugGui.Button(text, width: 162)) clicked();
    }
}
