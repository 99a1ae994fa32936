/*
 * Builds the tree of the lobby and fills the fields that the rest of UILobby works with. Side and
 * Foot create the buttons, Layout keeps them in uiMenus, and Widgets turns the same objects into
 * scene objects. The menus are described here by icon, text, popup, unlock key and badge, while
 * UIMenu does the locking and opening.
 */
using KOL.Vantor.Table;

public partial class UILobby : IWidget
{
    public SceneObject Layout()
    {
        // Created ahead of the tree, because the same instances go into uiMenus and into the
        // columns.
        var (side, foot, field) = (Side(), Foot(), new UIFieldNotices());
        // Initialize and Release walk through this array; a button that is laid out but missing
        // here would get neither call.
        uiMenus = [.. side, .. foot, field];
        return new SceneObject("Lobby", Place.Fill)
        {
            this,
            new CanvasGroup().As(out canvasGroup),
            field.Layout(),
            (uiStageInfo = new UIStageInfo()).Layout(),
            (uiMission = new UIMission { popupName = "UIMissionPopup", m_Key = UnlockKey.Unlock_Mission }).Layout(),
            new SceneObject("Side", Place.TopRight(130, 520).Offset(-12, -84)) { new ColumnLayout { Spacing = 10, Align = Align.Top }, Widgets(side) },
            new SceneObject("Foot", Place.BottomRight(760, 112).Offset(-20, 12)) { new RowLayout { Spacing = 8, Align = Align.Right }, Widgets(foot) },
            new UIProductShortcut().Layout(),
            (uiTopBar = new UITopBar()).Layout(),
        };
    }

    /// <summary>
    /// Each entry must also be an IWidget, since Widgets casts it.
    /// </summary>
    static UIEntity[] Side() =>
    [
        new UIOption(),
        new UIMenuMail { Icon = "Icon_Mail_FreeReward", Name = LocalizeKey.Localize_ContentName_Mail, popupName = "UIInboxPopup", m_Key = UnlockKey.Unlock_Mail },
        Menu("Menu_Quest", LocalizeKey.Localize_ContentName_Quest, "UIQuestPopup", UnlockKey.Unlock_Quest, BadgeType.Quest),
        Menu("Menu_Challenge", LocalizeKey.Localize_ContentName_Challenge, "UIChallengePopup", UnlockKey.Unlock_Challenge, BadgeType.Challenge),
        Menu("Quest_Book", LocalizeKey.Localize_ContentName_Index, "UICreatureIndexPopup", UnlockKey.Unlock_Index, BadgeType.CreatureIndex),
    ];

    /// <summary>
    /// Widgets recognises the hatchery by its popup name, so a change of that text would lose the
    /// egg.
    /// </summary>
    static UIEntity[] Foot() =>
    [
        Menu("Icon_IdleReward", LocalizeKey.Localize_ContentName_IdleReward, "UIIdleRewardPopup", UnlockKey.Unlock_IdleReward, BadgeType.IdleReward, isLarge: true),
        Menu("Menu_Shop", LocalizeKey.Localize_ContentName_Shop, "UIShopPopup", UnlockKey.Unlock_Shop, BadgeType.Shop, isLarge: true),
        Menu("Quest_Egg", LocalizeKey.Localize_ContentName_Gacha, "UIGachaPopup", UnlockKey.Unlock_Gacha, BadgeType.Gacha, isLarge: true),
        Menu("Quest_Dungeon", LocalizeKey.Localize_ContentName_Dungeon, "UIDungeonPopup", UnlockKey.Unlock_Dungeon, isLarge: true, mark: "Button_Dungeon"),
        Menu("Menu_Arena", LocalizeKey.Localize_ContentName_Arena, "UIPvPUserPopup", UnlockKey.Unlock_Challenge, isLarge: true),
        Menu("Menu_Creatures", LocalizeKey.Localize_ContentName_CreatureInfo, "UICreatureInfoPopup", UnlockKey.Unlock_CreatureInfo, BadgeType.Creature, isLarge: true, mark: "Button_CreatureInfo"),
    ];

    /// <summary>
    /// Without a badge type UIMenu makes no dot, as for the dungeon and the arena; without a mark
    /// the button is returned unmarked.
    /// </summary>
    static UIMenu Menu(string icon, string name, string popup, string unlock, BadgeType badge = BadgeType.None, bool isLarge = false, string mark = null) =>
        new() { Icon = icon, Name = name, popupName = popup, m_Key = unlock, Badge = badge, IsLarge = isLarge, Mark = mark };

    /// <summary>The way to the hatchery says which egg waits.</summary>
    static SceneObject WithEgg(SceneObject button)
    {
        button.Add(new UIAvailableGachaIndicator().Layout());
        return button;
    }

    /// <summary>
    /// The first case matches a UIMenu whose popupName is UIGachaPopup; the rest are laid out as
    /// they are. Select is lazy, so the buttons are built when the tree takes them, and going
    /// through the result twice would build them twice.
    /// </summary>
    static IEnumerable<SceneObject> Widgets(UIEntity[] buttons) => buttons.Select(static button =>
        button is UIMenu { popupName: nameof(UIGachaPopup) } hatchery ? WithEgg(hatchery.Layout()) : ((IWidget)button).Layout());
}
