/// <summary>The number of an object layer.</summary>
public class TeamLayer(int layer)
{
    public int Layer = layer;

    public static implicit operator int(TeamLayer layer) => layer.Layer;

    public static implicit operator TeamLayer(int layer) => new(layer);
}
