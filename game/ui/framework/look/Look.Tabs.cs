public static partial class Look
{
    const float TabHeight = 58;

    /// <summary>How much higher than its pages a tab view begins.</summary>
    public const float RoomForTabs = TabHeight - 5;

    /// <summary>Pages of which one is open, each with a tab on the upper edge that is named after its state:
    /// <c>Look.Tabs(place, selector = new(), (LocalizeKey.Localize_Common_Skill, new UISkillPage()), ...)</c></summary>
    public static SceneObject Tabs<T>(Place place, UINavSwitch<T> navSwitch, params TabPage[] tabs) where T : struct, Enum
    {
        var buttons = new SceneObject("Tabs", Place.TopStrip(TabHeight).Inset(18, 0)) { new RowLayout { Spacing = 8, Widths = Sizing.Preferred } };
        var pages = new SceneObject("Pages", Place.Fill.Inset(0, RoomForTabs, 0, 0)) { Panel() };
        navSwitch.uiNavBinders = new UINavBinder<T>[tabs.Length];
        for (var i = 0; i < tabs.Length; i++)
        {
            buttons.Add(Tab(tabs[i], i, out var selector).Named(Enum.GetName((T)Enum.ToObject(typeof(T), i))));
            pages.Add(tabs[i].Page.Layout());
            navSwitch.uiNavBinders[i] = new UINavBinder<T>(tabs[i].Page, selector);
        }
        return new SceneObject("TabView", place) { navSwitch, pages, buttons };
    }

    static SceneObject Tab(TabPage tab, int number, out UINavSelector selector)
    {
        var on = new SceneObject("On", Place.Fill) { new Image { Sprite = Art("TabOn") }, Number(Place.Fill.Inset(14, 6, 14, 4), tab.Key) };
        var off = new SceneObject("Off", Place.Fill.Inset(0, 6, 0, 0)) { new Image { Sprite = Art("TabOff") }, Number(Place.Fill.Inset(14, 4, 14, 10), tab.Key, color: LightText) };
        selector = new UINavSelector { activeObject = on, inactiveObject = off, selectorIndex = number };
        var button = new SceneObject("Tab", Place.Left(170, TabHeight))
        {
            new LayoutHint { Width = 170 },
            off,
            on,
            new ButtonEx { isAnimation = false, Clicked = static () => { } },
            selector,
            Badge().As(out selector.notification),
        };
        selector.notification.Active = false;
        if (tab.Unlock is null) return button;
        var closed = Lock(Place.TopRight(34, 38).Offset(8, 8));
        button.Add(closed);
        button.Add(new UILockContent { m_Key = tab.Unlock, m_LockObject = closed });
        return button;
    }
}

/// <summary>A page of <see cref="Look.Tabs"/>.</summary>
/// <param name="Key">The text of its tab.</param>
/// <param name="Unlock">The row of the table Unlock that opens it; null for always open.</param>
public readonly record struct TabPage(string Key, UINavPanel Page, string Unlock = null)
{
    public static implicit operator TabPage((string Key, UINavPanel Page) tab) => new(tab.Key, tab.Page);
}
