/// <summary>Announces a stage: the banner comes, stays a moment and goes.</summary>
public partial class UIStageStart : Component
{
    public Label textStage;
    public Label textName;

    public void Play() => SceneObject.Active = true;

    public void Clear() => OnAnimationFinished();

    /// <summary>Called by the clip.</summary>
    public void OnAnimationFinished() => SceneObject.Active = false;
}
