using KOL.Vantor.Table;

public static partial class Logic
{
    // How many artifacts there is room for, what they are worth, and how they go.
    public static partial class Artifact
    {
        /// <summary>No room for another one of the part's family.</summary>
        public static bool HasMaxArtifact(ArtifactPartType artifactPartType) =>
            (artifactPartType.IsCrestStone() ? User.Artifact.crestStone : User.Artifact.runeStone).Count >= Table.Define.STORAGE_LIMIT_COUNT_ARTIFACT;

        public static Price GetSellingPrice(ArtifactData artifact)
        {
            var value = artifact.TableArtifactPartData.coefSell + (int)(artifact.TableRarityData.coefArtifactSell + artifact.TableArtifactRankData.coefSell);
            if (!artifact.PartType.IsCrestStone()) value *= artifact.TableArtifactCategoryData.coefSell;
            return new Price(CurrencyKey.Currency_Gold, (int)value);
        }

        /// <summary>Nothing is paid for it.</summary>
        public static void OnDestory(ArtifactData artifact)
        {
            Destroy(artifact);
            EventManager.UI.Send(EventName.Rune.OnClickRuneDestroy, artifact.Guid);
        }

        public static void OnDestory(ArtifactData[] artifacts)
        {
            foreach (var artifact in artifacts) Destroy(artifact);
        }

        static void Destroy(ArtifactData artifact)
        {
            if (artifact.HasOwner()) User.Creature.GetCreatureData(artifact.ownerGuid)?.TakeOff(artifact.PartType);
            User.Artifact.Remove(artifact);
        }
    }
}
