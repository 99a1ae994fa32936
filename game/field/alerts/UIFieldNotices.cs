/// <summary>What the lobby says about the field: who roams there, who was met or caught, and where to go.</summary>
public partial class UIFieldNotices : UIEntity
{
    public UICaptureAlert uiCaptureAlert;
    public UICreatureEncounter uiCreatureEncounter;

    public override void Initialize()
    {
        base.Initialize();
        uiCaptureAlert.Initialize();
        uiCreatureEncounter.Initialize();
    }

    public override void Release()
    {
        base.Release();
        uiCaptureAlert.Release();
        uiCreatureEncounter.Release();
    }
}
