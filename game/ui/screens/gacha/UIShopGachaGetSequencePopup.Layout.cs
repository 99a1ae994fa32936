public partial class UIShopGachaGetSequencePopup
{
    /// <summary>
    /// The animator sits on "Sequence", and its clips find "Light" and "Content" by these names.
    /// The three contents start switched off. The badge lies inside "Content" and so grows with it.
    /// The clear image fills the area that OnPanelClick answers to, while the skip button stands
    /// outside the animated part.
    /// </summary>
    protected override SceneObject[] Layout() =>
    [
        Look.Shade(),
        new SceneObject("Sequence", Place.Fill)
        {
            new Image { Tint = Color.Clear },
            new ButtonEx { isAnimation = false, Clicked = OnPanelClick },
            new SequenceEnd(),
            new Animator { Comes("UIShopGachaGetCommon", 0.7f, 1), Comes("UIShopGachaGetRare", 1.6f, 1.3f) }.As(out animatorSequence),
            new SceneObject("Light", Place.Center(560, 560)) { new Image { Sprite = Look.Art("Rays"), Tint = Look.LightText, TakesPointer = false } },
            new SceneObject("Content", Place.Center(460, 420))
            {
                (uiContentStone = new UIShopGachaGetSequenceCurrencyContent()).Layout().SwitchedOff(),
                (uiContentCommon = new UIShopGachaGetSequenceCreatureContent()).Layout().SwitchedOff(),
                (uiContentRare = new UIShopGachaGetSequenceCreatureContent()).Layout().SwitchedOff(),
                Look.Badge().As(out goNew),
            },
        },
        Look.QuietButton(Place.BottomRight(200, 66).Offset(-40, 32), LocalizeKey.Localize_Common_Skip, OnSkipClick).Named("Skip"),
    ];

    /// <summary>
    /// The light grows first, then the content. With 0.7 seconds the light is full at 0.42, and the
    /// content grows from there until 0.7, when the event fires. The empty child name means the
    /// animator's own object, where SequenceEnd waits for the call.
    /// </summary>
    static AnimatorState Comes(string name, float seconds, float light) => new(name, new Clip(name, seconds)
        .Child("Light").Scale((0, 0), (seconds * 0.6f, light), (seconds, light)).Rotation((0, 0), (seconds, 45))
        .Child("Content").Ease(Ease.OutBack).Scale((0, 0), (seconds * 0.6f, 0), (seconds, 1))
        .Child("").Event(seconds, nameof(SequenceEnd.OnSequenceEnd)));

    /// <summary>Passes the end of a clip on.</summary>
    class SequenceEnd : Component
    {
        /// <summary>
        /// Searches upwards, because the popup sits above the object that receives the event.
        /// </summary>
        public void OnSequenceEnd() => InParents<UIShopGachaGetSequencePopup>().OnSequenceEnd();
    }
}
