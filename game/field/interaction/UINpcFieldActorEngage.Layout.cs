public partial class UINpcFieldActorEngage : IWidget
{
    /// <summary>For the top bar and the button itself.</summary>
    const float RoomAbove = 160;

    public SceneObject Layout()
    {
        // The order must follow the numbers of NpcState, because UpdateState uses the state as an
        // index: Battle is 2 and so the third entry. A new state needs its entry at the same
        // place.
        uiElements =
        [
            Nothing(),
            Element("Lock", "Lock", null, OnLockClick),
            Element("Battle", "Engage_Battle", LocalizeKey.Localize_Common_Battle, OnBattleClick),
            Element("Talk", "Engage_Talk", LocalizeKey.Localize_Common_Talk, OnTalkClick),
            Element("Capture", "Engage_Capture", LocalizeKey.Localize_Common_Capture, OnCaptureClick),
        ];
        // Built after uiElements, since the group takes its children from their scene objects.
        var engage = new SceneObject("Engage", Place.Center(0, 0))
        {
            new Canvas { InWorld = true, SortingLayer = "FloatingObject" },
            this,
            new SceneObject("Group", Place.Center(0, 0)) { uiElements.Select(static element => element.SceneObject) }.As(out goGroup),
        };
        // As large as the widgets of the screen.
        engage.Transform.LocalScale = new Vector3(Table.Define.MODE_STAGE_CAMERA_ORTHO * 2 / Canvas.ReferenceSize.Y);
        return engage;
    }

    static UINpcFieldActorEngageElement Nothing()
    {
        // Even the empty state needs an element with a toggler, because UpdateState and
        // UpdateEngagement go through all entries without a null check.
        var element = new UINpcFieldActorEngageElement();
        // The new object needs no variable, as it can be reached through element.SceneObject.
        _ = new SceneObject("Nothing", Place.Center(0, 0)) { element, new ActiveToggler().As(out element.toggleEngaged) };
        return element;
    }

    /// <summary>
    /// A null text, as for the lock, gives a button with only an icon: 76 wide instead of 170, with
    /// the quiet background, the icon in the middle and no label.
    /// </summary>
    static UINpcFieldActorEngageElement Element(string name, string icon, string text, Action clicked)
    {
        var element = new UINpcFieldActorEngageElement();
        var sign = new SceneObject("Sign", Place.Bottom(56, 56))
        {
            new Image { Sprite = Look.Art("Engage_Pin"), TakesPointer = false },
            Look.Icon(Place.Center(34, 34).Offset(0, 4), icon),
        };
        // Starts switched off while the sign is on, which fits the state before anybody stands
        // there.
        var button = Button(name, icon, text, clicked).SwitchedOff();
        // The toggler holds sign and button as one group, and UpdateEngagement sets it when the
        // player comes or goes. The whole element starts switched off until UpdateState picks it.
        _ = new SceneObject("Button_Engage", Place.Center(0, 0))
        {
            element,
            new Tag(),
            new ActiveToggler { _group = [sign, button], _exclusive = button }.As(out element.toggleEngaged),
            sign,
            button,
        }.SwitchedOff();
        return element;
    }

    /// <summary>Comes up when the tamer does.</summary>
    static SceneObject Button(string name, string icon, string text, Action clicked) => new("Engaged", Place.Bottom(text is null ? 76 : 170, 72).AboutMiddle)
    {
        new ClipPlayer { Unscaled = true, Default = new Clip("Come").Ease(Ease.OutBack).Scale((0, 0.6f), (0.2f, 1)) },
        new SceneObject(name, Place.Fill.AboutMiddle)
        {
            new Image { Sprite = Look.Art(text is null ? "ButtonQuiet" : "ButtonMain") },
            new ButtonEx { Clicked = clicked },
            Look.Icon(text is null ? Place.Center(40, 40).Offset(0, 4) : Place.Left(44, 44).Offset(14, 4), icon),
            text is null ? null : Look.Number(Place.Fill.Inset(62, 4, 16, 12), text),
        },
    };
}
