/*
 * Counts particles, or looks at their bounds, after set stretches of time. Each test gives a
 * source a few settings, lets the loop run and compares.
 */
namespace Tests;

public class ParticleTests : WorldTests
{
    [Fact]
    public void RatesAndBurstsKeepTheirTimes()
    {
        var particles = new ParticleRenderer { Rate = 10, Bursts = { new(0, 5), new(0.5f, 7) }, Duration = 1, Loops = false, Life = 10 };
        SceneObject.Create("Source", particles);
        Loop.RunFrame();
        Assert.Equal(5, particles.Count);
        Loop.Run(0.4f);
        // Ten a second make 4 in 0.4 seconds; the second burst is due only at 0.5.
        Assert.Equal(5 + 4, particles.Count);
        Loop.Run(3);
        // Emission ends after 1 second, with 10 by rate and both bursts. A life of 10 seconds
        // means that none has died yet.
        Assert.Equal(5 + 7 + 10, particles.Count);
        Assert.False(particles.IsEmitting);
    }

    [Fact]
    public void TheyBeginAgainWhenTheirObjectComesBack()
    {
        var particles = new ParticleRenderer { Bursts = { new(0, 5) }, Loops = false, Life = 0.5f };
        var source = SceneObject.Create("Source", particles);
        Loop.Run(1.2f);
        Assert.Equal(0, particles.Count);
        // No frame runs in between, so the switch itself has to restart the burst.
        source.Active = false;
        source.Active = true;
        Loop.RunFrame();
        Assert.Equal(5, particles.Count);
    }

    [Theory]
    [InlineData(true, 0)]
    [InlineData(false, 4)]
    public void ThoseInTheWorldStayBehind(bool inWorld, float expected)
    {
        var particles = new ParticleRenderer { Bursts = { new(0, 1) }, Loops = false, Speed = 0, InWorld = inWorld };
        var source = SceneObject.Create("Source", particles);
        Loop.RunFrame();
        source.Transform.Position = new Vector3(4, 0, 0);
        Loop.RunFrame();
        // With no speed the particle stays at 0 in the world, or moves along with its source to 4.
        Assert.Equal(expected, particles.Bounds.Center.X, 0.001f);
    }
}
