namespace Vantor;

/// <summary>Shows a text of the program that uses the library.</summary>
public class LocalizedTextComponent : Component
{
    public Label text;
    public VantorUser userType = VantorUser.User;
    public string localizeKey = "";

    protected override void WhenStarted()
    {
        if (text != null) text.Text = VantorContext.Localize(userType, localizeKey);
    }
}
