/// <summary>Steam rises where a field has grown warm.</summary>
static class Steam
{
    const float CloudSeconds = 2;

    static readonly Color white = Color.Hex("#ffffffd0");

    /// <summary>Somebody comes out of it.</summary>
    public static SceneObject Cloud(Vector3 at)
    {
        var cloud = new SceneObject("Steam") { EffectParts.Spray("Puff", white, 14, 1.5f, 1.2f, gravity: 0, seconds: CloudSeconds) };
        cloud.Transform.Position = at + new Vector3(0, 0.6f, 0);
        World.Destroy(cloud, CloudSeconds);
        return cloud;
    }

    public static ParticleRenderer Rising() => EffectParts.Rise("Puff", white, 1.7f, 2.4f, width: 1.4f, speed: 0.6f, seconds: 2.8f);
}

/// <summary>A place that steams once so many steps of its field are done.</summary>
class SteamVent(int steps) : Component
{
    readonly ParticleRenderer steam = Steam.Rising();

    protected override void WhenCreated() => SceneObject.Add(steam);

    /// <summary>The gallery shows maps as they are in the end.</summary>
    protected override void EachFrame() => steam.Enabled = DataManager.UserData is not { } player || player.UserField.FieldProgress > steps;
}
