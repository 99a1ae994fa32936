/// <summary>A row of the guide to a boss.</summary>
public abstract class UIBossGuideContentElement<T> : ListCell
{
    /// <summary>
    /// Null or default until Initialize has run.
    /// </summary>
    public T Data;

    /// <summary>
    /// The overrides call this first and then fill their texts and images, so Data and what is seen
    /// belong to the same row.
    /// </summary>
    public virtual void Initialize(T cellData) => Data = cellData;
}

public class UIBossGuideHeaderElement : UIBossGuideContentElement<UIBossGuidePopup.HeaderData>, IWidget
{
    public Label textTitle;

    public SceneObject Layout() => new(nameof(UIBossGuideHeaderElement), Place.TopStrip(50)) { this, Look.Title(Place.Fill.Inset(8, 0), align: Align.Left).As(out textTitle) };

    /// <summary>
    /// Header is a key for the localized texts, not the text itself.
    /// </summary>
    public override void Initialize(UIBossGuidePopup.HeaderData cellData)
    {
        base.Initialize(cellData);
        textTitle.Text = Localize.Get(cellData.Header);
    }
}

public class UIBossGuideDescElement : UIBossGuideContentElement<UIBossGuidePopup.DescData>, IWidget
{
    public Label textDesc;

    public SceneObject Layout() => new(nameof(UIBossGuideDescElement), Place.TopStrip(60)) { this, Look.Body(Place.Fill.Inset(8, 0), align: Align.Left).As(out textDesc) };

    /// <summary>
    /// As with the header, the description is looked up by its key at the moment the row is filled.
    /// </summary>
    public override void Initialize(UIBossGuidePopup.DescData cellData)
    {
        base.Initialize(cellData);
        textDesc.Text = Localize.Get(cellData.Description);
    }
}

public class UIBossGuideSkillElement : UIBossGuideContentElement<UIBossGuidePopup.SkillData>, IWidget
{
    public Image imageIcon;
    public Label textName;
    public Label textDesc;
    public Label textType;

    /// <summary>
    /// The icon ends at 20 + 76 = 96, and the texts begin at 112. The name stops 200 before the
    /// right edge, since the type takes 170 + 20 = 190 there. The description starts at 46, right
    /// where the name strip ends: 12 + 34.
    /// </summary>
    public SceneObject Layout() => new(nameof(UIBossGuideSkillElement), Place.TopStrip(124))
    {
        this,
        Look.Cell(),
        Look.Icon(Place.TopLeft(76, 76).Offset(20, -20)).As(out imageIcon),
        Look.Number(Place.TopStrip(34).Inset(112, 0, 200, 0).Offset(0, -12), align: Align.Left).As(out textName),
        Look.Caption(Place.TopRight(170, 34).Offset(-20, -12), align: Align.Right).As(out textType),
        Look.Body(Place.Fill.Inset(112, 46, 20, 14), align: Align.TopLeft).As(out textDesc),
    };

    public override void Initialize(UIBossGuidePopup.SkillData cellData)
    {
        base.Initialize(cellData);
        // The data brings only the key; icon, name, type and description are all read from the
        // skill table, so the key has to exist there.
        var skill = Table.Skill.GetData(cellData.SkillKey);
        imageIcon.Sprite = ResourceManager.GetSprite(skill.icon);
        textName.Text = Localize.Get(skill.name);
        textType.Text = Localize.Get(ResourceManager.GetTypeName(skill.skillType));
        textDesc.Text = Localize.Get(skill.desc);
    }
}

/// <summary>A row of creatures that do well.</summary>
public class UIBossGuideCreatureFrameElement : UIBossGuideContentElement<UIBossGuidePopup.AdvanceData>, IWidget
{
    /// <summary>
    /// Layout makes this many elements once, and Initialize reuses them for whatever creatures the
    /// row gets.
    /// </summary>
    const int Most = 6;

    public UIBossGuideCreatureElement[] uiElements;

    public SceneObject Layout() => new(nameof(UIBossGuideCreatureFrameElement), Place.TopStrip(136))
    {
        this,
        new RowLayout { Padding = new Edges(16, 10, 8, 8), Spacing = 16, Align = Align.Left },
        Look.Elements(Most, out uiElements),
    };

    public override void Initialize(UIBossGuidePopup.AdvanceData cellData)
    {
        base.Initialize(cellData);
        // Each entry is the key of a creature, which Show looks up in the creature table. The
        // lambda is static and gets all it needs through its arguments.
        UIUtility.ActivateElements(uiElements, cellData.AdvCreatures, static (_, element, creature) => element.Show(creature));
    }
}
