/*
 * Shows a creature's level, rarity panel and icon, with marks for news about it. Initialize stores
 * the short data and Refresh draws it; the marks need the player's full creature, which is looked
 * up by Guid and may be null.
 */
using KOL.Vantor.Table;

/// <summary>A creature in a list, with marks for what could be done with it.</summary>
public partial class UICreatureElement : UIElement<CreatureShortData>
{
    public Action<UICreatureElement> onClick;
    public SceneObject goRedDot;
    public SceneObject goUpArrow;
    public SceneObject goNew;
    public Image imagePanel;
    public Image imageIcon;
    public UIText textLevel;

    public string Key => Data?.Key ?? "";

    public override void Initialize(CreatureShortData data)
    {
        base.Initialize(data);
        Refresh();
    }

    /// <summary>
    /// Drops the callback so that a released cell no longer holds on to its owner; whoever uses the
    /// cell again must set it.
    /// </summary>
    public override void Release() => onClick = null;

    public override void Refresh()
    {
        textLevel.text = TextFormat.Level(Data.Level);
        imagePanel.Sprite = ResourceManager.GetSprite(Data.TableRarityData.iconPanel);
        imageIcon.Sprite = Data.TableCreatureEvoData.GetIcon();
        ShowMarks(User.Creature.GetCreatureData(Data.Guid));
    }

    public void OnClick() => onClick?.Invoke(this);

    /// <summary>Nobody's creature has none. The dot is more important than the arrow.</summary>
    void ShowMarks(CreatureData creature)
    {
        var hasSkill = creature?.IsSkillNoti() ?? false;
        goRedDot.Active = hasSkill;
        // The arrow needs an owned creature, no skill notice, growth unlocked and a level that can
        // still rise.
        goUpArrow.Active = creature is not null && !hasSkill && UnlockManager.IsUnlock(UnlockKey.Unlock_CreatureGrowth) && creature.Level.CanLevelUp();
        goNew.Active = creature is { IsNew: true };
    }
}
