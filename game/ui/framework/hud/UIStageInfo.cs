/// <summary>Where the player is in the world.</summary>
public partial class UIStageInfo : UIEntity
{
    public UIText textRegionName;
    public UIText textStageLevel;
    public UIText textStageName;

    public override void Initialize()
    {
        base.Initialize();
        Refresh();
        GameEvent.OnLocalizeChanged += OnLocalizeChanged;
    }

    public override void Release()
    {
        base.Release();
        GameEvent.OnLocalizeChanged -= OnLocalizeChanged;
    }

    public void Refresh()
    {
        var stage = User.Stage;
        textRegionName.text = Localize.Get(stage.TableRegionData.name);
        textStageLevel.text = Localize.Format(LocalizeKey.Localize_Mode_1, stage.FieldLevel);
        textStageName.text = $"{Localize.Get(stage.TableAreaData.name)} {stage.FieldNumber}";
    }

    // There is no battle with a boss to start from here yet, and no map of the world.
    public void OnStartBossBattleClick() { }
    public void OnEnterWorldMapClick() { }

    void OnLocalizeChanged(SystemLanguage language) => Refresh();
}
