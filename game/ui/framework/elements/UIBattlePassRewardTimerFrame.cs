/// <summary>
/// A list cell that adds nothing but a type of its own.
/// </summary>
public class UIBattlePassRewardTimerFrame : ListCell;
