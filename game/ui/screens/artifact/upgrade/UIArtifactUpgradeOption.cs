/// <summary>How far a run of upgrades can go.</summary>
public class UIArtifactUpgradeOption : Component, IWidget
{
    /// <summary>
    /// Made in Layout, one for each value of the enum from 1 up to 16, so OnRefresh needs Layout to
    /// have run.
    /// </summary>
    public UIArtifactUpgradeOptionSlot[] slots;

    /// <summary>On while a run is under way.</summary>
    public ActiveToggler toggleGrading;

    /// <summary>
    /// Also turns toggleGrading off, which is how the popup's OnFinish hides the stop button after
    /// a run.
    /// </summary>
    public void OnRefresh(int artifactLevel, ArtifactUpgradeType artifactUpgradeType)
    {
        toggleGrading.SetToggle(false);
        foreach (var slot in slots) slot.OnRefresh(artifactLevel, artifactUpgradeType);
    }

    public void OnToggleUpgrading(bool isUpgrading) => toggleGrading.SetToggle(isUpgrading);

    public SceneObject Layout()
    {
        slots = [.. Enum.GetValues<ArtifactUpgradeType>().Select(static target => new UIArtifactUpgradeOptionSlot { targetLevel = target })];
        return new(nameof(UIArtifactUpgradeOption), Place.TopStrip(94))
        {
            this,
            Look.Caption(Place.TopStrip(28), LocalizeKey.Localize_ArtifactUpgrade_5, Align.Left),
            new SceneObject("Slots", Place.BottomStrip(60)) { new RowLayout { Spacing = 6, Widths = Sizing.Preferred }, slots.Select(static slot => slot.Layout()) },
        };
    }
}

/// <summary>
/// One goal in the row. OnRefresh decides whether it is reached or chosen, and a click sends the
/// goal as an event that UIArtifactUpgradePopup takes up in OnEvent.
/// </summary>
public class UIArtifactUpgradeOptionSlot : Component, IWidget
{
    /// <summary>
    /// One slot of 150, four of 70 and four gaps of 6 make 454, which fits the 470 of the popup's
    /// right strip.
    /// </summary>
    const float Width = 70, WidthOfNext = 150;

    public ActiveToggler togglerDisable;
    public ActiveToggler togglerSelect;
    public ArtifactUpgradeType targetLevel;

    public void OnRefresh(int artifactLevel, ArtifactUpgradeType artifactUpgradeType)
    {
        // Level1 means one level more and not level 1, so it never counts as reached. At level 5,
        // Level4 is disabled while Level1 and Level8 stay open.
        var (isNext, isReached) = (targetLevel == ArtifactUpgradeType.Level1, artifactLevel >= (int)targetLevel);
        togglerDisable.SetToggle(!isNext && isReached);
        // A chosen goal loses its mark once it is reached: with Level8 chosen, a stone of level 8
        // shows the check instead.
        togglerSelect.SetToggle(artifactUpgradeType == targetLevel && (isNext || !isReached));
    }

    /// <summary>What the stone has reached is no goal any more.</summary>
    public void OnClickOption()
    {
        // Relies on what the last OnRefresh left in the toggler.
        if (!togglerDisable._Toggle) EventManager.Send(EventName.Rune.OnClickUpgradeTargetLevel, targetLevel);
    }

    public SceneObject Layout()
    {
        var isNext = targetLevel == ArtifactUpgradeType.Level1;
        return new SceneObject(targetLevel.ToString(), Place.Left(Width, 60).AboutMiddle)
        {
            this,
            new Image { Sprite = Look.Art("ButtonQuiet") },
            new ButtonEx { Clicked = OnClickOption },
            new SceneObject("Chosen", Place.Fill) { new Image { Sprite = Look.Art("ButtonMain"), TakesPointer = false } }.ShownBy(out togglerSelect),
            isNext ? Look.Number(Place.Fill.Inset(12, 4, 12, 10), LocalizeKey.Localize_ArtifactUpgrade_6) : Level(),
            new SceneObject("Reached", Place.Fill) { new Image { Sprite = Look.Art("ButtonQuiet"), Tint = Look.Ink.WithAlpha(0.5f), TakesPointer = false }, Look.Icon(Place.Center(34, 34).Offset(0, 3), "Check") }.ShownBy(out togglerDisable),
        }.Wide(isNext ? WidthOfNext : Width);
    }

    /// <summary>
    /// Shows the goal as its number, so Level12 reads "+12".
    /// </summary>
    SceneObject Level()
    {
        var level = Look.Number(Place.Fill.Inset(6, 4, 6, 10)).As(out Label label);
        label.Text = $"+{(int)targetLevel}";
        return level;
    }
}
