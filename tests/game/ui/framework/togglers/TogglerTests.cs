/*
 * Covers the togglers, which pass one on/off state to a group of objects and to further togglers
 * below them. Row makes bare scene objects, and Seen writes their active flags as digits, so "011"
 * means that the first is hidden. The tests set a state and compare these digits, or look at the
 * buttons and images that were changed.
 */
using UI;

namespace Tests;

public class TogglerTests : WorldTests
{
    static List<SceneObject> Row(int count) => [.. Enumerable.Range(0, count).Select(i => SceneObject.Create("Member " + i))];

    static string Seen(IEnumerable<SceneObject> row) => string.Concat(row.Select(member => member.Active ? '1' : '0'));

    /// <summary>The first member and the first child are the exclusive ones; both follow their own rule.</summary>
    [Theory]
    [InlineData(true, false, false, "111", "111")]
    [InlineData(true, false, true, "100", "100")]
    [InlineData(false, false, true, "011", "011")]
    [InlineData(true, true, false, "000", "111")]
    [InlineData(true, true, true, "011", "100")]
    public void GroupsAndChildrenFollow(bool state, bool inverse, bool exclusive, string members, string children)
    {
        var group = Row(3);
        var below = Row(3);
        // Setting an unchanged state draws nothing, so the children start with the opposite and
        // are drawn once beforehand. Those that should end at the opposite then already show it.
        var child = below.Select(member => (Toggler)new ActiveToggler { _group = { member }, _toggle = !state }).ToList();
        // Both lists end with a null, which has to be skipped.
        var toggler = new ActiveToggler
        {
            _toggle = !state,
            _inverseSelf = inverse,
            _group = [.. group, null],
            _exclusive = exclusive ? group[0] : null,
            _child = [.. child, null],
            _exclusiveChild = exclusive ? child[0] : null,
        };
        // They show the opposite until they are told.
        foreach (var follower in child) follower.Apply();
        // With all three flags true, inverse makes the group's own state false: the exclusive
        // member gets 0 and the others the opposite, "011". The children follow the state before
        // the inversion, hence "100".
        toggler.SetToggle(state);
        Assert.Equal(members, Seen(group));
        Assert.Equal(children, Seen(below));
    }

    [Fact]
    public void AnUnchangedStateDrawsNothing()
    {
        var group = Row(1);
        var toggler = new ActiveToggler { _toggle = true, _group = group };
        // Hidden behind the toggler's back, so that a redraw would be noticed.
        group[0].Active = false;
        toggler.SetToggle(true);
        Assert.False(group[0].Active);
        toggler.Toggle();
        toggler.Toggle();
        Assert.True(group[0].Active);
    }

    [Theory]
    [InlineData(0, "000")]
    [InlineData(2, "110")]
    [InlineData(9, "111")]
    public void TheFirstOfARowAreShown(int count, string expected)
    {
        var row = Row(3);
        new UntilGroupToggler { _group = row }.SetToggleUntilCount(count);
        Assert.Equal(expected, Seen(row));
    }

    [Fact]
    public void TogglersBelowAreFoundWithoutTheirParent()
    {
        var hidden = new ActiveToggler();
        var toggler = new Toggler();
        SceneObject.Create("Panel", toggler).Add(new SceneObject("Part") { Active = false });
        // The toggler sits below an inactive object and must be found all the same, while the
        // searching toggler leaves itself out.
        toggler.SceneObject.Children[0].Add(hidden);
        toggler.AddTogglersInChildren();
        Assert.Equal([hidden], toggler.child);
    }

    [Fact]
    public void WhatIsNotToBeHadIsGrey()
    {
        var button = new Button();
        var image = new Image();
        var toggler = new GrayToggler { _toggle = true, buttons = [button], images = [image, null] };
        toggler.SetToggle(false);
        Assert.False(button.Interactable);
        Assert.Equal(1, image.Material.Gray);
        toggler.Enabled = false;
        // A disabled toggler leaves the button as it was.
        toggler.SetToggle(true);
        Assert.False(button.Interactable);
    }
}
