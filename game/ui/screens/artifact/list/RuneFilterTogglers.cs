/// <summary>A part, or several at once.</summary>
public class UIFilterRuneTypeSlot : UIFilterToggler<ArtifactPartType>
{
    public ArtifactPartType runeType;

    /// <summary>Marks it while it is chosen.</summary>
    public SceneObject objActive;

    public override void OnBtn()
    {
        param = runeType;
        base.OnBtn();
    }

    public void OnRefresh(ArtifactPartType filterRuneType) => objActive.Active = filterRuneType != ArtifactPartType.None && (runeType & ~filterRuneType) == 0;
}

/// <summary>The filter decides whether it is on: there may be too many already.</summary>
public class UIFilterRuneOptionFilter : UIFilterStringToggler
{
    public override void OnBtn() => EventManager.UI.Send(EventName, key);
}
