public class UIPlayerNameSelectPopupParam;

/// <summary>Asks a new player for a name. The story goes on only with one, so nothing else closes it.</summary>
public class UIPlayerNameSelectPopup : BaseUIPopup<UIPlayerNameSelectPopupParam>
{
    public TextInput inputNickname;

    public UIPlayerNameSelectPopup() => SupportsBackKey = false;

    /// <summary>Whoever comes back after having quit has one already.</summary>
    public override void Initialize()
    {
        base.Initialize();
        if (User.Account.HasNickname()) inputNickname.Text = User.Account.Nickname;
        CanvasInput.Selected = inputNickname.SceneObject;
    }

    public void OnSubmitClick()
    {
        if (string.IsNullOrWhiteSpace(inputNickname.Text))
        {
            // The press took the cursor away.
            CanvasInput.Selected = inputNickname.SceneObject;
            return;
        }
        User.Account.Rename(inputNickname.Text.Trim());
        User.Save();
        OnClosePopup();
        EventManager.LogEvent.Send(EventName.FTUE.Prologue.SetNameCompleted);
    }

    /// <summary>The name is the player's own idea.</summary>
    public void OnRandomClick() { }

    protected override SceneObject[] Layout() =>
    [
        new("Panel", Place.Bottom(620, 236).Offset(0, 40).AboutMiddle)
        {
            Look.Panel(),
            Look.Header(LocalizeKey.Localize_Prologue_NameSetting),
            Look.Field(Place.TopStrip(72).Inset(40, 0, 260, 0).Offset(0, -112), inputNickname = new TextInput { MaxLength = UINicknamePopup.LongestName, Submitted = _ => OnSubmitClick() }),
            Look.MainButton(Place.TopRight(200, 72).Offset(-40, -112), LocalizeKey.Localize_Common_Confirm, OnSubmitClick).Named("SetName").PaleUntil(inputNickname),
        },
    ];
}
