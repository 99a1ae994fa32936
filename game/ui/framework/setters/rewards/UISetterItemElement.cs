/// <summary>An amount of an item.</summary>
public partial class UISetterItemElement : UISetter
{
    public Image imagePanel;
    public Image imageIcon;
    public Label textName;
    public Label textAmount;

    /// <summary>For items that come in grades.</summary>
    public UISetterAscendStar setterStar;
    /// <summary>
    /// {0} receives text that UtilNumber has already formatted, so a number format inside the
    /// braces would have no effect.
    /// </summary>
    public string amountFormat = "x{0}";

    public void Set(RewardData data)
    {
        var item = data.TableItemData;
        SetText(textName, Localize.Get(data.GetName()));
        SetSprite(imageIcon, data.GetSprite());
        SetSprite(imagePanel, ResourceManager.GetItemBackgroundSprite(item.rarity));
        // An amount of 0 hides the label, so a bare item can be shown without a count.
        SetActive(textAmount?.SceneObject, data.Amount > 0);
        SetText(textAmount, string.Format(amountFormat, UtilNumber.ToString(data.Amount, 2)));
        if (setterStar == null) return;
        // Grade 0 stands for an item without grades and hides the stars.
        SetActive(setterStar.SceneObject, item.grade > 0);
        // With an ascension of 0 none of the stars gets the special look: grade 3 shows three
        // plain ones.
        setterStar.Set(item.grade, 0);
    }
}
