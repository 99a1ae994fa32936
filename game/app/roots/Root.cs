/// <summary>The root object of a scene: it holds the parents under which everything is placed that comes and goes.</summary>
public class Root : Component
{
    public Transform UIPopup;
    public Transform UIPopupUpper;
    public Transform Map;

    public Transform UIActorHud;
    public Transform UIHealthBar;
    public Transform UITalk;
    public Transform UIToast;
    public Transform UICombatPower;
    public Transform FloatingText;
    public Transform Effect;
    /// <summary>What skills throw.</summary>
    public Transform Projectile;
    /// <summary>Icons that fly to their counter.</summary>
    public Transform Sequence;
    public Transform Unit;
}

public class TitleRoot : Root;

public class PrologueRoot : Root;

/// <summary>The root of the lobby scene, where the game is played.</summary>
public class GameRoot : Root
{
    public UIGame UIGame;
    public UILobby UILobby;
}
