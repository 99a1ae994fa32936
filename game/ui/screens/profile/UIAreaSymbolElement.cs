using KOL.Vantor.Table;

/// <summary>What an area gives to remember it by. Pressed, it says whom it helps.</summary>
public class UIAreaSymbolElement : UKolTableItemElement<TableAreaSymbolData>, IWidget
{
    static readonly Color locked = Color.Hex("#6e5a6c");

    public ActiveToggler toggleUnlock;
    public Image imageIconUnlocked;
    public Image imageIconLocked;

    public override void Initialize(TableAreaSymbolData symbol)
    {
        base.Initialize(symbol);
        Refresh();
    }

    public void Refresh()
    {
        imageIconLocked.Tint = locked;
        imageIconUnlocked.Sprite = imageIconLocked.Sprite = ResourceManager.GetSprite(Data.icon);
        toggleUnlock.SetToggle(User.Stage.HasAreaSymbol(Data.Key));
    }

    public void OnSymbolClick() => UIPopoverManager.Instance.Show(Description(), Transform.Position);

    string Description()
    {
        var (stat, percent) = (Localize.Get(Table.Stat.GetData(Data.statType).name), Data.statValue * 100);
        var tribes = Data.targetTribes.Select(static tribe => Localize.Get(Table.Tribe.GetData(tribe).name)).ToList();
        return tribes switch
        {
            [var tribe] => Localize.Format(LocalizeKey.Localize_PlayerInfo_SymbolInfo_1, tribe, stat, percent, tribe),
            [var first, var second] => Localize.Format(LocalizeKey.Localize_PlayerInfo_SymbolInfo_2, first, second, stat, percent, first, second),
            _ => throw new InvalidOperationException($"{Data.Key} helps {tribes.Count} tribes; one or two can be described."),
        };
    }

    public SceneObject Layout() => new(nameof(UIAreaSymbolElement), Place.Left(52, 52).AboutMiddle)
    {
        this,
        new Image { Sprite = Look.Art("Slot") },
        new ButtonEx { Clicked = OnSymbolClick },
        Look.Icon(Place.Fill.Inset(6)).As(out imageIconUnlocked).ShownBy(out toggleUnlock),
        Look.Icon(Place.Fill.Inset(6)).As(out imageIconLocked).HiddenBy(toggleUnlock),
        Look.Lock(Place.BottomRight(20, 23).Offset(3, -3)).HiddenBy(toggleUnlock),
    };
}
