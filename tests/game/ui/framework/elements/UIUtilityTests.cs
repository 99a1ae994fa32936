/*
 * Checks how records are spread over a fixed row of four elements, at once or one after another,
 * by reading the data of those that are active.
 */
namespace Tests;

public class UIUtilityTests : WorldTests
{
    class Element : UIDataElement<string>;

    readonly Element[] elements = [new(), new(), new(), new()];

    public UIUtilityTests()
    {
        foreach (var element in elements) SceneObject.Create("Element", element);
    }

    string Shown => string.Join(" ", elements.Where(element => element.SceneObject.Active).Select(element => element.Data));

    [Theory]
    [InlineData("a b c d e", "a b c d")]
    [InlineData("a b", "a b")]
    [InlineData(null, "")]
    public void EachRecordHasItsElement(string records, string shown)
    {
        // A fifth record finds no element and is dropped; null records count as none, so all
        // elements are switched off.
        UIUtility.ActivateElements(elements, records?.Split(' '), (i, element, record) => element.Initialize(record));
        Assert.Equal(shown, Shown);
    }

    [Fact]
    public void ElementsAppearOneByOne()
    {
        Scheduler.Run(UIUtility.ActivateElementsAsync(elements, ["a", "b"], (i, element, record) => element.Initialize(record)));
        // Nothing shows at first, then one more after each 0.26 seconds until both records are
        // there.
        foreach (var shown in new[] { "", "a", "a b", "a b", "a b" })
        {
            Assert.Equal(shown, Shown);
            Loop.Run(0.26f);
        }
    }
}
