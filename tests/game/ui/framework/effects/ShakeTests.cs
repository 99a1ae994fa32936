/*
 * Checks that a camera shake fades, ends at rest and can be cut short. The constructor places the
 * camera rig before it initializes the effect manager; the tests read the camera's local position,
 * which is zero at rest.
 */
namespace Tests;

public class ShakeTests : WorldTests
{
    readonly Transform camera;

    public ShakeTests()
    {
        new SceneObject("Rig") { new CameraManager(), new SceneObject("Camera") { new Camera() } }.Place();
        camera = CameraManager.Instance.MainCamera.Transform;
        VisualEffectManager.Instance.Initialize();
    }

    /// <summary>
    /// Runs 60 frames for each second and returns the largest offset on X or Y seen after any of
    /// them.
    /// </summary>
    float Most(float seconds)
    {
        var most = 0f;
        for (var i = 0; i < seconds * 60; i++)
        {
            Loop.RunFrame();
            most = MathF.Max(most, MathF.Max(MathF.Abs(camera.LocalPosition.X), MathF.Abs(camera.LocalPosition.Y)));
        }
        return most;
    }

    /// <summary>Also while the game stands still, and a second shake has its full strength and length.</summary>
    [Fact]
    public void AShakeFadesAndEndsAtRest()
    {
        Time.Scale = 0;
        VisualEffectManager.Instance.PlayShake(0.3f, 1);
        Loop.Run(0.1f);
        // Begins at 0.1 and lasts until 0.5, while the first shake alone would be over at 0.3. The
        // second reading runs from 0.3 to 0.45, so it sees only what the new shake adds.
        VisualEffectManager.Instance.PlayShake(0.4f, 1);
        Assert.InRange(Most(0.2f), 0.1f, 1);
        Assert.InRange(Most(0.15f), 0.01f, 0.5f);
        Loop.Run(0.1f);
        Assert.Equal(Vector3.Zero, camera.LocalPosition);
    }

    [Fact]
    public void AReleaseEndsIt()
    {
        VisualEffectManager.Instance.PlayShake(1, 1);
        Loop.Run(0.1f);
        VisualEffectManager.Instance.Release();
        Assert.Equal(0, Most(0.5f));
    }
}
