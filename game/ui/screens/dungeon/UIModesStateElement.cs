/*
 * Builds the button that leads to one dungeon, and the label for a tab of dungeons. In both
 * classes Layout creates the parts and stores them in the public fields, so it has to run before
 * Initialize fills them. The button finds its table row through dungeonsKey, and a press hands the
 * same key to the stage popup.
 */
using KOL.Vantor.Table;

/// <summary>The way to the stages of one dungeon.</summary>
public class UIModesStateElement : UKolTableItemElement<TableDungeonData>, IWidget
{
    public string dungeonsKey = DungeonKey.Dungeon_001;
    public SceneObject objLock;
    public UIText textName;
    public UIText textLeftOpenTime;
    public UILockContent uiLockEntity;

    public virtual string Key => dungeonsKey;

    /// <summary>Asks the player's record, which knows what day it is.</summary>
    public bool IsOpen => User.Dungeon.GetDungeonData(Data.Key).IsOpen();

    public void Initialize()
    {
        // Comes first, because the lines below and IsOpen read the row from Data.
        Initialize(Table.Dungeon.Get(dungeonsKey));
        uiLockEntity.Key = Data.unlockKey;
        textName.text = Localize.Get(Data.name);
        // Two things lock it: the player's record says that the dungeon is closed, or the row can
        // be unlocked and its condition is not met yet. A row that is not unlockable depends on
        // IsOpen alone.
        objLock.Active = !IsOpen || (Data.IsUnlockable && !uiLockEntity.IsUnlock);
        // The parent is the "Time" slot, so its background goes together with the text.
        textLeftOpenTime.SceneObject.Parent.Active = false;
    }

    public void OnClickDungeon() => UIPopupManager.Instance.OpenPopup<UIDungeonStagePopup>(new UIDungeonStagePopupParam(dungeonsKey));

    public SceneObject Layout() => new(nameof(UIModesStateElement), Place.Center(300, 92))
    {
        this,
        (uiLockEntity = new UILockContent()),
        Look.Cell(),
        new ButtonEx { Clicked = OnClickDungeon },
        Look.Number(Place.Fill.Inset(18, 0, 18, 6)).As(out textName),
        new SceneObject("Time", Place.TopRight(140, 34).Offset(-10, 10)) { Look.Slot(), Look.Caption(Place.Fill, color: Look.LightText).As(out textLeftOpenTime) },
        // It covers the button, so that a press on it opens nothing.
        new SceneObject("Locked", Place.Fill) { new Image { Sprite = Look.Art("Cell"), Tint = Look.Ink.WithAlpha(0.6f) }, Look.Lock(Place.Center(48, 54)) }.As(out objLock),
    };
}

/// <summary>The name of a tab for one kind of dungeon.</summary>
public class UIDungeonElemental : Component, IWidget
{
    public UIText textTabNames;
    public SceneObject objLock;

    public void Initialize(string key, bool isLock)
    {
        // The key is written as it comes; nothing is looked up here, unlike the name of a dungeon
        // above.
        textTabNames.text = key;
        objLock.Active = isLock;
    }

    public SceneObject Layout() => new(nameof(UIDungeonElemental), Place.Center(220, 64))
    {
        this,
        new Image { Sprite = Look.Art("TabOn") },
        Look.Number(Place.Fill.Inset(14, 0, 14, 4)).As(out textTabNames),
        Look.Lock(Place.Right(34, 38).Offset(-10, 0)).As(out objLock),
    };
}
