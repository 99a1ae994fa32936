/// <summary>
/// Shows one gacha result as an animated reveal. The popup's Initialize takes the result from
/// Param, picks one of three content slots by creature and rarity, switches it on and hands it the
/// popup and the result. The content stores both and calls Refresh, where the creature content
/// fills its texts and starts a clip on the popup's own animator. Popup and content thus share
/// animatorSequence: the content chooses the clip, while the popup sets its speed on a touch and
/// resets it when the clip reports its end.
/// </summary>
public class UIShopGachaGetSequencePopupParam(GachaResultData gachaResultData)
{
    public GachaResultData GachaResultData = gachaResultData;
}

/// <summary>One creature comes, rare ones with more light. A touch hurries them.</summary>
public partial class UIShopGachaGetSequencePopup : BaseUIPopup<UIShopGachaGetSequencePopupParam>
{
    /// <summary>
    /// Switched by the creature content through Owner, not by the popup itself.
    /// </summary>
    public SceneObject goNew;
    /// <summary>For things that are no creatures.</summary>
    public UIShopGachaGetSequenceContent uiContentStone;
    public UIShopGachaGetSequenceContent uiContentCommon;
    public UIShopGachaGetSequenceContent uiContentRare;
    public Animator animatorSequence;
    public float maxSkipSpeed = 5;

    public GachaResultData GachaResultData { get; private set; }
    public RewardData RewardData => GachaResultData.RewardData;

    public override void Initialize()
    {
        base.Initialize();
        GachaResultData = Param.GachaResultData;
        // A touch leaves the speed at maxSkipSpeed, which must not carry over into a new sequence.
        animatorSequence.Speed = 1;
        // No creature data means the stone content; otherwise Rare itself already counts as rare.
        // The creature content picks its clip by the same limit, so change both together.
        var content = GachaResultData.Data is null ? uiContentStone : GachaResultData.Data.rarity < Rarity.Rare ? uiContentCommon : uiContentRare;
        // The other two slots are not touched here, so they have to be off beforehand.
        content.SceneObject.Active = true;
        content.Initialize(this, GachaResultData);
    }

    /// <summary>
    /// Sets the speed rather than multiplying it, so further touches add nothing.
    /// </summary>
    public void OnPanelClick() => animatorSequence.Speed = maxSkipSpeed;

    public void OnSkipClick() => OnClosePopup();

    /// <summary>The clips call it.</summary>
    public void OnSequenceEnd() => animatorSequence.Speed = 1;
}

public abstract class UIShopGachaGetSequenceContent : Component, IWidget
{
    public UIText textName;

    public UIShopGachaGetSequencePopup Owner { get; private set; }
    public GachaResultData GachaData { get; private set; }

    public virtual void Initialize(UIShopGachaGetSequencePopup owner, GachaResultData result)
    {
        (Owner, GachaData) = (owner, result);
        // Has to follow the assignment, because overrides read Owner and GachaData.
        Refresh();
    }

    public virtual void Refresh() { }

    public abstract SceneObject Layout();
}

/// <summary>
/// Needs GachaData.Data; the popup sends results without it to uiContentStone.
/// </summary>
public class UIShopGachaGetSequenceCreatureContent : UIShopGachaGetSequenceContent
{
    public UIText textGrade;
    public Image imagePanel;
    public UISetterCreatureSkeleton maskableGraphic;

    public override void Refresh()
    {
        var rarity = GachaData.Data.rarity;
        Color color = ResourceManager.GetTextColor(rarity);
        textName.text = Localize.Get(GachaData.RewardData.Name);
        textGrade.text = Localize.Get(Table.Rarity.GetData(rarity).name);
        textGrade.color = imagePanel.Tint = color;
        maskableGraphic.Set(GachaData.Data.Key, 1);
        Owner.goNew.Active = GachaData.IsNew;
        // Plays on the popup's animator, whose speed Initialize has already set back to 1.
        Owner.animatorSequence.Play(rarity < Rarity.Rare ? "UIShopGachaGetCommon" : "UIShopGachaGetRare");
    }

    /// <summary>
    /// Has to run before Refresh, since As and the out arguments fill the fields that Refresh
    /// writes to.
    /// </summary>
    public override SceneObject Layout() => new(nameof(UIShopGachaGetSequenceCreatureContent), Place.Fill)
    {
        this,
        new SceneObject("Panel", Place.Fill) { new Image { Sprite = Look.Art("Cell"), TakesPointer = false }.As(out imagePanel) },
        new SceneObject("Ground", Place.Fill.Inset(14, 14, 14, 18)) { Look.Cell() },
        new SceneObject("Creature", Place.Bottom(0, 0).Offset(0, 140)) { Look.Element(Place.Bottom(0, 0), out maskableGraphic).Scaled(1.7f) },
        Look.Outlined(Place.BottomStrip(36).Offset(0, 66), size: 26).As(out textGrade),
        Look.Outlined(Place.BottomStrip(46).Offset(0, 18), size: 34).As(out textName),
    };
}

/// <summary>Only a picture.</summary>
public class UIShopGachaGetSequenceCurrencyContent : UIShopGachaGetSequenceContent
{
    public Image maskableGraphic;

    public override SceneObject Layout() => new(nameof(UIShopGachaGetSequenceCurrencyContent), Place.Fill)
    {
        this,
        Look.Icon(Place.Center(200, 200)).As(out maskableGraphic),
        Look.Outlined(Place.BottomStrip(46).Offset(0, 18), size: 34).As(out textName),
    };
}
