public enum CameraSettingType
{
    Field = 0,
    Battle = 1,
}

/// <summary>How the camera looks at a scene.</summary>
public struct CameraSetting
{
    /// <summary>So much above what it follows.</summary>
    public float yStartOffset;

    /// <summary>Half the height of the view.</summary>
    public float orthographSize;
    public Vector3 startPosition;

    /// <summary>Begins at the player's tamer.</summary>
    public static CameraSetting Default => Field(UnitManager.Instance.LocalPlayer.Position);

    /// <summary>Of battles: as wide on every screen.</summary>
    public static CameraSetting PvP => new() { orthographSize = Table.Define.MODE_STAGE_BOSS_CAMERA_ORTHO / (2 * Screen.Aspect) };

    public static CameraSetting Field(Vector3 startPosition) => new() { orthographSize = Table.Define.MODE_STAGE_CAMERA_ORTHO, startPosition = startPosition };
}
