/// <summary>Lets the player's creatures look for somebody to fight by themselves.</summary>
public class UIAutoBattle : UIEntity
{
    public ActiveToggler toggle;

    public override void Initialize()
    {
        base.Initialize();
        Refresh();
    }

    public void Refresh() => toggle.SetToggle(Ini.IsAutoBattleOn);

    public void OnAutoBattleClick()
    {
        Ini.IsAutoBattleOn = !Ini.IsAutoBattleOn;
        Refresh();
    }

    protected override void WhenStarted()
    {
        if (DataManager.IsValid()) Refresh();
    }
}
