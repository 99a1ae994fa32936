/// <summary>How the buttons of the lobby look: a picture on a round ground and what it leads to.</summary>
static class LobbyButton
{
    const float Large = 92, Small = 68, RoomForName = 24, LongestName = 130;

    /// <summary>
    /// The icon name serves twice: as the name of the scene object and as the picture.
    /// </summary>
    public static SceneObject Of(string icon, string name, bool isLarge, Action clicked)
    {
        // The large button takes 114 by 110 (92 + 22, 92 + 24 - 6), the small one 90 by 86.
        var size = isLarge ? Large : Small;
        return new SceneObject(icon, Place.Left(size + 22, size + RoomForName - 6).AboutMiddle)
        {
            new Image { Tint = Color.Clear },
            new ButtonEx { Clicked = clicked },
            new SceneObject("Ground", Place.Top(size, size))
            {
                new Image { Sprite = Look.Art("ButtonQuiet"), TakesPointer = false },
                Look.Icon(Place.Fill.Inset(11, 8, 11, 14), icon),
            },
            Look.Outlined(Place.Bottom(LongestName, RoomForName + 4).Offset(0, -4), name, size: isLarge ? 21 : 19),
        };
    }

    /// <summary>Locked: grey, with a lock and without a badge.</summary>
    public static ActiveToggler Locked(SceneObject button, SceneObject badge = null)
    {
        // Relies on Of adding Ground before any other scene object, so pass a button built there
        // and keep that order.
        var ground = button.Children[0];
        ground.As("Icon", out Image icon);
        var grey = new GrayToggler { images = [icon] };
        // The picture starts out grey, before the toggler is first set.
        icon.Material = grey.matDisabled;
        var cover = Look.Lock(Place.TopRight(34, 38).Offset(8, 8));
        ground.Add(cover);
        if (badge is null) return new ActiveToggler { _inverseSelf = true, _group = [cover], _child = [grey] };
        ground.Add(badge.SwitchedOff());
        // Cover and badge share one group, with the badge as the exclusive one; UIMenu passes true
        // once the content is open.
        return new ActiveToggler { _exclusive = badge, _group = [cover, badge], _child = [grey] };
    }
}
