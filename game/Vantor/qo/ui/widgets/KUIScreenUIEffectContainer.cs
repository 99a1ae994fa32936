/*
 * The context carries no data; the work is done by its view, which makes effects as its own
 * children. The view registers itself with KUIManager when it starts to appear and withdraws when
 * its disappearing has ended, so effects can be asked for between the two.
 */
namespace qo;

/// <summary>The screen on which effects play above the others.</summary>
public class KUIScreenUIEffectContainer : KUINonModal<KUIScreenUIEffectContainer>
{
    public override void Init(Dictionary<string, object> param) { }

    public override Dictionary<string, object> OnClosed() => null;
}

public class KUIScreenUIEffectContainerView : KUINonModalView<KUIScreenUIEffectContainer>
{
    /// <summary>An effect by the template that is named like its class, at a place in pixels.</summary>
    public T Create<T>(Vector3 fromScreenPos) where T : KUIEffect
    {
        // A class named Spark needs a template whose path ends in /Spark, so renaming an effect
        // class means renaming its template.
        var path = KUISetting.Instance.UiEffectTemplatePath + "/" + typeof(T).Name;
        var template = Templates.Find(path) ?? throw new InvalidOperationException($"There is no template of an effect at {path}.");
        var copy = template.Copy(Transform);
        if (copy.Layer != SceneObject.Layer)
            throw new InvalidOperationException($"The effect {path} is on layer {ObjectLayers.NameOf(copy.Layer)}, but its container on {ObjectLayers.NameOf(SceneObject.Layer)}: they must be the same.");
        var effect = copy.Get<T>();
        // Hands over the container and the start point, without z, before the caller gets the
        // effect.
        effect.Init(this, fromScreenPos.XY());
        return effect;
    }

    public override void OnAppearAniPlaying()
    {
        base.OnAppearAniPlaying();
        KUIManager.Instance.UIEffectContainer = this;
    }

    public override void OnDisappearAniPlayed()
    {
        base.OnDisappearAniPlayed();
        // Runs before the view's object is destroyed, so the manager doesn't keep a reference to a
        // destroyed container.
        KUIManager.Instance.UIEffectContainer = null;
    }
}
