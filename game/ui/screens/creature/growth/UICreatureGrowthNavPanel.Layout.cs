public abstract partial class UICreatureGrowthNavPanel
{
    const float ListWidth = 436;

    /// <summary>The list, what is fed beside it, and the button that does it.</summary>
    protected SceneObject Page(string emptyIcon, SceneObject upgrade, params IEnumerable<SceneObject> content)
    {
        spriteEmptyIcon = Look.Art(emptyIcon);
        uiCreatureScrollerView = new UIGrowthScroller { rowCellCount = 3 };
        scrollerAnim = Arrival();
        return new(GetType().Name, Place.Fill)
        {
            this,
            new SceneObject("Meal", Place.Fill.Inset(ListWidth + 34, 14, 20, 18))
            {
                new SceneObject("Content", Place.Fill.Inset(0, 0, 0, 76)) { new ColumnLayout { Spacing = 6 }, content },
                new SceneObject("Warning", Place.BottomStrip(58).Offset(0, 78)) { Look.Well(), Look.Body(Place.Fill.Inset(14, 6, 14, 8), color: Look.Bad).As(out textWarning) }.SwitchedOff().As(out objWarning),
                new SceneObject("Upgrade", Place.BottomStrip(72)) { upgrade }.As(out objUpgrade),
            },
            new SceneObject("ListPlace", Place.LeftStrip(ListWidth).Inset(0, 18, 0, 18).Offset(18, 0)) { scrollerAnim, uiCreatureScrollerView.Layout().Named("List") },
        };
    }

    /// <summary>Grey until enough is chosen.</summary>
    protected SceneObject Upgrade(out UIPrice price, Action clicked)
    {
        var button = Look.PriceButton(Place.Center(260, 72), out price, clicked).Named("Upgrade");
        button.Add(new SceneObject("Ready", Place.TopRight(30, 30).Offset(8, 8)) { new Image { Sprite = Look.Art("Badge"), TakesPointer = false } }.ShownBy(out togglerUpgrade));
        return button;
    }

    /// <summary>What is fed, how much there is of what else could be, and how much of it the player gives.</summary>
    protected SceneObject[] Slots() =>
    [
        Look.Element(Place.TopStrip(146), out uiMaterialSlots),
        new("Stock", Place.TopStrip(32)) { new RowLayout { Spacing = 4, Align = Align.Center }, Look.Elements(currencyKeys.Length, out uiCurrencyElements) },
        Look.Element(Place.TopStrip(52), out uiCreatureGrowthSlider),
    ];

    /// <summary>The list comes from the side, where it is only for choosing from below.</summary>
    static Animator Arrival() => new()
    {
        new AnimatorState("There") { Change(ScrollerAnim.Idle), Change(ScrollerAnim.Low) },
        Coming(ScrollerAnim.Idle, -30, 0),
        Coming(ScrollerAnim.Low, 0, -30),
    };

    static StateChange Change(ScrollerAnim way) => StateChange.To(way.ToString()).On(way.ToString());

    static AnimatorState Coming(ScrollerAnim way, float x, float y)
    {
        var clip = new Clip(way.ToString());
        clip.Child("List").Position((0, x, y), (0.18f, 0, 0));
        return new AnimatorState(way.ToString(), clip) { StateChange.To("There").AtEnd() };
    }
}

public partial class UICreatureGrowthNavPanelLevel
{
    public override SceneObject Layout() => Page("Currency_ExpDrink_000", Upgrade(out uiPrice, OnClickUpgrade).Marked("Button_LevelUp"),
    [
        Look.Element(Place.TopStrip(34), out uiCreatureLv),
        Look.Number(Place.TopStrip(30), color: Look.SoftText).As(out textTotalExp),
        .. Slots(),
    ]);
}

public partial class UICreatureGrowthNavPanelRank
{
    public override SceneObject Layout() => Page("Currency_RankUp_000", Upgrade(out uiPrice, OnClickUpgrade),
    [
        Look.Number(Place.TopStrip(30), LocalizeKey.Localize_Growth_8, color: Look.SoftText),
        Look.Element(Place.TopStrip(28), out uiAscendStarElement),
        .. Slots(),
    ]);
}

