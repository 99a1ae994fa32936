/*
 * Answers whether storage is full, prices artifacts, and sells or destroys them. Both ways of
 * leaving go through Remove, which frees the wearer and then takes the stone out of the player's
 * storage. Selling also gathers the prices as rewards and hands them out together at the end, with
 * one sync for the whole batch.
 */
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
            // Rarity and rank are added before the fraction is cut: 20.6 and 30.6 count as 51, not
            // 50. With 100 for the part that makes 151. A crest stone stays at that; any other is
            // multiplied by its category, so a factor of 2 gives 302.
            var value = artifact.TableArtifactPartData.coefSell + (int)(artifact.TableRarityData.coefArtifactSell + artifact.TableArtifactRankData.coefSell);
            if (!artifact.PartType.IsCrestStone()) value *= artifact.TableArtifactCategoryData.coefSell;
            return new Price(CurrencyKey.Currency_Gold, (int)value);
        }

        public static void OnSelling(ArtifactData artifact)
        {
            // Without a sale there is no event and no log entry, whereas the version for several
            // guids sends its event either way.
            if (!Sell([artifact])) return;
            EventManager.UI.Send(EventName.Rune.OnClickRuneSell, artifact.Guid);
            LOG.FTUES.Send(LOG.FIRST.RUNE_SELL);
        }

        /// <summary>All at once. Those that are worn come off for nothing.</summary>
        public static void OnSelling(IEnumerable<string> guids)
        {
            Sell(guids.Select(User.Artifact.GetData));
            EventManager.UI.Send(EventName.Rune.OnClickRuneSell, "");
        }

        /// <summary>Nothing is paid for it.</summary>
        public static void OnDestory(ArtifactData artifact)
        {
            Remove(artifact);
            EventManager.UI.Send(EventName.Rune.OnClickRuneDestroy, artifact.Guid);
        }

        /// <summary>
        /// Sends no UI event, unlike the version for one.
        /// </summary>
        public static void OnDestory(ArtifactData[] artifacts)
        {
            foreach (var artifact in artifacts) Remove(artifact);
        }

        /// <summary>Pays for those that the player still has.</summary>
        static bool Sell(IEnumerable<ArtifactData> artifacts)
        {
            var rewards = RewardManager.Instance.ClearRewards();
            foreach (var artifact in artifacts)
            {
                // It must be the very object stored under its guid. A stone listed twice is
                // therefore paid once, because the first round has removed it.
                if (artifact is null || User.Artifact.GetData(artifact.Guid) != artifact) continue;
                var price = GetSellingPrice(artifact);
                Remove(artifact);
                rewards.AddReward(RewardData.Create(Table.Item.Convert(price.currencyKey), price.price));
            }
            if (!rewards.HasReward()) return false;
            rewards.Receive(RSN.ArtifactSell, "").Sync(SyncType.Immediately);
            return true;
        }

        static void Remove(ArtifactData artifact)
        {
            // The wearer lets go first, so that no creature is left naming a guid that is gone:
            // UserArtifact.GetStatModifires indexes by guid and would throw.
            Free(artifact);
            User.Artifact.Remove(artifact);
        }
    }
}
