/*
 * Checks that UIManager.SetRoot switches between lobby and battle screen and keeps the setup of
 * the lobby in balance. The constructor builds a GameRoot with both screens and makes it the
 * current root in place of the one from PopupWorld. A Panel in the lobby counts its setups against
 * its releases, and the test reads that count after each switch.
 */
namespace Tests;

public class UIManagerTests : PopupWorld
{
    readonly GameRoot root = new() { UILobby = new UILobby(), UIGame = new UIGame() };
    readonly Panel panel = new();

    public UIManagerTests()
    {
        FixedDateTime.Timestamp = 1_000_000_000_000;
        NewPlayer.Begin();
        new SceneObject("Canvas", Place.Fill)
        {
            // Both screens start switched off, so the first SetRoot has to turn the right one on
            // itself.
            root, new Canvas(), root.UILobby.Layout().SwitchedOff(),
            new SceneObject("Game", Place.Fill) { root.UIGame }.SwitchedOff(),
            new SceneObject("Panel", Place.Fill) { panel },
        }.Place();
        root.UILobby.uiStageInfo = panel;
        RootManager.Root = root;
    }

    public override void Dispose()
    {
        root.UILobby.Release();
        base.Dispose();
    }

    /// <summary>The lobby is set up again after each change of field.</summary>
    [Fact]
    public void FieldsAndBattlesTakeTurns()
    {
        // Field comes twice in a row on purpose: the lobby must be released before it is set up
        // again, or the count would be 2. Battle brings it to 0.
        foreach (var type in new[] { UIRootSettingType.Field, UIRootSettingType.Field, UIRootSettingType.Battle, UIRootSettingType.Field })
        {
            UIManager.SetRoot(type);
            var isField = type == UIRootSettingType.Field;
            Assert.Equal((isField, !isField), (root.UILobby.SceneObject.Active, root.UIGame.SceneObject.Active));
            Assert.Equal(isField ? 1 : 0, panel.Listeners);
        }
        // A value that isn't known is refused before anything is switched, so the lobby from the
        // last round is still there.
        Assert.Throws<ArgumentOutOfRangeException>(() => UIManager.SetRoot((UIRootSettingType)2));
        Assert.True(root.UILobby.SceneObject.Active);
    }

    class Panel : UIStageInfo
    {
        public int Listeners;

        public override void Initialize() => Listeners++;
        public override void Release() => Listeners--;
    }
}