public partial class UICreatureGrowthNavPanelSkill
{
    const int MostSkills = 5;

    public override SceneObject Layout()
    {
        var icons = new SceneObject("Skills", Place.TopStrip(84)) { new RowLayout { Spacing = 12, Align = Align.Center }, Look.Elements(MostSkills, out UISkillIconElement[] skills) };
        uiSkillIconElements = [.. skills];
        return Page("Currency_SkillUp_000", Upgrade(out uiPrice, OnClickUpgrade), [icons, .. Slots()]);
    }
}

public partial class UICreatureGrowthNavPanelAscend
{
    const int MostPrices = 4;

    public override SceneObject Layout()
    {
        var prices = new SceneObject("Prices", Place.TopStrip(54)) { new RowLayout { Spacing = 8, Widths = Sizing.Fill }, Look.Elements(MostPrices, out UIAscendMaterialElement[] materials) };
        uiAscendMaterialElements = [.. materials];
        return Page("Currency_RankUp_000", Ascend(),
            Look.Element(Place.TopStrip(150), out uiAscendPreview),
            new SceneObject("Steps", Place.TopStrip(28))
            {
                Look.Element(Place.Left(140, 24).Offset(20, 0), out uiCurAscendStarElement),
                Arrow(24),
                Look.Element(Place.Right(140, 24).Offset(-20, 0), out uiNextAscendStarElement),
            }.ShownBy(out toggleAscendInfo),
            new SceneObject("News", Place.TopStrip(72))
            {
                new SceneObject("Skill", Place.Fill)
                {
                    Look.Element(Place.Left(60, 60), out uiSkillIconElement),
                    Look.Number(Place.TopStrip(34).Inset(72, 0, 0, 0), align: Align.Left).As(out textSkillName),
                },
                Look.Number(Place.BottomStrip(32).Inset(72, 0, 0, 0), align: Align.Left, color: Look.SoftText).As(out textEvoName),
            }.As(out objEvoDesc),
            prices);
    }

    public static SceneObject Arrow(float size)
    {
        var arrow = new SceneObject("Arrow", Place.Center(size, size)) { new Image { Sprite = Look.Art("MarkUp"), Tint = Look.Good, TakesPointer = false } };
        arrow.Transform.LocalRotation = -90;
        return arrow;
    }

    SceneObject Ascend()
    {
        var button = Look.MainButton(Place.Right(220, 72), LocalizeKey.Localize_Growth_4, OnClickUpgrade).Named("Upgrade");
        button.Add(new SceneObject("Ready", Place.TopRight(30, 30).Offset(8, 8)) { new Image { Sprite = Look.Art("Badge"), TakesPointer = false } }.ShownBy(out togglerUpgrade));
        return new SceneObject("Buttons", Place.Fill) { Look.QuietButton(Place.Left(140, 62), LocalizeKey.Localize_Common_Synthesis, OnClickMixer).Named("Mixer"), button };
    }
}

public partial class UIAscendMaterialElement : IWidget
{
    public SceneObject Layout() => new(nameof(UIAscendMaterialElement), Place.Left(90, 54))
    {
        this,
        Look.Cell(),
        new ButtonEx { Clicked = OnClickMixer },
        Look.Icon(Place.Left(36, 36).Offset(6, 1)).As(out imageIcon),
        Look.Number(Place.Fill.Inset(44, 2, 6, 6)).As(out textAmount),
    };
}

public partial class UICreatureGrowthAscendPreiview : IWidget
{
    const float BesideArrow = 95, UsualSize = 0.6f, MostWidth = 160, MostHeight = 120;

    public SceneObject Layout() => new(nameof(UICreatureGrowthAscendPreiview), Place.TopStrip(150))
    {
        this,
        Look.Well(),
        Look.Element(Place.Bottom(0, 0), out curSkeletonSetter),
        new SceneObject("Next", Place.Fill)
        {
            UICreatureGrowthNavPanelAscend.Arrow(34),
            Look.Element(Place.Bottom(0, 0), out nextSkeletonSetter),
        }.ShownBy(out activeToggler),
    };
}
