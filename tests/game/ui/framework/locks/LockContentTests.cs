/*
 * Checks that locks and menu buttons follow the state of their key in the UnlockManager.
 * ProcessUnlock opens the key in the middle of a test, so the same object is seen both closed and
 * open.
 */
namespace Tests;

public class LockContentTests : LobbyWidgetTests
{
    const string Shop = "Unlock_Shop";

    [Fact]
    public void LocksOpenWhileTheyAreShown()
    {
        var (open, closed) = (new SceneObject("Open"), new SceneObject("Closed"));
        var content = new UILockContent { m_Key = Shop, m_UnlockObject = open, m_LockObject = closed };
        var holder = new SceneObject("Lock") { content, open, closed }.Place();
        Assert.Equal((false, true), (open.Active, closed.Active));
        // Nobody refreshes the content here; it has to hear of the change by itself.
        UnlockManager.Instance.ProcessUnlock(Shop, true);
        Assert.Equal((true, false), (open.Active, closed.Active));

        World.DestroyNow(holder);
        // A destroyed lock has to leave the manager's list, or later unlocks would still reach it.
        Assert.Empty(UnlockManager.Instance.GetLockContent(Shop));
    }

    [Fact]
    public void AMenuSaysWhenItOpens()
    {
        var menu = Show(new UIMenu { Icon = "Menu_Shop", popupName = nameof(SuddenPopup), m_Key = Shop });
        menu.OnMenuOpen();
        // The level is read from the table, so the test holds when that changes.
        Assert.Equal($"Opens at tamer level {Table.Unlock.GetData(Shop).unlockLevel}.", Toasts);
        Assert.False(Popups.IsAnyPopupOpening);

        UnlockManager.Instance.ProcessUnlock(Shop, true);
        menu.OnMenuOpen();
        Assert.True(Popups.IsOpen<SuddenPopup>());
    }

    [Fact]
    public void AMenuWithoutALockIsAlwaysOpen()
    {
        // With no m_Key there is nothing to wait for, so the first press opens the popup.
        var menu = Show(new UIMenu { Icon = "Menu_Shop", popupName = nameof(SuddenPopup) });
        Assert.True(menu.toggleUnlock._toggle);
        menu.OnMenuOpen();
        Assert.True(Popups.IsOpen<SuddenPopup>());
    }
}
