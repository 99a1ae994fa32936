/// <summary>The name of a rarity on its colour.</summary>
public partial class UISetterRarityLabel : UISetter
{
    public Image image;
    public Label txtRarity;

    public void Set(Rarity rarity)
    {
        SetSprite(image, ResourceManager.GetItemBackgroundSprite(rarity));
        SetText(txtRarity, Localize.Get(Table.Rarity.GetData(rarity).name));
    }
}
