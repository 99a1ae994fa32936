/*
 * Draws a reward as rarity ground, picture and amount. Initialize hands the reward to the base,
 * and Refresh reads it back as Data.
 */
using System.Globalization;

/// <summary>A reward or item with its amount.</summary>
public partial class UIItemElement : UIDataElement<RewardData>
{
    public Image imageRarity;
    public Image imageIcon;
    public Label textAmount;

    public override void Initialize(RewardData reward)
    {
        base.Initialize(reward);
        Refresh();
    }

    public void Refresh()
    {
        imageRarity.Sprite = Look.Art("Rarity_Item_" + RarityOf(Data));
        imageIcon.Sprite = Data.GetSprite();
        // One piece shows no number; 1500 shows as 1,500 in each language.
        textAmount.Text = Data.Amount > 1 ? Data.Amount.ToString("N0", CultureInfo.InvariantCulture) : "";
    }

    /// <summary>
    /// A box that is not unpacked yet falls through to the rarity of its item.
    /// </summary>
    static Rarity RarityOf(RewardData reward) => reward switch
    {
        ArtifactRewardData artifact => artifact.GetArtifact().Rarity,
        ArtifactBoxRewardData { IsUnpacked: true } box => box.GetArtifact().Rarity,
        _ => reward.TableItemData.rarity,
    };
}
