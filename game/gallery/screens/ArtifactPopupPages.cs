/*
 * Gives each artifact popup the parameter it needs to open with sample data. The base class picks
 * the creatures and stones, and a page names its popup type and overrides Param. The picks are
 * computed properties that look at the player's current data on every read, so equipping a stone
 * changes what the next read returns.
 */
namespace Gallery;

/// <summary>The first creature of the sample player wears stones; the last one shall have them too.</summary>
public abstract class ArtifactPopupPage<T> : PopupPage<T> where T : BaseUIPopup
{
    protected static CreatureData Dressed => User.Creature.GetStartingCreatureData();

    /// <summary>
    /// Last in the order in which the player's creatures are enumerated; the samples need more than
    /// one creature for it to differ from Dressed.
    /// </summary>
    protected static CreatureData Other => User.Creature.CreatureDatas.Values.Last();

    /// <summary>One that nobody wears, for a place that is taken.</summary>
    protected static ArtifactData Free => User.Artifact.GetDatas(ArtifactPartType.All).First(static artifact => !artifact.HasOwner() && !Dressed.IsEmptySlot(artifact.PartType));

    /// <summary>
    /// Finds what the dressed creature wears in the same place as the given stone. For a stone from
    /// Free that place is known to be taken.
    /// </summary>
    protected static string Worn(ArtifactData inPlaceOf) => Dressed.GetArtifactGuid(inPlaceOf.PartType);

    protected static string Worn() => Worn(Free);

    /// <summary>A stone of a creature that has to be grown for it.</summary>
    protected static string Crest(ArtifactPartType part) => User.Artifact.GetDatas(part)[0].Guid;
}

public class ArtifactSwapPage : ArtifactPopupPage<UIArtifactSwapPopup>
{
    protected override object Param
    {
        get
        {
            // Kept in a variable because Free skips stones with an owner: once this one is
            // equipped, another read would return a different stone or throw.
            var stone = Free;
            // Changes the player's data, so that the popup deals with a stone worn by one creature
            // and its counterpart on another. Every read of Param equips one more stone.
            Logic.Artifact.Equip(Other, stone);
            return new UIArtifactSwapPopupParam(stone.Guid, Worn(stone));
        }
    }
}

public class ArtifactPartsSwapPage : ArtifactPopupPage<UIArtifactPartsSwapPopup>
{
    /// <summary>
    /// Free is evaluated twice, here and inside Worn, but nothing changes in between, so both ids
    /// belong to the same part.
    /// </summary>
    protected override object Param => new UIArtifactPartsSwapPopupParam(Free.Guid, Worn());
}

public class ArtifactEmptySlotSwapPage : ArtifactPopupPage<UIArtifactEmptySlotSwapPopup>
{
    /// <summary>
    /// The stone comes from the dressed creature, and the second id is that of the other creature,
    /// not of a stone.
    /// </summary>
    protected override object Param => new UIArtifactEmptySlotSwapPopupParam(Worn(), Other.Guid);
}

public class ArtifactDisassemblePage : ArtifactPopupPage<UIArtifactDisassemblePopup>
{
    protected override object Param => new UIArtifactDisassemblePopupParam(Worn());
}

public class ArtifactDestoryPage : ArtifactPopupPage<UIArtifactDestoryPopup>
{
    protected override object Param => new UIArtifactDestoryPopupParam(Free.Guid);
}

public class ArtifactAllRemovePage : ArtifactPopupPage<UIArtifactAllRemovePopup>
{
    /// <summary>
    /// Takes the id of the creature whose stones are concerned, where most pages here pass a stone.
    /// </summary>
    protected override object Param => new UIArtifactAllRemovePopupParam(Dressed.Guid, null);
}

public class ArtifactAskSellPage : ArtifactPopupPage<UIArtifactAskSellPopup>
{
    /// <summary>
    /// Two stones go in, and the price is twice that of the free one: if that sells for 300, the
    /// popup is told 600.
    /// </summary>
    protected override object Param => new UIArtifactAskSellPopupParam([Worn(), Free.Guid], Logic.Artifact.GetSellingPrice(Free).price * 2);
}

public class ArtifactRequirementPage : ArtifactPopupPage<UIArtifactRequirementPopup>
{
    /// <summary>
    /// Crest takes the first stone of the part, so the player must own at least one Moon stone.
    /// </summary>
    protected override object Param => new UIArtifactRequirementPopupParam(Crest(ArtifactPartType.Moon));
}

public class ArtifactRequirementTribePage : ArtifactPopupPage<UIArtifactRequirementTribePopup>
{
    protected override object Param => new UIArtifactRequirementTribePopupParam(Crest(ArtifactPartType.Star));
}

public class ArtifactDetailMarketPage : ArtifactPopupPage<UIArtifactDetailMarketPopup>
{
    protected override object Param
    {
        get
        {
            // A new slot is restocked until it offers an artifact, so the first row of the table
            // has to be one that can yield artifacts.
            var slot = new MarketSlot(Table.MarketSlot.Values[0].Key);
            while (!slot.IsArtifact) slot.OnRestock();
            return new UIArtifactDetailMarketPopupParam(slot);
        }
    }
}

public class ArtifactRemovePage : ArtifactPopupPage<UIArtifactRemovePopup>
{
    /// <summary>
    /// A removal needs a stone that is being worn, hence Worn and not Free.
    /// </summary>
    protected override object Param => new UIArtifactRemovePopupParam(Worn());
}

public class ArtifactAskRemovePage : ArtifactPopupPage<UIArtifactAskRemovePopup>
{
    protected override object Param => new UIArtifactAskRemovePopupParam(Free.Guid);
}

public class ArtifactDetailPage : ArtifactPopupPage<UIArtifactDetailPopup>
{
    /// <summary>
    /// Passes the stone itself, unlike the neighbouring pages, which pass its id.
    /// </summary>
    protected override object Param => new UIArtifactDetailPopupParam(Free);
}

public class ArtifactUpgradePage : ArtifactPopupPage<UIArtifactUpgradePopup>
{
    protected override object Param => new UIArtifactUpgradePopupParam(Free.Guid);
}
