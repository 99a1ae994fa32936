/// <summary>Marks on a health bar, so that one sees how much it stands for.</summary>
public class UIHealthBarGrid : Component
{
    const string MaterialName = "M_HealthBar_Grid";

    // Up to so much health: what lies between two long marks, and between two short ones.
    static readonly (float Health, float Major, float Minor)[] steps =
    [
        (100, 50, 10), (500, 100, 25), (1000, 250, 50), (2000, 500, 100), (5000, 1000, 250), (10000, 2500, 500),
        (20000, 5000, 1000), (50000, 10000, 2500), (100000, 25000, 5000), (500000, 100000, 25000), (float.PositiveInfinity, 250000, 50000),
    ];

    /// <summary>That of its own object unless set.</summary>
    [MayBeMissing] public Graphic gridOverlayImage;
    public bool showDebugInfo;

    Material gridMaterial;
    float currentMaxHealth;

    public void UpdateGrid(float maxHealth)
    {
        if (Floats.AreClose(maxHealth, currentMaxHealth)) return;
        currentMaxHealth = maxHealth;
        WriteTicks();
    }

    protected override void WhenCreated() => InitializeGrid();

    void InitializeGrid()
    {
        gridOverlayImage ??= Get<Graphic>();
        if (gridOverlayImage == null || ResourceManager.GetMaterial(MaterialName) is not { } shared) return;
        gridOverlayImage.Material = gridMaterial = shared.Copy();
        gridOverlayImage.Tint = Color.White;
        var width = gridOverlayImage.Area.Width * 0.01f;
        gridMaterial.Numbers["_MajorTickWidth"] = 0.04f / width;
        gridMaterial.Numbers["_MinorTickWidth"] = 0.02f / width;
        // Somebody may have told the health before.
        WriteTicks();
    }

    void WriteTicks()
    {
        if (gridMaterial is null || currentMaxHealth <= 0) return;
        var (_, major, minor) = Array.Find(steps, step => currentMaxHealth <= step.Health);
        gridMaterial.Numbers["_MajorTickCount"] = MathF.Floor(currentMaxHealth / major);
        gridMaterial.Numbers["_MinorTicksPerMajor"] = MathF.Round(major / minor);
    }
}
