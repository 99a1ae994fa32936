/*
 * Stages a battle between two drawn line-ups and adds the buff monitor, the damage monitor and the
 * time controls to it.
 */
using Gallery;

namespace Devtools;

public class BuffMonitorPage : GalleryPage
{
    public override string Hint => "A fight with its buffs and blows.  F8, F9: show and hide them.  Hold A: slower.  S: faster.  D: as usual.";

    public override void Open(SceneObject stage, SceneObject canvas)
    {
        BattleGround.Open(stage, canvas);
        GameManager.Instance.Transition(new BattleShow("Map_Battle_Green", BattleLineUps.Draw(), BattleLineUps.Draw()));
        var monitor = new TeamBuffDebugMonitor();
        stage.Add(new SceneObject("Monitor") { monitor, new DamageMonitor { IsVisible = true }, new TimeController() });
        monitor.Toggle();
    }

    public override void Close()
    {
        // The time scale is global, so a fight left in slow motion would slow whatever is opened
        // next.
        Time.Scale = 1;
        BattleGround.Close();
    }
}
