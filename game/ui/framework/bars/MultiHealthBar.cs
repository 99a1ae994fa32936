/// <summary>A bar of several layers: when one is empty it breaks, and the next one in its colour takes its place.</summary>
public partial class MultiHealthBar : Component
{
    public delegate void LayerBrokenHandler(int broken, int remaining);
    public delegate void LayerHandler(int remaining);

    public DoubleSlider healthBar;
    public Image backgroundLayer;
    /// <summary>By layer, the lowest first; with more layers than colours they begin anew.</summary>
    public Color[] layerColors = [Look.Bad, Look.Accent, Look.Good, Look.Calm];
    public Color followingColor = Color.White;
    /// <summary>In seconds: for each layer, for the last one, and for a recovery that ends on a full layer.</summary>
    public float duration = 0.1f, lastDuration = 0.2f, recoveryDuration = 0.1f;

    public event LayerBrokenHandler OnLayerBroken;
    public event LayerHandler OnLayerRecovery;
    public event LayerHandler OnRemainingLayersChanged;

    int currentLayerIndex;
    float currentHealthRatio = 1;
    bool isInitialized;

    public int totalLayers { get; private set; }

    float ratioPerLayer => 1f / totalLayers;

    int brokenLayersCount => totalLayers - 1 - currentLayerIndex;

    public int GetTotalLayers() => totalLayers;

    public float GetCurrentValue() => currentHealthRatio;

    public int GetBrokenLayersCount() => IsNear(currentHealthRatio, 0) ? totalLayers : brokenLayersCount;

    public int GetRemainingLayersCount() => totalLayers - GetBrokenLayersCount();

    public void Initialize(int numberOfLayers)
    {
        if (numberOfLayers < 1 || layerColors is not { Length: > 0 }) return;
        totalLayers = numberOfLayers;
        Reset();
        isInitialized = true;
    }

    /// <summary>Full again.</summary>
    public void Reset()
    {
        currentLayerIndex = totalLayers - 1;
        currentHealthRatio = 1;
        healthBar.SetValueInstant(1);
        ShowLayer();
        OnRemainingLayersChanged?.Invoke(GetRemainingLayersCount());
    }

    public void Release()
    {
        StopRoutine(running);
        isProcessing = isZeroAnimating = false;
        Reset();
        isInitialized = false;
    }

    public void StopAllAnimations() => healthBar.StopAllTweens();

    void ShowLayer()
    {
        if (currentLayerIndex < 0 || currentLayerIndex >= totalLayers) return;
        healthBar.SetColor(ColorOf(currentLayerIndex), followingColor);
        backgroundLayer.SceneObject.Active = currentLayerIndex != 0;
        if (currentLayerIndex != 0) backgroundLayer.Tint = ColorOf(currentLayerIndex - 1);
    }

    Color ColorOf(int layer) => layerColors[layer % layerColors.Length];

    static bool IsNear(float a, float b) => MathF.Abs(a - b) < MathF.Max(0.000001f * MathF.Max(MathF.Abs(a), MathF.Abs(b)), 8 * float.Epsilon);
}
