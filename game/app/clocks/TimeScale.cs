public enum TimeScaleLayer
{
    /// <summary>Everything that lives on scaled time.</summary>
    Engine = 0,
    /// <summary>Gameplay alone.</summary>
    Unit = 1,
}

/// <summary>Slows, speeds up or stops time for a while. Each Begin has its End, which puts back what was before.</summary>
public sealed class TimeScale : IDisposable
{
    /// <summary>The speeds that a battle can have, by step.</summary>
    public static readonly int[] PresetSteps = [1, 2];

    static readonly Dictionary<TimeScaleLayer, Stack<float>> s_TimeScales = new()
    {
        [TimeScaleLayer.Engine] = [],
        [TimeScaleLayer.Unit] = [],
    };

    readonly TimeScaleLayer layer;

    /// <summary>For a using block.</summary>
    public TimeScale(float timeScale, TimeScaleLayer layer)
    {
        this.layer = layer;
        Begin(timeScale, layer);
    }

    public void Dispose() => End(layer);

    public static void Begin(float timeScale, TimeScaleLayer layer)
    {
        var before = Get(layer);
        Set(layer, timeScale);
        s_TimeScales[layer].Push(before);
    }

    public static void End(TimeScaleLayer layer)
    {
        if (!s_TimeScales.TryGetValue(layer, out var before)) throw new Exception();
        if (before.Count > 0) Set(layer, before.Pop());
    }

    public static void Stop(TimeScaleLayer layer) => Begin(0, layer);

    /// <summary>Both layers run at 1 and nothing is left to put back.</summary>
    public static void Clear()
    {
        foreach (var (layer, before) in s_TimeScales)
        {
            before.Clear();
            Set(layer, 1);
        }
    }

    static float Get(TimeScaleLayer layer) => layer switch
    {
        TimeScaleLayer.Engine => Time.Scale,
        TimeScaleLayer.Unit => App.TimeScale,
        _ => throw new Exception(),
    };

    static void Set(TimeScaleLayer layer, float scale)
    {
        if (layer == TimeScaleLayer.Engine) Time.Scale = scale;
        else App.TimeScale = scale;
    }
}
