/*
 * Puts artifacts on creatures and takes them off, with the costs and limits that go with it. Equip
 * sorts out the cases and calls PutOn directly only when the slot is empty and the stone is free;
 * otherwise it opens a popup. TakeOff checks all stones, pays once and then calls Free for each,
 * which selling and destroying also use. PutOn and Free write both sides of the pairing before
 * they tell CombatPower, so a new way to change wearers should go through them.
 */
using Bremik;
using KOL.Vantor.Table;

public static partial class Logic
{
    // A stone names its wearer and the wearer its stone: both change together.
    public static partial class Artifact
    {
        /// <summary>
        /// Single parts alone; values such as RuneStone, CrestStone or All stand for several and
        /// are no slots.
        /// </summary>
        public static readonly IReadOnlyList<ArtifactPartType> equipParts =
        [
            ArtifactPartType.Triangle, ArtifactPartType.Heart, ArtifactPartType.Hexagon, ArtifactPartType.Diamond, ArtifactPartType.Waterdrop, ArtifactPartType.Oval,
            ArtifactPartType.Star, ArtifactPartType.Moon, ArtifactPartType.Sun,
        ];

        public static void Equip(CreatureData creatureData, string artifactGuid) => Equip(creatureData, User.Artifact.GetData(artifactGuid));

        /// <summary>At once when nothing has to come off first. Otherwise a popup asks for the price of that.</summary>
        public static void Equip(CreatureData creatureData, ArtifactData artifactData)
        {
            if (artifactData is null)
            {
                LogEx.W(Log.to, "없는 아티팩트를 착용하려고함.!");
                return;
            }
            var worn = creatureData.GetArtifactGuid(artifactData.PartType);
            // Already on this creature. Going on would offer to swap the stone for itself.
            if (worn == artifactData.Guid) return;
            // An empty slot reads as "". Slot taken and stone worn: a swap of both. Slot taken and
            // stone free: a change of parts. Slot empty and stone worn: it has to leave its wearer
            // first. In that last case no worn stone can point to the creature, so the popup gets
            // the creature's guid instead.
            if (worn != "" && artifactData.HasOwner()) UIPopupManager.Instance.OpenPopup<UIArtifactSwapPopup>(new UIArtifactSwapPopupParam(artifactData.Guid, worn));
            else if (worn != "") UIPopupManager.Instance.OpenPopup<UIArtifactPartsSwapPopup>(new UIArtifactPartsSwapPopupParam(artifactData.Guid, worn));
            else if (artifactData.HasOwner()) UIPopupManager.Instance.OpenPopup<UIArtifactEmptySlotSwapPopup>(new UIArtifactEmptySlotSwapPopupParam(artifactData.Guid, creatureData.Guid));
            else PutOn(creatureData, artifactData);
        }

        /// <summary>
        /// The draw doesn't leave out stones that are worn, so this may end in a popup too.
        /// </summary>
        public static void EquipRandomArtifact(ArtifactPartType partType, CreatureData creature) => Equip(creature, User.Artifact.GetDatas(partType).GetRandomValue());

        /// <summary>The rank that a creature needs for a star, and the ascension for all others.</summary>
        public static int GetEquipAscendLevel(ArtifactPartType partType) => partType switch
        {
            ArtifactPartType.Star => Table.Define.ARTIFACT_RING_LIMIT_RANK_LEVEL,
            ArtifactPartType.Moon => Table.Define.ARTIFACT_AMULET_LIMIT_ASCEND_LEVEL,
            ArtifactPartType.Sun => Table.Define.ARTIFACT_BANNER_LIMIT_ASCEND_LEVEL,
            _ => 0,
        };

        /// <summary>Screens ask before they offer the part.</summary>
        public static bool Equipable(ArtifactPartType partType, CreatureData creature) =>
            (partType == ArtifactPartType.Star ? creature.RankUp.Level : creature.Ascend.Level) >= GetEquipAscendLevel(partType);

        public static bool HasEquipableNewArtifact(ArtifactPartType partType, CreatureData creatureData) => User.Artifact.HasEquipableNewItem(partType, creatureData.Tribe);

        public static Price ArtifactUnequipCost(ArtifactData artifact) => new(CurrencyKey.Currency_Gold, artifact.TableArtifactRankData.removeCost);

        /// <summary>
        /// The sum of the single costs, which depend on rank alone; 0 for no artifacts.
        /// </summary>
        public static Price ArtifactsUnequipCost(IEnumerable<ArtifactData> artifacts) => new(CurrencyKey.Currency_Gold, artifacts.Sum(static artifact => ArtifactUnequipCost(artifact).price));

        public static void TakeOff(ArtifactData artifactData, Action success, Action failed) => TakeOff([artifactData], success, failed);

        /// <summary>Pays for all of them together. Nothing is paid when one of them has no wearer.</summary>
        public static void TakeOff(ArtifactData[] artifactDatas, Action success, Action failed)
        {
            // Checked for the whole array before any payment, so a batch is never half done for
            // this reason. An empty array passes and goes on with a price of 0.
            if (!Array.TrueForAll(artifactDatas, static artifact => WearerOf(artifact) is not null))
            {
                failed?.Invoke();
                return;
            }
            // The stones come off in the callback, after the payment has succeeded. Whatever
            // relies on that belongs in success, not behind the call to TakeOff.
            PurchaseManager.Instance.Purchase(ArtifactsUnequipCost(artifactDatas), RSN.ArtifactRemove, "", result =>
            {
                if (result != PurchaseResult.Success)
                {
                    failed?.Invoke();
                    return;
                }
                foreach (var artifact in artifactDatas)
                {
                    Free(artifact);
                    // Free has already run, so ownerGuid is empty when this is logged.
                    LOG.Send_UNEQUIP_ARTIFACT(artifact);
                }
                success?.Invoke();
            }, PurchaseFailResponse.Toast);
        }

        /// <summary>
        /// Expects an empty slot and a stone without a wearer, as Equip has made sure; it takes
        /// nothing off itself.
        /// </summary>
        static void PutOn(CreatureData creature, ArtifactData artifact)
        {
            // Counted before the change, to tell below whether this very stone completes a set.
            // With 4 required and three of its category worn, the count goes from 0 to 1 and the
            // task hears true.
            var sets = CalcSetCount(creature, artifact.Sets);
            creature.EquipArtifact(artifact.PartType, artifact.Guid);
            artifact.Equip(creature.Guid);
            TaskManager.Instance.ReportArtifactEquip(artifact, creature, CalcSetCount(creature, artifact.Sets) > sets);
            CombatPower.OnArtifactChanged(creature.Guid);
            NotificationBadge.Notify(BadgeType.Creature);
            LOG.Send_EQUIP_ARTIFACT(artifact);
        }

        /// <summary>Nobody wears it any more.</summary>
        static void Free(ArtifactData artifact)
        {
            // A stone that nobody wears is left as it is, so Remove can call this for any
            // artifact.
            if (WearerOf(artifact) is not { } wearer) return;
            wearer.TakeOff(artifact.PartType);
            artifact.TakeOff();
            // The guid comes from the wearer found above, because TakeOff has just emptied the
            // artifact's ownerGuid.
            CombatPower.OnArtifactChanged(wearer.Guid);
        }

        static CreatureData WearerOf(ArtifactData artifact) => User.Creature.GetCreatureData(artifact.ownerGuid);
    }
}
