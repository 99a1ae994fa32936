/*
 * Finds an artifact category by its set and tribe, and writes the set's texts for screens.
 * Categories of set NONE give empty texts.
 */
namespace KOL.Vantor.Table;

public partial class TableArtifactCategory
{
    /// <summary>
    /// GetData must pass its arguments in the order of these columns.
    /// </summary>
    public override void OnInit(ThreadsafeCacheBuilder cacheBuilder) => CreateIndex(ArtifactCategoryCol.setType, ArtifactCategoryCol.tribeType);

    public TableArtifactCategoryData GetData(ArtifactSetType setType, TribeType tribeType) => GetIndexingData(setType, tribeType);
}

public partial class TableArtifactCategoryData
{
    public Sprite ShortIcon => ResourceManager.GetSprite(shortImage);

    /// <summary>White when the text is no colour.</summary>
    public Color LineColor
    {
        get
        {
            Color.TryParse(lineColor, out var color);
            return color;
        }
    }

    public string GetSetRequireCount() => HasSet ? Localize.Format(LocalizeKey.Localize_Common_SetCountRequire, setRequireCount) : "";

    /// <summary>
    /// The option's value is formatted first, then put into the translated sentence.
    /// </summary>
    public string GetSetEffectDesc() => HasSet ? Localize.Format(setEffectDesc, StatUtility.Format(setOption, setOptionValue)) : "";

    bool HasSet => setType != ArtifactSetType.NONE;
}
