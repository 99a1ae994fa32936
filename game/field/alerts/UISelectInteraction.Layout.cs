public partial class UISelectInteraction
{
    public SceneObject Layout()
    {
        // The order has to match the numbers of InteractState, because Show uses the state as an
        // index: Battle is 2, the third entry. The empty object at 0 lets None be switched on like
        // the others.
        goStates =
        [
            new SceneObject("None", Place.Fill).SwitchedOff(),
            Button("Engage_Talk", LocalizeKey.Localize_Common_Talk, OnTalkClick),
            Button("Engage_Battle", LocalizeKey.Localize_Common_Battle, OnBattleClick),
            Button("Engage_Capture", LocalizeKey.Localize_Common_Capture, OnCaptureClick),
        ];
        // The array is filled before this point because the initializer adds its objects as
        // children. Firing Change scales the whole from 0.7 to 1 in 0.2 seconds.
        return new SceneObject(nameof(UISelectInteraction), Place.Bottom(210, 84).Offset(0, 150))
        {
            this,
            new Animator
            {
                new AnimatorState("Still"),
                new AnimatorState("Change", new Clip("Change").Ease(Ease.OutBack).Scale((0, 0.7f), (0.2f, 1))),
                StateChange.To("Change").On("Change"),
            },
            goStates,
        };
    }

    static SceneObject Button(string icon, string text, Action clicked)
    {
        var button = Look.MainButton(Place.Fill, text, clicked);
        button.Add(Look.Icon(Place.Left(44, 44).Offset(12, 4), icon));
        return button.SwitchedOff();
    }
}
