/// <param name="CreatureKey">Whom to catch.</param>
public record UICapturePopupParam(string CreatureKey, bool IsAfterBattle);
