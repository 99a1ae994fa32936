/// <summary>A place that steams once so many steps of its field are done.</summary>
class SteamVent(int steps) : Component
{
    readonly ParticleRenderer steam = EffectParts.Rise("Puff", Color.Hex("#ffffffd0"), 1.7f, 2.4f, width: 1.4f, speed: 0.6f, seconds: 2.8f);

    protected override void WhenCreated() => SceneObject.Add(steam);

    /// <summary>The gallery shows maps as they are in the end.</summary>
    protected override void EachFrame() => steam.Enabled = DataManager.UserData is not { } player || player.UserField.FieldProgress > steps;
}
