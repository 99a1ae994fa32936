/// <summary>Draws nothing: a place to touch.</summary>
public class NonGraphic : Graphic
{
    protected override void Draw(DrawList to) { }
}
