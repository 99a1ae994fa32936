/*
 * Checks two searches: one for components below a transform, level by level, and one for a base
 * class up the inheritance chain. Marked builds the small trees that the first one walks.
 */
using qo;

namespace Tests;

public class SearchTests
{
    class Mark : Component { }

    static SceneObject Marked(string name, params SceneObject[] children)
    {
        // With two marks on each object, names would appear twice if onlyFirstComponent had no
        // effect.
        var made = new SceneObject(name) { new Mark(), new Mark() };
        made.Add(children);
        return made;
    }

    /// <summary>
    /// Depth 1 stops at the root's children, 2 adds A1 and B1, and 0 sets no limit, so A2 is
    /// reached. The root's own marks are left out, and a switched-off B hides B1 as well.
    /// </summary>
    [Theory]
    [InlineData(1, false, "A C")]
    [InlineData(1, true, "A B C")]
    [InlineData(2, true, "A B C A1 B1")]
    [InlineData(0, false, "A C A1 A2")]
    public void ComponentsAreFoundLevelByLevel(int depth, bool inactive, string expected)
    {
        var root = Marked("Root", Marked("A", Marked("A1", Marked("A2"))), Marked("B", Marked("B1")).SwitchedOff(), Marked("C"));
        var found = SceneObjectUtil.GetComponentsInChildrenDepth<Mark>(root.Transform, inactive, depth, onlyFirstComponent: true);
        Assert.Equal(expected, string.Join(" ", found.Select(mark => mark.SceneObject.Name)));
    }

    /// <summary>
    /// An open generic class is answered with its closed form. A type does not count as its own
    /// base class.
    /// </summary>
    [Theory]
    [InlineData(typeof(KFramework.SecondScene), typeof(KScene<,,>), typeof(KScene<KFramework.Param, KFramework.Before, KFramework.After>))]
    [InlineData(typeof(KFramework.SecondScene), typeof(KScene), typeof(KScene))]
    [InlineData(typeof(KScene), typeof(KScene), null)]
    [InlineData(typeof(KScene), typeof(KUIModalView<>), null)]
    public void ABaseClassIsFoundByItsOpenForm(Type type, Type wanted, Type expected) => Assert.Equal(expected, ClassUtil.GetSupertype(type, wanted));
}
