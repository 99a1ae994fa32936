/// <summary>
/// Shows a popup about one stone: the caller passes its guid, Initialize looks the stone up once,
/// and Refresh draws what was found.
/// </summary>
public abstract class ArtifactPopupParam(string guid)
{
    public string Guid = guid;
}

/// <summary>A question or an answer about one of the player's stones.</summary>
public abstract class ArtifactPopup<TParam> : BaseUIPopup<TParam> where TParam : ArtifactPopupParam
{
    public UIArtifactElement uiArtifactElement;

    protected ArtifactData m_ArtifactData;

    public override void Initialize()
    {
        base.Initialize();
        m_ArtifactData = User.Artifact.GetData(Param.Guid);
        // Only after the lookup, as derived popups read m_ArtifactData in their Refresh.
        Refresh();
    }

    public override void Refresh()
    {
        base.Refresh();
        uiArtifactElement.Initialize(m_ArtifactData);
    }
}
