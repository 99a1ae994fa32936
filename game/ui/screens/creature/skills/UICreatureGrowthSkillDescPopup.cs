/*
 * Explains one skill in a bubble: name, description, the stats behind its effects, the buffs it
 * leaves and the gain of each level. Initialize sets the shade and calls Refresh, which reads the
 * tables by Param.SkillKey and fills the widgets that Layout built. Where there is an arrow and an
 * icon to stand beside, EachFrame moves the bubble again and again, as its size follows its texts.
 * Release tells the opener that the popup is over.
 */
using KOL.Vantor.Table;

/// <summary>What a skill does, and what its levels bring. It opens beside a skill's icon, or alone.</summary>
public partial class UICreatureGrowthSkillDescPopup : BaseUIPopup<UICreatureGrowthSkillDescPopupParam>
{
    /// <summary>
    /// Colours for the lines of levels that the skill has, and of those still to come.
    /// </summary>
    const string Reached = "#4d3340", Ahead = "#a99a96";
    /// <summary>To the edge of the window.</summary>
    const float Margin = 16;

    /// <summary>
    /// Fills the popup and gives StandBeside its coordinates, measured from the middle.
    /// </summary>
    public RectTransform popupRect;
    public RectTransform popupArea;
    /// <summary>From the middle of the icon to the bubble.</summary>
    public float offset = 56;
    [MayBeMissing] public RectTransform arrowRect;
    public UIText textSkillName;
    public UIText textSkillDesc;
    public UIText textSkillValueType;
    public UIText textSkillGainValue;
    public UISkillDescEffect[] skillEffects;
    public SceneObject objDim;
    public SceneObject objEffectsLine;
    public SceneObject objLocked;

    public override void Initialize()
    {
        base.Initialize();
        // Without the shade a press elsewhere still closes the popup, since that button is an
        // object of its own.
        objDim.Active = !Param.isImmediatelyClose;
        Refresh();
    }

    public override void Release()
    {
        base.Release();
        var closed = Param?.OnClose;
        if (closed is null) return;
        // Cleared before the call, so that a second Release, even one from within the callback,
        // does not report again.
        Param.OnClose = null;
        closed();
    }

    public override void Refresh()
    {
        base.Refresh();
        // A locked skill has level 0 and is described as level 1; objLocked below looks at the
        // real level.
        var level = Math.Max(1, Param.Lv);
        var skill = Table.Skill.GetData(Param.SkillKey);
        textSkillName.text = $"{Localize.Get(skill.name)} {Localize.Format(LocalizeKey.Localize_ArtifactUpgrade_7, level)}";
        textSkillDesc.text = Localize.Get(skill.desc);
        objLocked.Active = Param.Lv < 1;
        ShowLevels(Table.SkillLevel.GetDatas(Param.SkillKey), level);
        ShowValueTypes(skill);
        ShowEffects(skill);
    }

    /// <summary>Its height is known only when its texts have been arranged.</summary>
    protected override void EachFrame()
    {
        if (arrowRect != null && Param.Rect != null) StandBeside(Param.Rect);
    }

    /// <summary>Above it, or below where there is no room. Beside it when neither has room for all of it.</summary>
    void StandBeside(Transform icon)
    {
        var place = popupRect.WorldToLocal(icon.Position).XY();
        // Room is half the window: the way from its middle to each edge.
        var (size, room) = (popupArea.Rect.Size, popupRect.Rect.Size / 2);
        // With room.Y 500, offset 56 and a bubble 460 high, above fits while place.Y is under -16
        // and below while it is over 16. Between them the bubble goes to the side nearer the
        // middle. The turn makes the downward arrow point back at the icon.
        var (towards, turn) = place.Y + offset + size.Y < room.Y ? (Vector2.UnitY, 0)
            : place.Y - offset - size.Y > -room.Y ? (-Vector2.UnitY, 180)
            : place.X > 0 ? (-Vector2.UnitX, 90) : (Vector2.UnitX, -90);
        arrowRect.LocalPosition = (place + towards * offset).WithZ();
        arrowRect.LocalRotation = turn;
        // The farthest that the bubble's middle may lie from the window's middle with Margin left
        // at the edge.
        var mostAside = room - size / 2 - new Vector2(Margin);
        // Only the axis of towards counts: a bubble 300 high stands 56 + 150 = 206 above the icon.
        // The clamp shifts the bubble alone, so the arrow stays at the icon.
        popupArea.LocalPosition = Vector2.Clamp(place + towards * (new Vector2(offset) + size / 2), -mostAside, mostAside).WithZ();
    }

    void ShowLevels(List<TableSkillLevelData> rows, int level)
    {
        textSkillGainValue.SceneObject.Active = rows is { Count: > 1 };
        if (rows is not { Count: > 1 }) return;
        // The first row is level 1 and brings no gain, so index i stands for level i + 2. At level
        // 3, i = 1 is reached (2 < 3) and i = 2 lies ahead. The rows must be in order of level.
        textSkillGainValue.text = string.Join("\n", rows.Skip(1).Select((row, i) => $"<color={(i + 1 < level ? Reached : Ahead)}>{row.GetSkillDesc(i + 2)}</color>"));
    }

    /// <summary>The stats that decide how much it does.</summary>
    void ShowValueTypes(TableSkillData skill)
    {
        // OfType also drops null rows, and Distinct names a stat once however many effects use it.
        var types = skill.actions.Select(Table.SkillAction.GetData).OfType<TableSkillActionData>()
            .SelectMany(static action => action.effects).Select(Table.SkillEffect.GetData).OfType<TableSkillEffectData>()
            .Select(static effect => effect.valueType).Where(static type => type != StatType.None).Distinct();
        var text = string.Concat(types.Select(static type => $"[{StatUtility.ToAbbreviation(type)}]"));
        textSkillValueType.SceneObject.Active = text != "";
        textSkillValueType.text = Localize.Format(LocalizeKey.Localize_CreatureInfo_DmgBase, text);
    }

    /// <summary>What is good for somebody first.</summary>
    void ShowEffects(TableSkillData skill)
    {
        // False sorts before true, so effects that are not negative come first; the sort is stable
        // and keeps the skill's order within both groups.
        var buffs = skill.actions.Select(Table.SkillAction.GetData).OfType<TableSkillActionData>()
            .SelectMany(static action => TableClient.Client(action).skillEffectVfxKey)
            .Where(static key => Table.SkillEffectVfx.GetData(key).effectType == SkillEffectType.Buff)
            .OrderBy(static key => Table.SkillEffectVfx.GetData(key).isNegative).ToList();
        UIUtility.ActivateElements(skillEffects, buffs, static (_, element, key) => element.Initialize(key));
        objEffectsLine.Active = buffs.Count > 0;
    }
}

/// <summary>Something that a skill leaves on somebody.</summary>
public partial class UISkillDescEffect : Component
{
    public Image imageIcon;
    public UIText textDesc;

    public void Initialize(string key)
    {
        var row = Table.SkillEffectVfx.GetData(key);
        imageIcon.Sprite = ResourceManager.GetSprite(row.icon);
        textDesc.text = Localize.Get(row.message);
    }
}
