namespace Engine;

/// <summary>Leads controls to the look of their state, within a tenth of a second of unscaled time.</summary>
static class ControlLooks
{
    const float Speed = 30;

    static readonly List<Control> answering = [];

    public static void Show(Control control, bool atOnce)
    {
        if (atOnce) Lead(control, 1);
        else if (!control.IsAnswering)
        {
            control.IsAnswering = true;
            answering.Add(control);
        }
    }

    public static void Step()
    {
        var part = 1 - MathF.Exp(-Time.UnscaledStep * Speed);
        for (var i = answering.Count - 1; i >= 0; i--)
        {
            var control = answering[i];
            if (control.Running && !Lead(control, part)) continue;
            control.IsAnswering = false;
            answering.RemoveAt(i);
        }
    }

    public static void Reset() => answering.Clear();

    /// <returns>Whether it is there.</returns>
    static bool Lead(Control control, float part)
    {
        var scale = control.WantedScale;
        if (MathF.Abs(scale - control.ShownScale) > 0.001f && part < 1) scale = control.ShownScale + (scale - control.ShownScale) * part;
        // By a factor, so that it gets along with others who scale the object.
        if (scale != control.ShownScale) control.Transform.LocalScale *= scale / control.ShownScale;
        control.ShownScale = scale;

        var shade = control.WantedShade;
        if (control.Target is not { } target) return scale == control.WantedScale;
        target.Shade = part < 1 && !IsNear(target.Shade, shade) ? Color.Lerp(target.Shade, shade, part) : shade;
        return scale == control.WantedScale && target.Shade == shade;
    }

    static bool IsNear(Color a, Color b) => MathF.Abs(a.R - b.R) < 0.005f && MathF.Abs(a.A - b.A) < 0.005f;
}
