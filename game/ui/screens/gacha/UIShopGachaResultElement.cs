/// <summary>A card with somebody who hatched. It lies on its face until it is turned.</summary>
public class UIShopGachaResultElement : Component, IWidget
{
    /// <summary>
    /// The state changes built in Layout and the code that sets or reads the parameter must agree
    /// on this name.
    /// </summary>
    const string Parameter = "Rarity";
    /// <summary>
    /// Must differ from the number of each Rarity, since the same parameter holds either this or a
    /// rarity.
    /// </summary>
    const int Waits = -1;
    /// <summary>
    /// Clip times: the back is gone at Turned, and the front has its full size at Shown.
    /// </summary>
    const float Turned = 0.18f, Shown = 0.36f;

    public SceneObject goNew;
    public Image imageIcon;
    public Image imagePanel;
    public Image imageTribe;
    public Animator animatorRarity;
    public UIText textName;
    public UISetterAscendStar uiAscendStar;

    public GachaResultData GachaResultData { get; private set; }
    public RewardData RewardData => GachaResultData.RewardData;

    /// <summary>
    /// The animator parameter is the sole record of the card's state, so this turns false as soon
    /// as PlayAnimation sets it, before the clip has ended.
    /// </summary>
    public bool IsWaiting => animatorRarity.Number(Parameter) == Waits;

    public void Initialize(GachaResultData result)
    {
        GachaResultData = result;
        // Lays a card that is used again back on its face, as each rarity state leads to Back on
        // this value.
        animatorRarity.Set(Parameter, Waits);
        var creature = result.Data;
        goNew.Active = result.IsNew;
        textName.text = Localize.Get(Table.CreatureEvo.GetDataByAscend(creature.Key, 0).name);
        imageIcon.Sprite = result.RewardData.GetSprite();
        imageTribe.Sprite = Look.Art(creature.TableTribeData.icon);
        imagePanel.Sprite = ResourceManager.GetItemBackgroundSprite(result.RewardData.TableItemData.rarity);
        // The number of the rarity counts from one here: a value of 0 passes 1, a value of 2
        // passes 3.
        uiAscendStar.Set((int)creature.rarity + 1, 0);
    }

    public void PlayAnimation() => animatorRarity.Set(Parameter, (int)RewardData.TableItemData.rarity);

    public void OnClickCreatureInfo()
    {
        if (!IsWaiting) UIPopupManager.Instance.OpenPopup<UICreatureInfoMiniBasePopup>(new UICreatureInfoMiniCapturePopupParam(RewardData.TypeKey));
    }

    public SceneObject Layout()
    {
        // Back undoes what a turn leaves behind: front off, card back on, light clear.
        var turns = new Animator { new AnimatorState("Back", new Clip("Back").Child("Front").Active((0, false)).Child("CardBack").Active((0, true)).Child("Light").Tint((0, Color.White.WithAlpha(0)))) };
        // Builds a state for each rarity, so a new member of the enum gets its turn without a
        // change here.
        foreach (var rarity in Enum.GetValues<Rarity>())
        {
            turns.Add(new AnimatorState(rarity.ToString(), Turn(rarity)) { StateChange.To("Back").WhenIs(Parameter, Waits) });
            // Added to the animator, not to a state. For Rare it leads to the state named Rare
            // once the parameter equals that rarity's number.
            turns.Add(StateChange.To(rarity.ToString()).WhenIs(Parameter, (int)rarity));
        }
        // The clips find Light, CardBack and Front by these names, so rename them in both places.
        return new(nameof(UIShopGachaResultElement), Place.Center(178, 194))
        {
            this,
            turns.As(out animatorRarity),
            new SceneObject("Light", Place.Center(250, 250)) { new Image { Sprite = Look.Art("Rays"), Tint = Color.White.WithAlpha(0), TakesPointer = false } },
            new SceneObject("CardBack", Place.Center(150, 190)) { new Image { Sprite = Look.Art("CardBack"), TakesPointer = false } },
            new SceneObject("Front", Place.Fill)
            {
                Look.Cell(),
                new ButtonEx { Clicked = OnClickCreatureInfo },
                new SceneObject("Panel", Place.Top(112, 112).Offset(0, -12)) { new Image { NeedsSprite = true, TakesPointer = false }.As(out imagePanel), Look.Icon(Place.Fill.Inset(8)).As(out imageIcon) },
                Look.Icon(Place.TopLeft(38, 38).Offset(12, -8)).As(out imageTribe),
                Look.Element(Place.Bottom(124, 24).Offset(0, 44), out uiAscendStar),
                Look.Number(Place.BottomStrip(36).Inset(8, 0).Offset(0, 8)).As(out textName),
                Look.Badge().As(out goNew),
            }.SwitchedOff(),
        };
    }

    /// <summary>The light comes first.</summary>
    static Clip Turn(Rarity rarity)
    {
        Color shine = ResourceManager.GetTextColor(rarity);
        // Back and front change places at 0.18, when both have a width of 0, so the swap is not
        // seen. The front then widens until 0.36. The light peaks at the swap and by 1 has faded
        // to nothing below Rare, or to 0.8 from Rare upwards.
        return new Clip(rarity.ToString())
            .Child("Light").Tint((0, shine.WithAlpha(0)), (Turned, shine), (1, shine.WithAlpha(rarity < Rarity.Rare ? 0 : 0.8f)))
            .Child("CardBack").Ease(Ease.InQuad).Scale((0, 1, 1), (Turned, 0, 1.1f)).Active((0, true), (Turned, false))
            .Child("Front").Active((0, false), (Turned, true)).Ease(Ease.OutBack).Scale((0, 0, 1.1f), (Turned, 0, 1.1f), (Shown, 1, 1));
    }
}
