public partial class UICreatureFilter : IWidget
{
    /// <summary>
    /// Choices are made by count and not from the tables. Ranks run from 1 to 6, rarities from 0 to
    /// 5, roles from 1 to 4, and tribes get the enum values 1 to 18.
    /// </summary>
    const int Ranks = 6, Rarities = 6, Roles = 4, Tribes = 18;

    /// <summary>Creatures that nobody owns have no rank.</summary>
    public bool HasRanks = true;

    /// <summary>
    /// HasRanks is read here, so it has to be set before the panel is laid out. Initialize,
    /// OnRefresh and OnBtnReset go through the groups collected here and can run only afterwards.
    /// </summary>
    public SceneObject Layout()
    {
        SceneObject[] content =
        [
            .. HasRanks ? [RankGroup()] : Array.Empty<SceneObject>(),
            Numbers(LocalizeKey.Localize_Filter_4, EventName.CreatureFilter.OnClickRarity, Rarities, 0, FilterLayout.Words, static number => FilterLayout.Text("Localize_Rarity_" + (number + 1))),
            Numbers(LocalizeKey.Localize_Filter_7, EventName.CreatureFilter.OnClickRole, Roles, 1, FilterLayout.Words, static number => FilterLayout.Text("Localize_Role_" + number)),
            TribeGroup(),
            Effects(LocalizeKey.Localize_Common_Buff, UICreatureFilterType.Buff),
            Effects(LocalizeKey.Localize_Common_Debuff, UICreatureFilterType.Debuff),
            OtherEffects(),
        ];
        // FilterLayout.Group puts the group component on the outermost object, where Get finds it.
        // The two parts of the other effects are not in this list; their outer group counts and
        // resets them, so nothing is counted twice.
        groups = [.. content.Select(static group => group.Get<UIFilterBaseGroup>())];
        return new(nameof(UICreatureFilter), Place.Fill)
        {
            this,
            Look.Panel(),
            Look.Scroll(Place.Fill.Inset(14, 16, 14, 94), content),
            new SceneObject("Buttons", Place.BottomStrip(62).Inset(18, 0).Offset(0, 22))
            {
                new RowLayout { Spacing = 14, Widths = Sizing.Fill },
                Look.QuietButton(Place.Left(0, 62), LocalizeKey.Localize_Filter_14, OnBtnReset),
                Look.MainButton(Place.Left(0, 62), LocalizeKey.Localize_Filter_15, OnBtnHide),
            },
        };
    }

    /// <summary>
    /// Ranks start at 1 because UICreatureFilterData.SetRank shifts by one less than the rank:
    /// ranks 1 to 6 use bits 0 to 5.
    /// </summary>
    static SceneObject RankGroup() => Numbers(LocalizeKey.Localize_Filter_3, EventName.CreatureFilter.OnClickRank, Ranks, 1, FilterLayout.Signs,
        static number => Look.Icon(Place.Center(34, 34).Offset(-10, 0), "Icon_CreStar02"), Digit);

    /// <summary>
    /// Makes choices for the numbers from first to first + count - 1; first 1 and count 4 give 1 to
    /// 4. Each number is kept in bit, is sent with the message, and is passed to each function in
    /// content, which draws one part of the choice.
    /// </summary>
    static SceneObject Numbers(string title, string message, int count, int first, Vector2 size, params Func<int, SceneObject>[] content)
    {
        // The togglers are put into an array before they are laid out, so those on screen are the
        // same ones that the group counts and resets.
        var group = new UICreatureIntTypeGroup { elements = [.. Enumerable.Range(first, count).Select(static number => new UIFilterIntToggler { bit = number })] };
        return FilterLayout.Group(group, title, FilterLayout.Grid(size, group.elements.Select(element => FilterLayout.Choice(element, message, content.Select(part => part(element.bit))))));
    }

    static SceneObject Digit(int number)
    {
        // The digit is written into the label itself, since the text passed to Look.Number
        // elsewhere here is a localisation key.
        var digit = Look.Number(Place.Right(24, 40).Offset(-8, 0));
        digit.Get<Label>().Text = number.ToString();
        return digit;
    }

    /// <summary>Whom one wants to beat, not who one is.</summary>
    static SceneObject TribeGroup()
    {
        // The togglers have no tribe yet. The group's Initialize gives them their tribe, icon and
        // name.
        var group = new UICreatureTribeTypeGroup { elements = [.. Enumerable.Range(0, Tribes).Select(static _ => new UIFilterTribeType())] };
        return FilterLayout.Group(group, LocalizeKey.Localize_Filter_GoodAgainst, FilterLayout.Grid(FilterLayout.Words, group.elements.Select(static element =>
            FilterLayout.Choice(element, EventName.CreatureFilter.OnClickTribeType,
                Look.Icon(Place.Left(34, 34).Offset(8, 1)).As(out element.imageIcon),
                Look.Number(Place.Fill.Inset(46, 2, 6, 5), align: Align.Left).As(out element.textTribe)))));
    }

    static SceneObject Effects(string title, UICreatureFilterType type)
    {
        // Buffs and debuffs send the same message; the effect's key, sent as param, tells them
        // apart.
        var group = EffectGroup(type);
        return FilterLayout.Group(group, title, Signs(group, EventName.CreatureFilter.OnClickBuff));
    }

    static SceneObject OtherEffects()
    {
        // The outer group has the title, the fold and the count for both parts. Each part is only
        // a component on its own grid, with no toggler or badge.
        var group = new UIFilterOtherEffectGroup { buffTypeGroup = EffectGroup(UICreatureFilterType.Positive), debuffTypeGroup = EffectGroup(UICreatureFilterType.Negative) };
        return FilterLayout.Group(group, LocalizeKey.Localize_Filter_OtherEffects, Part(group.buffTypeGroup), Part(group.debuffTypeGroup));

        static SceneObject Part(UICreatureEffectTypeGroup part)
        {
            var signs = Signs(part, EventName.CreatureFilter.OnClickOtherEffect);
            signs.Add(part);
            return signs;
        }
    }

    /// <summary>
    /// Makes one toggler for each effect of the type, from the same lookup that the group's
    /// Initialize uses later to hand out the keys, so both go by the same list.
    /// </summary>
    static UICreatureEffectTypeGroup EffectGroup(UICreatureFilterType type) =>
        new() { skillFilterType = type, elements = [.. TableClient.Client(Table.SkillEffectVfx).GetSkillEffectGroup(type).Select(static _ => new UIFilterSkillEffect { isPopuover = true })] };

    static SceneObject Signs(UICreatureEffectTypeGroup group, string message) => FilterLayout.Grid(FilterLayout.Signs,
        group.elements.Select(element => FilterLayout.Choice(element, message, Look.Icon(Place.Fill.Inset(9, 8, 9, 12)).As(out element.imageIcon))));
}
