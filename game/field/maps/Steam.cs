/// <summary>Where it grows warm, steam rises.</summary>
static class Steam
{
    const float CloudSeconds = 2;

    static readonly Color white = Color.Hex("#ffffffd0");

    /// <summary>Somebody comes out of it.</summary>
    public static SceneObject Cloud(Vector3 at)
    {
        var cloud = new SceneObject("Steam")
        {
            EffectParts.Spray("Puff", white, 14, 1.5f, 1.2f, gravity: 0, seconds: CloudSeconds),
        };
        cloud.Transform.Position = at + new Vector3(0, 0.6f, 0);
        World.Destroy(cloud, CloudSeconds);
        return cloud;
    }
}

/// <summary>A place that steams once so many steps of its field are done.</summary>
class SteamVent(int steps) : Component
{
    ParticleRenderer steam;

    protected override void WhenCreated() => SceneObject.Add(steam = EffectParts.Rise("Puff", Color.Hex("#ffffffa0"), 1.1f, 2.2f, width: 1.6f, speed: 0.7f, seconds: 2.4f));

    protected override void EachFrame() => steam.Enabled = User.Field.FieldProgress > steps;
}
