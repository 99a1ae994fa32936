using Vantor.Experimentals;

/// <summary>For effects that belong to something on a scene.</summary>
public class EffectObjectSpawner : BaseSpawner<EffectObject>
{
    protected override Pool Pool => ObjectManager.Effect;
}
