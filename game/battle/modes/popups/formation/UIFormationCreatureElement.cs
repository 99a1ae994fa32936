/*
 * Shows one creature as a card, reports a tap through the callback in its data and opens the
 * details on a long tap. Initialize stores the data, and Refresh then chooses between the filled
 * card and the empty look. The formation in the data is only read, to mark a creature that already
 * has a place.
 */
namespace UI;

/// <summary>A creature to choose. Held, it tells everything about itself.</summary>
public class UIFormationCreatureElement : UIDataElement<UIFormationCreatureElement.UIData>, IWidget
{
    public class UIData
    {
        public CreatureData CreatureData;
        public Action<CreatureData> onClick;
        public FormationData formation;
    }

    public ActiveToggler toggleGroup;
    public UISetterCreatureElement setterElement;
    public UISetterEquipped setterEquipped;

    public string Key => Data?.CreatureData?.Guid ?? "";

    /// <summary>-1 when it has no place.</summary>
    public int SlotIndex => Data?.formation?.FindFirstSlotIndex(Key) ?? -1;

    public virtual SceneObject Layout() => new("Creature", Place.Left(104, 112))
    {
        this,
        new Image { Tint = Color.Clear },
        new UIButtonLongTap { Clicked = OnClick, OnClickLong = OnClickLongTab },
        new SceneObject("Card", Place.Fill)
        {
            Look.Element(Place.Center(126, 132).Offset(0, 2), out setterElement).Scaled(0.8f),
            Look.Element(Place.BottomRight(42, 42).Offset(4, 14), out setterEquipped),
        }.ShownBy(out toggleGroup),
    };

    public override void Initialize(UIData data)
    {
        base.Initialize(data);
        Refresh();
    }

    public override void Release()
    {
        // The callback goes before the base class releases, while Data is still at hand; a tap on
        // this data then calls nobody.
        if (Data is not null) Data.onClick = null;
        base.Release();
    }

    public void Refresh()
    {
        if (Data?.CreatureData is null) SetEmpty();
        else _Refresh();
    }

    /// <summary>
    /// Only the card is switched off; the element itself stays active and keeps its size in the
    /// row.
    /// </summary>
    public void SetEmpty() => toggleGroup.SetToggle(false);

    /// <summary>
    /// Place 0 counts as well, hence the comparison with zero: only -1 leaves the mark off.
    /// </summary>
    public void RefreshEquipped() => setterEquipped.Set(SlotIndex >= 0);

    public void OnClick() => Data?.onClick?.Invoke(Data.CreatureData);

    public virtual void OnClickLongTab()
    {
        // Looked up again by Key among the player's creatures; when it is not found there, no
        // popup opens.
        if (User.Creature.GetCreatureData(Key) is { } creature) UIPopupManager.Instance.OpenPopup<UICreatureInfoPopup>(new UICreatureInfoPopupParam(creature));
    }

    protected virtual void _Refresh()
    {
        toggleGroup.SetToggle(true);
        setterElement.Set(Data.CreatureData);
        RefreshEquipped();
    }
}
