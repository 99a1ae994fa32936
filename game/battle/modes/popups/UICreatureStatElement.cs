/// <summary>What a creature has dealt, taken and healed, each against the most that anybody has.</summary>
public partial class UICreatureStatElement : UIDataElement<UnitStatisticsData>
{
    // Where it stands alone, it shows whom it is about.
    [MayBeMissing] public Image imageThumbnail;
    [MayBeMissing] public Image imageThumbPanel;
    [MayBeMissing] public Image imageElement;

    public UIProgress damage;
    public UIProgress damaged;
    public UIProgress heal;

    public override void Initialize(UnitStatisticsData data)
    {
        base.Initialize(data);
        Refresh();
    }

    public void Refresh()
    {
        if (imageThumbnail != null) ShowWho(Data.UnitInfo, Data.Data);
        if (GameMode.Current?.GameStats is not { } stats) return;
        Show(damage, Data.totalDamageGiven, stats.MaxDamage);
        Show(damaged, Data.totalDamageReceived, stats.MaxDamaged);
        Show(heal, Data.totalHealingGiven, stats.MaxHeal);
    }

    /// <summary>When nobody has any, the bar is empty.</summary>
    static void Show(UIProgress bar, float amount, float most)
    {
        bar.RefreshProgressText((int)amount, (int)most);
        bar.RefreshFillAmount(most > 0 ? amount / most : 0);
    }

    void ShowWho(UnitInfo info, KOL.Vantor.Table.TableCreatureData row)
    {
        imageThumbnail.Sprite = ResourceManager.GetSprite(Table.CreatureEvo.GetDataByAscend(info.key, info.ascend).icon);
        imageThumbPanel.Sprite = ResourceManager.GetItemBackgroundSprite(row.rarity);
        imageElement.Sprite = ResourceManager.GetSprite(row.tribe);
    }
}
