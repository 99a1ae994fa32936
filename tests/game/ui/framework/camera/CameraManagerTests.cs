/*
 * Checks how the camera follows a unit, stands still for battles, and visits a stranger and
 * returns. The constructor sets it to follow the tamer at 0, with the stranger at 20, and all
 * movement is along X, so one number tells where it is. Each test runs the loop for a time and
 * then compares ranges, because the exact place depends on the frames.
 */
namespace Tests;

public class CameraManagerTests : WorldTests
{
    readonly CameraManager camera = new();
    readonly SceneObject tamer = new("Tamer");
    readonly SceneObject stranger = new("Stranger");

    public CameraManagerTests()
    {
        new SceneObject("Rig") { camera, new SceneObject("Camera") { new Camera() } }.Place();
        tamer.Place();
        stranger.Place().Transform.Position = new Vector3(20, 0, 0);
        camera.SetCamera(CameraSettingType.Field, tamer);
    }

    float X => camera.Transform.Position.X;

    /// <summary>However many frames there are: smoothly, without overshooting, and also while the game stands still.</summary>
    [Theory]
    [InlineData(1 / 120f)]
    [InlineData(1 / 20f)]
    public void ItCatchesUpWithWhomItFollows(float step)
    {
        Time.Scale = 0;
        tamer.Transform.Position = new Vector3(10, 0, 0);
        var before = 0f;
        // Half a second is 60 short steps or 10 long ones, and both must end within 0.1 of the
        // target. The lower bound moves along with X, so a step back fails too.
        for (var i = 0; i < 0.5f / step; i++)
        {
            Loop.RunFrame(step);
            Assert.InRange(X, before, 10);
            before = X;
        }
        Assert.InRange(X, 9.9f, 10);
    }

    /// <summary>Also when one begins while the camera looks for somebody.</summary>
    [Fact]
    public void BattlesAreSeenFromWhereTheyAre()
    {
        camera.ProcessSearch(tamer, stranger, trackingTime: 0.33f, waitTime: 1);
        Loop.Run(0.2f);
        // Ends the search that is under way. With nobody to follow, the tamer's move to 10 must
        // leave X at 0.
        camera.SetCamera(null, CameraSetting.PvP, immediate: true);
        tamer.Transform.Position = new Vector3(10, 0, 0);
        Loop.Run(1);
        Assert.Equal(0, X);
        // The size is half the height of the view: 2 * 6.75 * 16 / 9 makes it 24 wide.
        Assert.Equal(24 / (2 * 16 / 9f), camera.MainCamera.Size, 3);
        camera.SetCamera(CameraSettingType.Battle, tamer);
        // The battle setting follows nobody, even when a unit is passed along.
        Assert.Null(camera.TrackUnit);
    }

    [Fact]
    public void AStrangerIsShownAndTheCameraComesBack()
    {
        camera.ProcessSearch(tamer, stranger, trackingTime: 0.33f, waitTime: 1);
        Loop.Run(0.2f);
        // At 0.2 of 0.33 seconds the camera is on its way. At 1.0 it is there and waits until
        // about 1.33, and by 2.5 it has long been back.
        Assert.InRange(X, 5, 15);
        Loop.Run(0.8f);
        Assert.InRange(X, 19.9f, 20);
        Assert.True(camera.IsSearchProcessing);
        Loop.Run(1.5f);
        Assert.False(camera.IsSearchProcessing);
        Assert.InRange(X, -0.1f, 0.1f);
        Assert.Same(tamer, camera.TrackUnit);
    }

    [Fact]
    public void AStrangerWhoGoesIsNoTrap()
    {
        camera.ProcessSearch(tamer, stranger, trackingTime: 0.33f, waitTime: 1);
        Loop.Run(0.2f);
        // The target disappears halfway. The camera still goes to where it stood, waits and
        // returns, instead of stopping or failing on a destroyed object.
        World.DestroyNow(stranger);
        Loop.Run(0.2f);
        Assert.InRange(X, 18, 20);
        Loop.Run(2);
        // The search has handed control back, so the camera follows the tamer again.
        Assert.False(camera.IsManualUpdate);
        Assert.InRange(X, -0.1f, 0.1f);
    }
}
