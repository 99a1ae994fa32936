using KOL.Vantor.Table;

/// <summary>One costume to put on.</summary>
public class UIPlayerCostumePresetElement : UKolTableItemElement<TableTamerCostumeData>, IWidget
{
    public Image imageIcon;
    public ActiveToggler toggleSelect;

    public SceneObject Layout() => new(nameof(UIPlayerCostumePresetElement), Place.Left(68, 72).AboutMiddle)
    {
        this,
        Look.Cell(),
        new ButtonEx { Clicked = OnSelectClick },
        new SceneObject("Chosen", Place.Fill) { new Image { Sprite = Look.Art("CellChosen"), TakesPointer = false } }.ShownBy(out toggleSelect),
        Look.Icon(Place.Fill.Inset(10, 10, 10, 14)).As(out imageIcon),
    };

    public override void Initialize(TableTamerCostumeData costume)
    {
        base.Initialize(costume);
        Refresh();
    }

    public void Refresh()
    {
        imageIcon.Sprite = ResourceManager.GetSprite(Data.icon);
        imageIcon.Tint = Dye;
        toggleSelect.SetToggle(User.Account.IsEquiped(Data.Key));
    }

    public void OnSelectClick()
    {
        User.Account.SetCostume(Data.Key);
        UIPopupManager.Instance.GetPopup<UIPlayerCostumeSelectPopup>()?.Refresh();
    }

    /// <summary>The drawing is white where the costume has its colour.</summary>
    Color Dye
    {
        get
        {
            for (var i = 0; i < Data.slots.Count; i++)
                if (ResourceManager.TamerDefault.FindSlot(Data.slots[i])?.Find(Data.attachments[i])?.Color is { } color) return color;
            return Color.White;
        }
    }
}
