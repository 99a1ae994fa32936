/// <summary>The player's creatures, one portrait for each.</summary>
public class UIBattlePlayerStatus : UIBattleEntityStatus, IWidget
{
    public UIBattleCreatureElement[] uiBattleElements;

    public IReadOnlyList<Creature> PlayerUnits { get; private set; } = [];

    public SceneObject Layout()
    {
        // One portrait is built for each formation slot and later only switched on or off, so the
        // length of this array limits how many units can be seen.
        var portraits = Look.Elements(FormationData.MAX_SLOT, out uiBattleElements).ToArray();
        portraits[0].Marked("Button_Skill");
        return new(nameof(UIBattlePlayerStatus), Place.BottomStrip(150).Offset(0, 10)) { this, new RowLayout { Spacing = 16, Align = Align.Bottom }, portraits };
    }

    public override void OnInitialize() => UnitManager.Instance.OnCreatureAdded += OnCreatureCountChanged;

    /// <summary>
    /// Without the unsubscription the event would keep this panel referenced and go on calling it
    /// after its release.
    /// </summary>
    public override void OnRelease()
    {
        UnitManager.Instance.OnCreatureAdded -= OnCreatureCountChanged;
        foreach (var element in uiBattleElements) element.Release();
    }

    public override void OnEnter() => RefreshBattleElements();

    public void Refresh() => RefreshBattleElements();

    /// <summary>Those for whom there is no room are not shown.</summary>
    public void RefreshBattleElements()
    {
        PlayerUnits = UnitManager.Instance.FindUnits(Team.Player1);
        for (var i = 0; i < uiBattleElements.Length; i++)
        {
            var element = uiBattleElements[i];
            element.SceneObject.Active = i < PlayerUnits.Count;
            if (i >= PlayerUnits.Count) continue;
            // The whole row is bound anew whenever a creature is added, so an element may still
            // hold an earlier one and has to let go first. With 5 elements and 3 units, elements 0
            // to 2 are bound again, while 3 and 4 are switched off and skipped.
            element.Release();
            element.Initialize(PlayerUnits[i]);
        }
    }

    void OnCreatureCountChanged(Creature creature) => RefreshBattleElements();
}
