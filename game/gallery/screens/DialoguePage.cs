/*
 * Plays one conversation in the dialogue popup, either a fixed one or the one that Thing names,
 * spoken by the npc to whom it belongs.
 */
namespace Gallery;

public class DialoguePage : PopupPage<UIDialoguePopup>
{
    public override string Hint => "A tap shows the whole line, the next one goes on. Each talk can be heard: dialogue:0102010101.";

    /// <summary>A groupId of the table Dialogue.</summary>
    public override bool Knows(string thing) => SpeakerOf(thing) is not null;

    protected override object Param => Thing is null ? new UIDialoguePopupParam("Npc_10002", "01010101") : new UIDialoguePopupParam(SpeakerOf(Thing), Thing);

    /// <summary>
    /// Takes the first field object that has the talk as its common, pre or post dialogue. Null
    /// means that nobody speaks it, and Knows then turns the name down.
    /// </summary>
    static string SpeakerOf(string talk) => Table.FieldObject.Values.FirstOrDefault(somebody => talk == somebody.commonDialogue || talk == somebody.preDialogue || talk == somebody.postDialogue)?.npcKey;
}
