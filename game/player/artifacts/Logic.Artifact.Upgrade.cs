using KOL.Vantor.Table;

public static partial class Logic
{
    public static partial class Artifact
    {
        /// <summary>There is a next level, and the player can pay for a try.</summary>
        public static bool CanUpgrade(ArtifactData artifact) => !artifact.IsMaxLevel() && PurchaseManager.CanPurchase(artifact.GetUpgradePrice());

        /// <summary>Draws whether a try succeeds.</summary>
        public static bool IsSuccess(TableArtifactLevelData artifactLevelData) => Rands.Percent(artifactLevelData.GetRate());

        /// <summary>Pays for one try, which may fail.</summary>
        /// <returns>Whether the stone is a level higher now.</returns>
        public static bool TryUpgrade(ArtifactData artifact)
        {
            var isSuccess = false;
            if (!CanUpgrade(artifact)) return isSuccess;
            PurchaseManager.Buy(artifact.GetUpgradePrice(), RSN.ArtifactUpgrade, "", () =>
            {
                isSuccess = IsSuccess(artifact.TableArtifactLevelData);
                if (isSuccess) artifact.Upgrade();
                LOG.Send_UPGRADE_ARTIFACT(artifact, isSuccess, 1);
            });
            return isSuccess;
        }
    }
}
