/*
 * Checks how sorting layers and orders pass down a tree of scene objects to the renderer at its
 * end. The constructor builds Root, Middle and Leaf, with the SpriteRenderer on the leaf, and runs
 * a frame before the values are read. The last test needs just the list of layer names.
 */
namespace Tests;

public class SortingLayerTests : WorldTests
{
    readonly SortingLayerBase root = new() { _sortingOrder = 10, _sortingLayerName = "Effect" }, middle = new() { _sortingOrder = 100 };
    readonly SortingLayerRenderer leaf = new() { _sortingOrder = 5 };
    readonly SpriteRenderer drawn = new();

    public SortingLayerTests()
    {
        LayerNames.Set();
        new SceneObject("Root") { root, new SceneObject("Middle") { middle, new SceneObject("Leaf") { drawn, leaf } } }.Place();
        Loop.RunFrame();
    }

    [Fact]
    public void OrdersAddUpAlongTheTree()
    {
        // 10 + 100 + 5 = 115. Only the root names a layer, and the leaf takes it over.
        Assert.Equal(("Effect", 115), (drawn.SortingLayer, drawn.SortingOrder));
        // Only the leaf's own part changes, 10 + 100 + 3 = 113, and the layer is still the one
        // from the root.
        leaf.SetSortingVal("", 3);
        Assert.Equal(("Effect", 113), (drawn.SortingLayer, drawn.SortingOrder));
        root.SetSortingLayer("Object", includeChild: true);
        Assert.Equal("Object", drawn.SortingLayer);
    }

    /// <summary>
    /// Steps beyond either end stop there: Ground moved by -5 gives Default, and UI_0 stays UI_0.
    /// An unknown name gives Default whatever the offset.
    /// </summary>
    [Theory]
    [InlineData("Default", 1, "Ground")]
    [InlineData("Ground", -5, "Default")]
    [InlineData("Nowhere", 3, "Default")]
    [InlineData("UI_0", 1, "UI_0")]
    public void LayersHaveNeighbours(string layer, int offset, string neighbour) => Assert.Equal(neighbour, SortingLayerBase.GetSortingLayerName(layer, offset));
}
