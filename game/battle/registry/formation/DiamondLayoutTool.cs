/// <summary>Lays out nine markers as a square that stands on its corner, for whoever builds a map.</summary>
public class DiamondLayoutTool : Component
{
    const int Side = 3;

    public float baseSpacing = 1;
    public bool reverseOrder;
    public float horizontalMultiplier = 1;
    public float verticalMultiplier = 1;

    /// <summary>Any other number of children stays where it is.</summary>
    public void Arrange()
    {
        var markers = SceneObject.Children;
        if (markers.Count != Side * Side) return;
        for (var i = 0; i < markers.Count; i++) markers[i].Transform.LocalPosition = PlaceOf(reverseOrder ? markers.Count - 1 - i : i);
    }

    Vector3 PlaceOf(int entry)
    {
        var (row, column) = (entry / Side, entry % Side);
        return new Vector3((column - row) * horizontalMultiplier, (Side - 1 - row - column) * verticalMultiplier, 0) * (baseSpacing / 2);
    }
}
