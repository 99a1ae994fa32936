/*
 * Drives a switch of three tabbed pages, of which one is open at a time. The constructor lays the
 * pages out behind the switch and initializes it; the tests then press tabs or select by enum
 * value. Each page writes its entering and leaving into the shared list, while Open reads from the
 * scene which pages are active.
 */
namespace Tests;

public class UINavSwitchTests : WorldTests
{
    enum Room { Kitchen, Cellar, Attic }

    class Rooms : UINavSwitch<Room>;

    class Page(string name, List<string> heard) : UINavPanel
    {
        public bool Waits;

        public override SceneObject Layout() => new(name, Place.Fill) { this };

        public override bool HasNotification() => Waits;

        public override void OnEnter()
        {
            heard.Add("+" + name);
            base.OnEnter();
        }

        public override void OnExit()
        {
            heard.Add("-" + name);
            base.OnExit();
        }
    }

    readonly List<string> heard = [];
    readonly Page[] pages;
    readonly Rooms rooms = new();

    public UINavSwitchTests()
    {
        // Same order as Room, so tab 2 and Room.Attic mean the same page.
        pages = [new("Kitchen", heard), new("Cellar", heard), new("Attic", heard)];
        var view = Look.Tabs(Place.Center(600, 400), rooms, ("", pages[0]), ("", pages[1]), ("", pages[2]));
        new SceneObject("Canvas", Place.Fill) { new Canvas(), view }.Place();
        rooms.OnInitialize(null);
    }

    string Open => string.Join(", ", pages.Where(page => page.SceneObject.Active).Select(page => page.SceneObject.Name));

    void Press(int tab) => rooms.uiNavBinders[tab].selector.OnPointerDown(default);

    [Fact]
    public void OneIsOpenAndItsTabStandsOut()
    {
        Assert.Equal("Kitchen", Open);
        Press(2);
        // Pressing the open tab again must stay silent: heard gets one "+Attic" and no "-Attic"
        // before Cellar is selected.
        Press(2);
        Assert.Equal("Attic", Open);
        rooms.OnSelect(Room.Cellar);
        Assert.Equal(["+Kitchen", "-Kitchen", "+Attic", "-Attic", "+Cellar"], heard);
        Assert.Equal([false, true, false], rooms.uiNavBinders.Select(binder => binder.selector.activeObject.Active));
    }

    /// <summary>The page that was open is there again, instead of an empty screen.</summary>
    [Fact]
    public void AnotherBeginningShowsThePageFromBefore()
    {
        Press(1);
        rooms.OnRelease();
        Assert.Equal("", Open);
        // Nothing is active after the release, so the switch has to remember Cellar itself. A
        // fresh start would open Kitchen.
        rooms.OnInitialize(null);
        Assert.Equal("Cellar", Open);
    }

    [Fact]
    public void WhatWaitsElsewhereIsMarked()
    {
        pages[2].Waits = true;
        rooms.UpdateNotification();
        Assert.Equal([false, false, true], rooms.uiNavBinders.Select(binder => binder.selector.notification.Active));
    }
}
