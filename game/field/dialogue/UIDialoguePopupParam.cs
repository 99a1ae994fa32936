/// <param name="OpponentKey">A row of Npc: whoever the player talks with.</param>
/// <param name="DialogueGroupId">What is said: all rows of Dialogue with this group.</param>
public record UIDialoguePopupParam(string OpponentKey, string DialogueGroupId);
