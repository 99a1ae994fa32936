public partial class UIRuneStoneFilter : IWidget
{
    /// <summary>
    /// Priorities counts the value 0 too: the levels run from 0 to 3, and each needs its own art,
    /// "Priority_0" to "Priority_3".
    /// </summary>
    const int MostRanks = 6, Rarities = 6, Priorities = 4;

    static readonly Vector2 Words = new(106, 46), Signs = new(49, 49);
    /// <summary>
    /// The stat buttons stand in this order. Each stat needs a row in Table.Stat, where Priority
    /// looks up its icon and abbreviation.
    /// </summary>
    static readonly StatType[] Stats =
    [
        StatType.AttackDamage, StatType.HealthPoint, StatType.Defense, StatType.AttackSpeed, StatType.SkillChargeSpeed,
        StatType.CriticalRate, StatType.CriticalDamage, StatType.Resistance, StatType.Accuracy,
    ];

    /// <summary>
    /// Builds the panel and, on the way, fills the fields that the other half of the class works
    /// with: the togglers, the slots and the groups. It has to run before Initialize, whose OnReset
    /// goes through all of them without a null check.
    /// </summary>
    public SceneObject Layout()
    {
        // Made before the sections because every stat button keeps a reference to this one box and
        // opens it when pressed.
        var priorities = Look.Element(Place.Fill, out UIFilterPriorityOptionBox box);
        // The sections in their order on the screen. Rarities run from 0 to 5, but their texts
        // count from 1, so rarity 0 shows Localize_Rarity_1. Ranks run from 2 to 6, five buttons
        // for six ranks, since the button for 2 also stands for 1.
        var content = new[]
        {
            Shapes(),
            Priority(box),
            Numbers(LocalizeKey.Localize_RunestoneFilter_6, EventName.RuneTypeFilter.OnClickRarity, Enumerable.Range(0, Rarities), Words, static number => FilterLayout.Text("Localize_Rarity_" + (number + 1))),
            Numbers(LocalizeKey.Localize_RunestoneFilter_7, EventName.RuneTypeFilter.OnClickRank, Enumerable.Range(2, MostRanks - 1), Signs, Stars),
            Options(),
        };
        // Each section must have a UIFilterBaseGroup at its root, as OnReset and OnRefresh call
        // every entry. The switches are put in front only afterwards, so they belong to no group
        // and are reset one by one.
        groups = [.. content.Select(static group => group.Get<UIFilterBaseGroup>())];
        return new(nameof(UIRuneStoneFilter), Place.Fill)
        {
            this,
            Look.Scroll(Place.Fill, content.Prepend(Switches())),
            priorities.SwitchedOff(),
        };
    }

    /// <summary>
    /// A cell is as wide as two word cells and a gap of 8: 106 * 2 + 8 = 220. Each toggler is
    /// created in the first argument of its Choice, because later arguments already write to it,
    /// such as objRedDot and the dim of newItemToggler.
    /// </summary>
    SceneObject Switches() => FilterLayout.Grid(Words with { X = Words.X * 2 + 8 },
    [
        FilterLayout.Choice(equippedToggler = new(), EventName.RuneTypeFilter.OnClickEquipped, FilterLayout.Text(LocalizeKey.Localize_RunestoneFilter_11)),
        FilterLayout.Choice(newItemToggler = new(), EventName.RuneTypeFilter.OnClickNew, FilterLayout.Text(LocalizeKey.Localize_RunestoneFilter_New), Look.Badge().As(out newItemToggler.objRedDot), Dim(newItemToggler)),
        FilterLayout.Choice(hideSetToggler = new(), EventName.RuneTypeFilter.OnClickHideSet, FilterLayout.Text(LocalizeKey.Localize_RunestoneFilter_OneList)),
    ]);

    SceneObject Shapes()
    {
        // Filled before the grids are built, as Family picks its buttons from this array. Both
        // families are in it, so a reset or refresh also reaches the buttons of the hidden one.
        runeTypeSlots = [.. m_IndividualParts.Select(static part => new UIFilterRuneTypeSlot { runeType = part })];
        return FilterLayout.Group(new UIFilterBaseGroup(), LocalizeKey.Localize_RunestoneFilter_3,
            new SceneObject("Shapes", Place.TopStrip(0))
            {
                new FitContent { Width = false },
                new ColumnLayout(),
                Family(isCrestStone: false).ShownBy(out toggler),
                Family(isCrestStone: true).HiddenBy(toggler),
            });
    }

    /// <summary>
    /// Takes only the slots of one family. The tick is stored in the slot and starts switched off,
    /// which fits an empty runeType.
    /// </summary>
    SceneObject Family(bool isCrestStone) => FilterLayout.Grid(Signs, runeTypeSlots.Where(slot => slot.runeType.IsCrestStone() == isCrestStone).Select(static slot =>
        FilterLayout.Choice(slot, EventName.RuneTypeFilter.OnClickRuneType,
            Look.Icon(Place.Fill.Inset(7, 6, 7, 9), Table.ArtifactParts.GetData(slot.runeType).GetIconName(Rarity.Common)),
            Look.Tick(Place.TopRight(24, 24).Offset(4, 4)).As(out slot.objActive).SwitchedOff())));

    static SceneObject Priority(UIFilterPriorityOptionBox box)
    {
        // The index is the priority itself, since SetPriority reads iconSprite[priority]. All stat
        // buttons share this one array.
        var icons = Enumerable.Range(0, Priorities).Select(static priority => Look.Art("Priority_" + priority)).ToArray();
        // The togglers are put in an array before the buttons are made from them. A lazy query
        // would create new togglers each time it is run, and the group would then hold others than
        // the buttons do. Their icon starts as "Priority_0" because SetPriority(0) returns early
        // on a fresh toggler and never sets the sprite.
        var group = new UIFilterPrioritySlotGroup { statTogglers = [.. Stats.Select(stat => new UIFilterStatToggler { statType = stat, optionBox = box, iconSprite = icons })] };
        return FilterLayout.Group(group, LocalizeKey.Localize_RunestoneFilter_Wanted, FilterLayout.Grid(Words, group.statTogglers.Select(static stat =>
            FilterLayout.Choice(stat, EventName.RuneTypeFilter.OnClickPriority,
                Stat(Table.Stat.GetData(stat.statType).icon, Table.Stat.GetData(stat.statType).abbreviation, room: 24),
                Look.Icon(Place.Right(22, 30).Offset(-3, 1), "Priority_0").As(out stat.imageIcon)).Named(stat.statType.ToString()))));
    }

    static SceneObject Numbers(string title, string message, IEnumerable<int> numbers, Vector2 size, Func<int, SceneObject> content)
    {
        // Despite its name, bit holds a plain number and not a mask. The filter data does the
        // shifting: rarity 3 becomes 1 << 3 = 8, and rank 4 becomes 1 << (4 - 1) = 8.
        var group = new UIFilterRuneTypeGroup { elements = [.. numbers.Select(static number => new UIFilterIntToggler { bit = number })] };
        return FilterLayout.Group(group, title, FilterLayout.Grid(size, group.elements.Select(element => FilterLayout.Choice(element, message, content(element.bit)))));
    }

    /// <summary>One star and two stars are one choice.</summary>
    static SceneObject Stars(int number)
    {
        var stars = Look.Icon(Place.Fill.Inset(3, 1, 3, 4), "Icon_CreStar02");
        var text = Look.Outlined(Place.Fill.Inset(-6, 0), size: 22);
        // Has to agree with SetRank in the filter data, which flips the two lowest bits, 0b11, for
        // 2 and a single bit for any other rank, such as 16 for 5.
        text.Get<Label>().Text = number == 2 ? "1-2" : number.ToString();
        stars.Add(text);
        return stars;
    }

    SceneObject Options()
    {
        // The header shares its two arrays with the panel, so both work on the same buttons. The
        // lists are built before the section buttons because ShownBy hands out the togglers that
        // Section needs.
        var header = new UIFilterStatHeader();
        var parts = Table.ArtifactParts.Values;
        // Many parts can have the same option, so the keys of all parts are merged and each gets
        // one button.
        header.stringTogglers = mainStatSlots = [.. Keys(parts.SelectMany(static part => part.mainOptions)).Select(static key => new UIFilterStringToggler { key = key })];
        header.runeOptionFilters = subStatSlots = [.. Keys(parts.SelectMany(static part => part.subOptions)).Select(static key => new UIFilterRuneOptionFilter { key = key })];
        var main = Choices(mainStatSlots, EventName.RuneTypeFilter.OnClickMainOption).ShownBy(out header.mainStatToggler);
        var sub = Choices(subStatSlots, EventName.RuneTypeFilter.OnClickSubOption).ShownBy(out header.subStatToggler);
        return new SceneObject("Options", Place.TopStrip(0))
        {
            header,
            new FitContent { Width = false },
            new ColumnLayout { Spacing = 8 },
            new SceneObject("Sections", Place.TopStrip(50))
            {
                new RowLayout { Spacing = 8, Widths = Sizing.Fill },
                Section(LocalizeKey.Localize_RunestoneFilter_4, header.mainStatToggler, header.OnBtnMainStat).Named("MainStat"),
                Section(LocalizeKey.Localize_RunestoneFilter_5, header.subStatToggler, header.OnBtnSubStat).Named("SubStat"),
            },
            main,
            sub,
            new SceneObject("Room", Place.TopStrip(8)).SwitchedOff().As(out header.objEmpty),
        };
    }

    /// <summary>Bright while it is open.</summary>
    static SceneObject Section(string title, ActiveToggler isOpen, Action clicked)
    {
        // Joins the toggler's group, so it goes on and off together with the list below. It takes
        // no pointer, which lets a press through to the button under it.
        var open = new SceneObject("Open", Place.Fill) { new Image { Sprite = Look.Art("ButtonMain"), TakesPointer = false } }.SwitchedOff();
        isOpen.group.Add(open);
        // The width of 0 is no mistake to be filled in by hand: the row around it shares out its
        // width with Sizing.Fill.
        var button = Look.QuietButton(Place.Left(0, 50), clicked: clicked);
        button.Add(open);
        button.Add(Look.Number(Place.Fill.Inset(8, 4, 8, 11), title));
        return button;
    }

    /// <summary>
    /// Drops repeated keys and sorts by character code, so the order is the same in every language.
    /// Parts with b, a and a, c give a, b, c.
    /// </summary>
    static IEnumerable<string> Keys(IEnumerable<string> options) => options.Distinct().Order(StringComparer.Ordinal);

    /// <summary>
    /// Serves main and sub options alike. Only options of the type ArtifactPer get " %" after their
    /// abbreviation: "ATK" would become "ATK %".
    /// </summary>
    static SceneObject Choices<T>(IEnumerable<T> options, string message) where T : UIFilterStringToggler => FilterLayout.Grid(Words, options.Select(option =>
    {
        var row = Table.Option.GetData(option.key);
        return FilterLayout.Choice(option, message, Stat(row.icon, row.abbreviation + (row.modeType == StatModType.ArtifactPer ? " %" : "")), Dim(option));
    }));

    /// <summary>
    /// The text starts at 30, just past the icon, which ends at 3 + 25 = 28. The room is what stays
    /// free on the right; the stat buttons ask for 24 because their priority icon stands there.
    /// </summary>
    static SceneObject Stat(string icon, string name, float room = 2)
    {
        var text = Look.Number(Place.Fill.Inset(30, 0, room, 3), align: Align.Left);
        text.Get<Label>().Text = name;
        return new SceneObject("Stat", Place.Fill) { Look.Icon(Place.Left(25, 25).Offset(3, 1), icon), text };
    }

    /// <summary>Keeps presses from what is of no use now.</summary>
    static SceneObject Dim<T>(UIFilterToggler<T> toggler) => new SceneObject("Dim", Place.Fill)
    {
        new Image { Sprite = Look.Art("Cell"), Tint = Look.Ink.WithAlpha(0.5f) },
        new ButtonEx { isAnimation = false, Clicked = static () => { } },
    }.SwitchedOff().As(out toggler.objDim);
}
