namespace Tests;

public class LineTests : WorldTests
{
    /// <summary>Area of all triangles, as far as they cover. A band that covers itself at a joint would have more than its outline holds.</summary>
    static float PaintedArea(DrawList picture)
    {
        var sum = 0f;
        for (var i = 0; i < picture.Indices.Length; i += 3)
        {
            var (a, b, c) = (picture.Vertices[picture.Indices[i]], picture.Vertices[picture.Indices[i + 1]], picture.Vertices[picture.Indices[i + 2]]);
            var (right, up) = (b.Position - a.Position, c.Position - a.Position);
            sum += MathF.Abs(right.X * up.Y - right.Y * up.X) / 2 * (a.Tint.A + b.Tint.A + c.Tint.A) / (3 * 255f);
        }
        return sum;
    }

    static DrawList Draw(params ReadOnlySpan<Component> components)
    {
        SceneObject.Create("Camera", new Camera());
        SceneObject.Create("Drawn", components);
        Loop.Step();
        var picture = new DrawList();
        Loop.Draw(picture);
        return picture;
    }

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void ARightAngleIsPaintedOnce(bool round)
    {
        var picture = Draw(new LineRenderer { Points = { new(0, 0, 0), new(2, 0, 0), new(2, 2, 0) }, StartWidth = 0.5f, EndWidth = 0.5f, Round = round });
        // Both arms cover the inner quarter of the corner; the outer one is a square, or a quarter of a disc beside the two ends.
        const float Square = 0.25f * 0.25f;
        var expected = 2 - Square + (round ? Square * MathF.PI * 1.25f : Square);
        Assert.Equal(expected, PaintedArea(picture), 0.03f);
    }

    [Fact]
    public void ASpriteRepeatsAlongTheLine()
    {
        var sprite = new Sprite("dash", new Texture("dash", 4, 4, new byte[64]), new Rect(1, 1, 2, 2), new Vector2(100, 100), default);
        var picture = Draw(new LineRenderer { Points = { new(0, 0, 0), new(1.5f, 0, 0) }, Sprite = sprite, RepeatsPerUnit = 2 });
        Assert.Equal(3 * 6, picture.Indices.Length);
        foreach (var corner in picture.Vertices) Assert.True(corner.Uv.X is 0.25f or 0.75f);
    }

    [Fact]
    public void ATrailFollowsAndVanishes()
    {
        var trail = new TrailRenderer { Lasts = 0.5f };
        var flyer = SceneObject.Create("Flyer", trail);
        for (var i = 1; i <= 60; i++)
        {
            flyer.Transform.Position = new Vector3(i * 0.1f, 0, 0);
            Loop.RunFrame();
        }
        Assert.Equal(3, trail.Bounds.Width - 2 * trail.StartWidth, 0.15f);
        Loop.Run(0.6f);
        Assert.Equal(0, trail.Bounds.Width - 2 * trail.StartWidth, 0.01f);
    }
}
