/*
 * Checks how scene objects are searched, copied, bound to fields and turned towards a target.
 * Small trees are built by hand, and results are compared by identity, since an equal name could
 * belong to the wrong object.
 */
namespace Tests;

public class SceneObjectExTests : WorldTests
{
    class Screen : Component
    {
        public Image startButton = null;
    }

    [Fact]
    public void ADirectChildIsFoundBeforeADeeperOne()
    {
        // A search going depth first would meet the Goal below A before the direct child.
        var root = new SceneObject("Root") { new SceneObject("A") { new SceneObject("Goal") }, new SceneObject("Goal") };
        Assert.Same(root.Children[1].Transform, root.Transform.FindDeepChild("Goal"));
        Assert.Same(root.Children[0].Children[0].Transform, root.FindChild("A/Goal"));
        Assert.Null(root.FindChild("Goal/A"));
    }

    [Fact]
    public void ACopyLandsBesideItsTemplateOrUnderTheGivenParent()
    {
        var template = Templates.Register("Card", () => new SceneObject { Active = false });
        var shelf = SceneObject.Create("Shelf");
        var first = template.Prototype.MakeInstance(shelf);
        // With null as parent the copy joins its source under the shelf.
        var second = first.MakeInstanceWithActivate(null);
        Assert.Same(shelf, second.Parent);
        Assert.Equal((false, true), (first.Active, second.Active));
    }

    [Fact]
    public void AComponentFindsTheFieldOfItsName()
    {
        var button = new Image();
        _ = new SceneObject("StartButton", Place.Fill) { button };
        var screen = new Screen();
        // The object's name "StartButton" leads to the field startButton.
        screen.BindObjFieldToComponent(button);
        Assert.Same(button, screen.startButton);
    }

    [Fact]
    public void LookingAtATargetTurnsTheObject()
    {
        // The result is the direction's angle less the given one: 90 - 90 = 0. Where both points
        // coincide the direction counts as 0, which leaves -30.
        Assert.Equal(0, Vector3.Zero.GetLookAtDegree(Vector3.UnitY, 90), 0.001f);
        Assert.Equal(180, Vector3.Zero.GetLookAtDegree(new Vector3(-1, 0, 0), 0), 0.001f);
        Assert.Equal(-30, Vector3.One.GetLookAtDegree(Vector3.One, 30));
    }
}
