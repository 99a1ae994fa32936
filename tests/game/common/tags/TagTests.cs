/*
 * Checks how TagManager finds objects by the name of their tag, and by name and key where a
 * component beside the tag supplies one. Tags register and leave as their objects are switched on,
 * switched off or destroyed. A change of key is noticed when a frame runs, so the tests call
 * Loop.RunFrame before they look.
 */
namespace Tests;

public class TagTests : WorldTests
{
    class Card : Component, IKeyIndexer
    {
        public string Key { get; set; }
    }

    /// <summary>
    /// Builds an object with a tag and the given components. The tag comes first, ahead of the
    /// component that carries the key.
    /// </summary>
    static Tag Place(string name, params ReadOnlySpan<Component> others)
    {
        var tag = new Tag();
        SceneObject.Create(name, [tag, .. others]);
        return tag;
    }

    [Theory]
    [InlineData("Button(Clone)", "Button")]
    [InlineData("Button (2)(Clone)", "Button")]
    [InlineData(" (2)", "")]
    public void MarksOfCopiesDontCount(string name, string cropped) => Assert.Equal(cropped, Tag.GetCropString(name));

    [Fact]
    public void TheLatestOfANameIsFoundUntilAnyOfThemGoes()
    {
        var (first, second) = (Place("Button"), Place("Button (1)"));
        Assert.Same(second, TagManager.Get("Button"));
        first.SceneObject.Active = false;
        // The second button still exists, but the name was cleared when the first one left. It is
        // found again once a tag registers anew.
        Assert.Null(TagManager.Get("Button"));
        first.SceneObject.Active = true;
        Assert.Same(first, TagManager.Get("Button"));
        World.DestroyNow(first.SceneObject);
        Assert.False(TagManager.Contains("Button"));
    }

    [Fact]
    public void ACardIsFoundOnceItHasItsKeyAndFollowsItsData()
    {
        var (a, b) = (new Card(), new Card { Key = "Creature_2" });
        var (tagA, tagB) = (Place("Card", a), Place("Card", b));
        Loop.RunFrame();
        // One card has no key yet and the other is registered with its key, so the bare name finds
        // neither.
        Assert.Null(TagManager.Get("Card"));

        a.Key = "Creature_1";
        Loop.RunFrame();
        Assert.Same(tagA, TagManager.Find("Card", "Creature_1"));

        // The list was scrolled: both have other data, one of them the other's.
        (a.Key, b.Key) = ("Creature_2", "Creature_3");
        // Creature_2 passes from b to a within one frame. When b gives up its old key, the entry
        // that a has just taken must survive.
        Loop.RunFrame();
        Assert.Same(tagA, TagManager.Find("Card", "Creature_2"));
        Assert.Same(tagB, TagManager.Find("Card", "Creature_3"));
        Assert.Null(TagManager.Find("Card", "Creature_1"));

        tagA.Enabled = tagB.Enabled = false;
        // A disabled tag doesn't follow its data, so the new key registers nothing.
        a.Key = "Creature_4";
        Loop.RunFrame();
        Assert.False(TagManager.Contains("Card"));
    }

    [Fact]
    public void ALostTargetIsTheTagsOwnObjectAgain()
    {
        var tag = Place("Door");
        tag.targetObject = SceneObject.Create("Handle");
        Assert.Equal("Handle", tag.TargetObject.Name);
        World.DestroyNow(tag.targetObject);
        Assert.Same(tag.SceneObject, tag.TargetObject);
    }
}
