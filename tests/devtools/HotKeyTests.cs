/*
 * Presses each developer shortcut and compares the type name of the popup that is then current.
 * The constructor adds a creature and initializes UITestManager before the first key is pressed.
 */
using Devtools;

namespace Tests;

public class HotKeyTests : PlayerTests
{
    public HotKeyTests()
    {
        SceneObject.Create("Camera", new Camera { Size = 3.6f });
        User.Creature.Add("Creature_10002");
        UITestManager.Instance.Initialize();
        Loop.RunFrame();
    }

    [Theory]
    [InlineData(Key.F1, false, "UIBuffInfoPopup")]
    [InlineData(Key.F2, false, "UICapturePopup")]
    [InlineData(Key.F3, false, "UIBattleMultiBattleCompletePopup")]
    [InlineData(Key.S, true, "UISimulatorFormationPopup")]
    [InlineData(Key.D1, true, "UICreatureStatDetailPopup")]
    [InlineData(Key.D2, true, "UIArtifactBoxTestPopup")]
    [InlineData(Key.D3, true, "UIRewardPopup")]
    [InlineData(Key.D4, true, "UIRewardPopup")]
    public void AKeyOpensItsPopup(Key key, bool withShift, string popup)
    {
        // Shift goes down first, so the key is already seen together with it in the same frame.
        if (withShift) Input.PressKey(Key.Shift);
        Input.PressKey(key);
        Loop.RunFrame();
        Input.ReleaseKey(key);
        Input.ReleaseKey(Key.Shift);
        Loop.RunFrame();
        Assert.Equal(popup, Popups.Current?.TypeName);
        // Applies only to the cases that open the reward popup, which must not come up empty.
        if (Popups.GetPopup<UIRewardPopup>() is { } rewards) Assert.NotEmpty(rewards.SceneObject.AllInChildren<UIItemElement>());
    }
}
