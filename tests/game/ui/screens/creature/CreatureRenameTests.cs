/*
 * Opens the rename popup for a new creature and works it by keyboard alone, once to enter a name
 * and once to leave.
 */
namespace Tests;

public class CreatureRenameTests : PlayerTests
{
    [Fact]
    public void ANameCanBeTypedAtOnce()
    {
        var creature = User.Creature.Add("Creature_10006");
        UIPopupManager.Instance.OpenPopup<UICreatureRenamePopup>(new UICreatureRenamePopupParam(creature));
        // The field takes the keyboard within this frame; nothing taps it before the typing
        // starts.
        Loop.RunFrame();
        Input.Type("Momo");
        Input.PressKey(Key.Enter);
        Loop.RunFrame();
        Assert.Equal("Momo", creature.CustomName);
        Assert.False(UIPopupManager.Instance.IsOpen<UICreatureRenamePopup>());
    }

    [Fact]
    public void EscapeClosesItWhileOneWrites()
    {
        UIPopupManager.Instance.OpenPopup<UICreatureRenamePopup>(new UICreatureRenamePopupParam(User.Creature.Add("Creature_10006")));
        Loop.RunFrame();
        // Makes sure the field holds the keyboard, as Escape has to get past it.
        Assert.True(CanvasInput.IsWriting);
        Input.PressKey(Key.Escape);
        Loop.RunFrame();
        Assert.False(UIPopupManager.Instance.IsOpen<UICreatureRenamePopup>());
    }
}
