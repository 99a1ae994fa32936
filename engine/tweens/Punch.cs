namespace Engine;

static class Punch
{
    /// <summary>Swings out and back, each time less; every second swing goes the other way, by the elasticity.</summary>
    public static float At(float t, int vibrations, float elasticity)
    {
        var swings = t * vibrations;
        var swing = MathF.Floor(swings);
        if (swing >= vibrations) return 0;
        var side = swing % 2 == 0 ? 1 : -elasticity;
        return side * (1 - swing / vibrations) * MathF.Sin((swings - swing) * MathF.PI);
    }
}
