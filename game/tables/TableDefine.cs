namespace KOL.Vantor.Table;

public partial class Table
{
    public static TableDefine Define { get; } = new();
}

/// <summary>The numbers of the game's rules.</summary>
public partial class TableDefine
{
    public float MODE_STAGE_CAMERA_ORTHO => 5.6f;
    public float MODE_STAGE_BOSS_CAMERA_ORTHO => 24;
}
