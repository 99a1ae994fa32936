namespace Devtools;

public partial class CheatSystem
{
    void FieldLevel(string arg) => GoTo(ToAmount(arg));

    /// <summary>Field by field, since each area on the way leaves its symbol.</summary>
    public static void GoTo(int level)
    {
        // Whom they ask about stands in the field that is left.
        UIPopupManager.Instance.ClearPopup();
        while (User.Stage.FieldLevel < level && !User.Stage.IsLastField()) User.Stage.SetNextField();
        if (User.Stage.FieldLevel > level) User.Stage.SetCurrentFieldLevel(level);
        User.Field.ClearField();
        GameManager.Instance.Transition(new FieldState(User.Stage.FieldLevel));
        EventManager.Send(EventName.Field.Clear);
    }
}
