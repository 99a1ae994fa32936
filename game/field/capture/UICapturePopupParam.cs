/// <param name="CreatureKey">Whom to catch.</param>
/// <param name="IsHeld">It is stuck, so the second throw is free.</param>
public record UICapturePopupParam(string CreatureKey, bool IsAfterBattle, bool IsHeld = false);
