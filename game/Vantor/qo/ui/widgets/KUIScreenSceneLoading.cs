/*
 * Couples a loading screen's context with its view; whoever loads the scene needs only the
 * interface and sets a plain number.
 */
namespace qo;

/// <summary>The screen that is shown while a scene is loaded.</summary>
public interface KUIScreenSceneLoadingInterface : KUIOpenableInterface
{
    /// <summary>From 0 to 1.</summary>
    float LoadingProgress { get; set; }
}

public class KUIScreenSceneLoading : KUINonModal<KUIScreenSceneLoading>, KUIScreenSceneLoadingInterface
{
    /// <summary>
    /// Holds the value behind LoadingProgress, which passes numbers on unclamped, so the caller
    /// keeps to the range.
    /// </summary>
    public readonly Observable<float> loadingProgressProperty = new(0);

    public float LoadingProgress { get => loadingProgressProperty.Value; set => loadingProgressProperty.Value = value; }

    public override void Init(Dictionary<string, object> param) { }

    public override Dictionary<string, object> OnClosed() => null;
}

public class KUIScreenSceneLoadingView : KUINonModalView<KUIScreenSceneLoading>;
