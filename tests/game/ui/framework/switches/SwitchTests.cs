/*
 * Checks the switch, the slider, and the groups in which one of several selectors is chosen. The
 * elements are built by hand with just the parts that they need. Those that move are given frames
 * to reach their place, while the plain selector group is read right after the call.
 */
using Vantor.UI;

namespace Tests;

public class SwitchTests : WorldTests
{
    static UIToggleButton MakeButton()
    {
        // The knob is 40 wide in a switch of 100, so its left edge runs from -50 (off) to 50 - 40
        // = 10 (on).
        var button = new UIToggleButton { ImageBG = new Image(), OffsetHandle = new RectTransform(Place.Left(40, 40)) };
        new SceneObject("Switch", Place.Center(100, 40)) { button.ImageBG, button, new SceneObject("Knob") { button.OffsetHandle } }.Place();
        return button;
    }

    /// <summary>From edge to edge of the switch.</summary>
    static float KnobLeft(UIToggleButton button) => button.OffsetHandle.LocalPosition.X + button.OffsetHandle.Rect.Left;

    [Fact]
    public void ASwitchAsksItsOwnerAndSlides()
    {
        var button = MakeButton();
        var asked = false;
        button.Initialize(false, isOn => asked = isOn);
        Assert.Equal(-50, KnobLeft(button), 3);
        // A touch only asks: the owner hears the wished state, and isOn stays as it was until
        // SetToggle is called.
        button.OnTouch();
        Assert.True(asked);
        Assert.False(button.isOn);

        // The slide must not depend on game time, which stands still here.
        Time.Scale = 0;
        button.SetToggle(true, instant: false);
        Assert.Equal(-50, KnobLeft(button), 3);
        Loop.Run(0.05f);
        // Neither at the start nor at the end, which proves that the knob slides and doesn't jump.
        Assert.InRange(KnobLeft(button), -49, 9);
        Loop.Run(0.2f);
        Assert.Equal(10, KnobLeft(button), 3);
        Assert.Equal(button.On, button.ImageBG.Tint);
    }

    [Theory]
    [InlineData(0.1f, 0, false)]
    [InlineData(0.5f, 0.4f, true)]
    public void ASliderKnowsWhetherItIsOff(float touched, float expected, bool isOn)
    {
        // No slider value, so that the row that expects 0 can't pass without the callback.
        var heard = -1f;
        var slider = new UIToggleSlider { ImageBG = new Image(), Slider = new Slider(), OnSlideCallback = value => heard = value };
        // What is reported lies below the touched point: 0.1 gives 0 and the colour for off, 0.5
        // gives 0.4 and the colour for on.
        slider.OnSlided(touched);
        Loop.Run(0.3f);
        Assert.Equal(expected, heard, 3);
        Assert.Equal(expected, slider.GetValue(), 3);
        Assert.Equal(isOn ? slider.On : slider.Off, slider.ImageBG.Tint);
    }

    [Fact]
    public void OneSelectorIsSelectedOrNone()
    {
        static UISelectorToggle Make() => new() { activeObject = new SceneObject(), inactiveObject = new SceneObject() };
        UISelectorToggle first = Make(), second = Make();
        var group = new UISelectorToggleGroup();
        // Starts as something other than null, so that the null below can only come from the
        // callback.
        IUISelector heard = first;
        // The first is given twice but counted once, so index 1 is the second selector.
        group.AddSelectors([first, second, first]);
        Assert.Equal(2, group.Count);

        group.OnSelect(1);
        Assert.True(second.activeObject.Active && !second.inactiveObject.Active && first.inactiveObject.Active);
        group.onSelect = selected => heard = selected;
        group.OnDeselect();
        Assert.Null(heard);
        Assert.False(second.activeObject.Active);
    }

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void TheSelectedTabIsTheWidest(bool isAnimation)
    {
        var tabs = new UISelectorGroupMenuTab { minAnchorXRate = 0.8f, rtForgroundImage = new SceneObject("Highlight", Place.Fill).RectTransform };
        var bar = new SceneObject("Bar", Place.Center(400, 60)) { tabs, tabs.rtForgroundImage.SceneObject };
        for (var i = 0; i < 4; i++)
        {
            var tab = new UIBaseMenuTab();
            bar.Add(new SceneObject("Tab", Place.Fill) { tab });
            tabs.AddSelector(tab);
        }
        bar.Place();
        // Child 0 is the highlight, so child 2 is the second tab.
        tabs.OnSelect(bar.Children[2].Get<IUISelector>(), isAnimation);
        Loop.Run(0.4f);
        // An even share is 400 / 4 = 100, and minAnchorXRate leaves the others 0.8 of it, 80 each.
        // The selected tab gets the rest, 400 - 3 * 80 = 160, with or without animation.
        Assert.Equal([80, 160, 80, 80], bar.Children.Skip(1).Select(tab => tab.RectTransform.Width), (a, b) => MathF.Abs(a - b) < 0.01f);
        Assert.Equal(bar.Children[2].RectTransform.WorldRect.Left, tabs.rtForgroundImage.WorldRect.Left, 3);
    }
}
