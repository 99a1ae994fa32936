/// <summary>What the complete sets of a creature give. It is there until the player touches something else.</summary>
public class UIRuneSetsPopover : Component, IWidget
{
    /// <summary>
    /// Layout makes this many rows up front, and OnActive only fills them.
    /// </summary>
    const int MostSets = 4;

    public RectTransform popupArea;
    public UIRuneSetsPopoverElement[] uiRuneSetsElement;

    /// <summary>
    /// Switches the object on first, then hands each complete set's key to a row of its own, in the
    /// order the sorting gives.
    /// </summary>
    public void OnActive(CreatureData creature)
    {
        SceneObject.Active = true;
        UIUtility.ActivateElements(uiRuneSetsElement, Logic.Artifact.SortingCompleteSets(creature.equipArtifacts.Values), static (_, element, key) => element.OnRefresh(key));
    }

    public void OnBtnExit() => SceneObject.Active = false;

    /// <summary>
    /// Looks for a press in each frame. The test is against the inner area and not against the
    /// whole object, which fills its parent, so a press on the rows leaves it open.
    /// </summary>
    protected override void EachFrame()
    {
        if (UIUtility.IsPressedBeside(popupArea)) OnBtnExit();
    }

    public SceneObject Layout() => new(nameof(UIRuneSetsPopover), Place.Fill)
    {
        this,
        new SceneObject("Area", Place.Center(360, 0))
        {
            new Image { Sprite = Look.Art("Toast") },
            new FitContent { Width = false },
            new ColumnLayout { Padding = new Edges(18, 16, 18, 18), Spacing = 10 },
            Look.Elements(MostSets, out uiRuneSetsElement),
        }.As(out popupArea),
    };
}

/// <summary>One complete set.</summary>
public class UIRuneSetsPopoverElement : Component, IWidget
{
    public Image imageIcon;
    public UIText textName;
    public UIText textDesc;

    /// <summary>
    /// Reads the row without a null check, so the key must be one the table knows.
    /// </summary>
    public void OnRefresh(string key)
    {
        var category = Table.ArtifactCategory.GetData(key);
        imageIcon.Sprite = category.ShortIcon;
        textName.text = Localize.Get(category.title);
        textDesc.text = $"{category.GetSetRequireCount()} : {category.GetSetEffectDesc()}";
    }

    /// <summary>
    /// The strip of 52 is shared by the name (28) and the description (24). Both start at 54, which
    /// leaves 10 beside the icon of 44.
    /// </summary>
    public SceneObject Layout() => new(nameof(UIRuneSetsPopoverElement), Place.TopStrip(52))
    {
        this,
        Look.Icon(Place.Left(44, 44)).As(out imageIcon),
        Look.Number(Place.TopStrip(28).Inset(54, 0, 0, 0), align: Align.Left, color: Look.LightText).As(out textName),
        Look.Caption(Place.BottomStrip(24).Inset(54, 0, 0, 0), align: Align.Left, color: Look.LightText).As(out textDesc),
    };
}
