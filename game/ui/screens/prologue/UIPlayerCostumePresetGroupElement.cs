using KOL.Vantor.Table;

/// <summary>Everything that can be chosen for one part of the body.</summary>
public class UIPlayerCostumePresetGroupElement : UKolTableItemElement<TableTamerCostumePresetData>, IWidget
{
    const int MostCostumes = 8;

    public UIText textName;
    public UIPlayerCostumePresetElement[] uiElements;

    public SceneObject Layout() => new(nameof(UIPlayerCostumePresetGroupElement), Place.TopStrip(76))
    {
        this,
        Look.Number(Place.LeftStrip(130), align: Align.Left).As(out textName),
        new SceneObject("Costumes", Place.Fill.Inset(138, 0, 0, 0)) { new RowLayout { Spacing = 6, Align = Align.Left }, Look.Elements(MostCostumes, out uiElements) },
    };

    public override void Initialize(TableTamerCostumePresetData preset)
    {
        base.Initialize(preset);
        Refresh();
    }

    public void Refresh()
    {
        textName.text = ResourceManager.GetSkinName(Data.part);
        UIUtility.ActivateElements(uiElements, Data.costumes.ConvertAll(Table.TamerCostume.GetData), static (_, element, costume) => element.Initialize(costume));
    }
}
