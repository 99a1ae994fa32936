/*
 * Works out what each slot of a figure shows and in which colours, then applies those colours to
 * vertices. Take must run before Paint, and again for another skin, because it fills the arrays
 * that Paint reads by slot index.
 */
namespace Engine;

/// <summary>What one figure wears and in which colours.</summary>
sealed class SkeletonLook
{
    Color[] lights = [], darks = [];
    Color outline;

    /// <summary>For each slot.</summary>
    public SkeletonAttachment?[] Shown { get; private set; } = [];

    public void Take(SkeletonData data, string? skinName)
    {
        var skin = data.SkinList[0];
        var over = data.FindSkin(skinName) ?? skin;
        if (skinName is not null && over.Name != skinName)
            EngineLog.Warning($"Skeleton {data.Name} has no skin \"{skinName}\". It has: {string.Join(", ", data.SkinList.Select(s => s.Name))}.");

        Shown = new SkeletonAttachment?[data.SlotList.Count];
        lights = new Color[Shown.Length];
        darks = new Color[Shown.Length];
        outline = ColorOf("outline") ?? Color.Black;
        foreach (var slot in data.SlotList)
        {
            // An entry of the chosen skin counts even when it is null, so a skin can empty a slot
            // that the default one fills.
            Shown[slot.Index] = over.Shown.TryGetValue(slot.Name, out var shown) || skin.Shown.TryGetValue(slot.Name, out shown) ? shown : null;
            lights[slot.Index] = ColorOf(slot.Color) ?? Color.White;
            darks[slot.Index] = slot.Color is null ? Color.Black : outline;
        }

        Color? ColorOf(string? name) =>
            name is not null && (over.Colors.TryGetValue(name, out var color) || skin.Colors.TryGetValue(name, out color)) ? color : null;
    }

    /// <summary>The drawing's white and black become the slot's colours first; then the figure's own tints change those.</summary>
    public Vertex Paint(int slot, SkeletonAttachment shown, Vertex brush)
    {
        Color light = shown.Color ?? lights[slot], dark = shown.Color is null ? darks[slot] : outline;
        // White and black would map the brush's colours onto themselves.
        if (light == Color.White && dark == Color.Black) return brush;
        Color tint = brush.Tint, shade = brush.Dark;
        brush.Tint = Mixed(light).WithAlpha(tint.A * light.A);
        brush.Dark = Mixed(dark).WithAlpha(shade.A);
        return brush;

        // Black gives the shade and white the tint; with shade 0.2 and tint 1, a channel of 0.5
        // becomes 0.2 + 0.8 * 0.5 = 0.6.
        Color Mixed(Color c) => new(Between(shade.R, tint.R, c.R), Between(shade.G, tint.G, c.G), Between(shade.B, tint.B, c.B));
    }

    static float Between(float dark, float light, float t) => dark + (light - dark) * t;
}
