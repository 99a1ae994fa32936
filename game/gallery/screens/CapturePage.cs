/*
 * Shows the capture popup, with another creature of a fixed list each time.
 */
namespace Gallery;

public class CapturePage : PopupPage<UICapturePopup>
{
    static readonly string[] creatures = ["Creature_10034", "Creature_10025", "Creature_10041"];

    public override string Hint => "Throw a net. The next time, a rarer creature waits.";

    int opened;

    /// <summary>
    /// Each read of Param moves the counter on: 10034, 10025, 10041, then 10034 again.
    /// </summary>
    protected override object Param => new UICapturePopupParam(creatures[opened++ % creatures.Length], IsAfterBattle: false);
}
