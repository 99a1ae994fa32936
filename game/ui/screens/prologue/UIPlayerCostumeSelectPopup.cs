using KOL.Vantor.Table;

public class UIPlayerCostumeSelectPopupParam;

/// <summary>A new player chooses how the tamer looks.</summary>
public class UIPlayerCostumeSelectPopup : BaseUIPopup<UIPlayerCostumeSelectPopupParam>
{
    const int Parts = 5;

    public Skeleton skeleton;
    public UIPlayerCostumePresetGroupElement[] uiElements;

    public UIPlayerCostumeSelectPopup() => SupportsBackKey = false;

    public IReadOnlyList<TableTamerCostumePresetData> Datas { get; private set; }

    public override void Initialize()
    {
        base.Initialize();
        Datas = Table.TamerCostumePreset.Values;
        skeleton.SetSkeletonAnimation(PlayerProfile.TamerProfile.SkeletonName, loop: true, "Idle");
        Refresh();
    }

    public override void Refresh()
    {
        base.Refresh();
        skeleton.SetAttachments(User.Account.UsingSkins);
        UIUtility.ActivateElements(uiElements, Datas, static (_, group, preset) => group.Initialize(preset));
    }

    public void OnRandomChoiceClick()
    {
        foreach (var preset in Datas) User.Account.SetCostume(preset.costumes[UtilRandom.Range(0, preset.costumes.Count)]);
        Refresh();
    }

    public void OnSubmitClick()
    {
        OnClosePopup();
        EventManager.LogEvent.Send(EventName.FTUE.Prologue.SetAvatarCompleted);
    }

    protected override SceneObject[] Layout() =>
    [
        UIDialogue.Figure(Place.Bottom(0, 0).Offset(-374, 110), facesRight: true).As(out skeleton),
        new("Panel", Place.Center(780, 600).Offset(214, 0))
        {
            Look.Panel(),
            Look.Header(LocalizeKey.Localize_Prologue_CostumeSetting),
            new SceneObject("Groups", Place.Fill.Inset(30, 86, 24, 0)) { new ColumnLayout { Spacing = 2 }, Look.Elements(Parts, out uiElements) },
            Look.QuietButton(Place.BottomLeft(240, 72).Offset(138, 26), LocalizeKey.Localize_Prologue_CostumeRandom, OnRandomChoiceClick).Named("Random"),
            Look.MainButton(Place.BottomRight(240, 72).Offset(-138, 26), LocalizeKey.Localize_Common_Confirm, OnSubmitClick),
        },
    ];
}
