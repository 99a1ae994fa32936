using Gallery;
using KOL.Vantor.Table;

namespace Devtools;

public class BuffMonitorPage : GalleryPage
{
    public override string Hint => "A fight with its buffs.  F8: shows and hides them.";

    public override void Open(SceneObject stage, SceneObject canvas)
    {
        BattleGround.Open(stage, canvas);
        GameManager.Instance.Transition(new BattleShow("Map_Battle_Green", BattleLineUps.Draw(), BattleLineUps.Draw()));
        var monitor = new TeamBuffDebugMonitor();
        stage.Add(new SceneObject("Monitor") { monitor });
        monitor.Toggle();
    }

    public override void Close() => BattleGround.Close();
}
