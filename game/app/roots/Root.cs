/// <summary>The root object of a scene: it holds the parents under which everything is placed that comes and goes.</summary>
public class Root : Component
{
    public Transform UIPopup { get; set; }
    public Transform UIPopupUpper { get; set; }
    public Transform Map { get; set; }

    public Transform UIActorHud { get; set; }
    public Transform UIHealthBar { get; set; }
    public Transform UITalk { get; set; }
    public Transform UIToast { get; set; }
    public Transform UICombatPower { get; set; }
    public Transform FloatingText { get; set; }
    public Transform Effect { get; set; }
    /// <summary>What skills throw.</summary>
    public Transform Projectile { get; set; }
    /// <summary>Icons that fly to their counter.</summary>
    public Transform Sequence { get; set; }
    public Transform Unit { get; set; }
}

public class TitleRoot : Root;

public class PrologueRoot : Root;

/// <summary>The root of the lobby scene, where the game is played.</summary>
public class GameRoot : Root
{
    public UIGame UIGame { get; set; }
    public UILobby UILobby { get; set; }
}
