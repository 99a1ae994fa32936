/// <summary>
/// Adds nothing to UIEntity but a type of its own.
/// </summary>
public class UICapturableCreature : UIEntity;
