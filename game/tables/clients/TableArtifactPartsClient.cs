/*
 * Pairs the artifact parts table with client companions; a row's companion loads its icon by
 * rarity.
 */
using KOL.Vantor.Table;

public class TableArtifactPartsClient : TableClient<TableArtifactParts>;

public class TableArtifactPartsDataClient : TableDataClient<TableArtifactPartsData>
{
    public Sprite GetIcon(Rarity rarity) => ResourceManager.GetSprite(Data.GetIconName(rarity));
}
