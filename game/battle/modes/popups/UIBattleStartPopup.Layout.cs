public partial class UIBattleStartPopup
{
    /// <summary>
    /// Both tamer elements are made right in the arguments, so the fields are set before Refresh
    /// fills them. Left, Right and Versus are also the names by which Meet finds its children, so
    /// they have to be changed together.
    /// </summary>
    protected override SceneObject[] Layout() =>
    [
        Look.Shade(),
        new SceneObject("Match", Place.Fill)
        {
            new ClipPlayer { Unscaled = true, Default = Meet() },
            Side("Left", -1, uiLeft = new UITamerInfoElement()),
            Side("Right", 1, uiRight = new UITamerInfoElement()),
            new SceneObject("Versus", Place.Center(300, 240).Offset(0, 50)) { new Image { Sprite = Look.Art("Versus"), KeepsShape = true, TakesPointer = false } },
        },
        Look.MainButton(Place.Bottom(280, 80).Offset(0, 56), LocalizeKey.Localize_Common_Battle, OnBattleStarted),
        new SceneObject("Corner", Place.Center(0, 0).Offset(570, 246)) { Look.Close(OnClosePopup) },
    ];

    /// <param name="side">-1 is the left one.</param>
    static SceneObject Side(string name, int side, UITamerInfoElement tamer)
    {
        var figure = new SceneObject("Tamer", Place.Center(0, 0)) { tamer.Layout() };
        figure.Transform.LocalScale = new Vector3(1.35f, 1.35f, 1);
        // The left side, -1, gives a scale of 1, and the right one is mirrored with -1. Only the
        // skeleton is turned, so the rest of the tamer's layout isn't mirrored with it.
        tamer.skeleton.Transform.LocalScale = new Vector3(-side, 1, 1);
        // It goes on beyond the edge of the widest screen.
        var flag = new SceneObject("Flag", Place.Center(1200, 420).Offset(side * 370, 0)) { new Image { Sprite = Look.Art("VersusSide"), Tint = side < 0 ? Look.Calm : Look.Bad, TakesPointer = false } };
        flag.Transform.LocalScale = new Vector3(-side, 1, 1);
        // This is also where Meet ends, at -340 and 340 with a height of 50; keep them equal. The
        // flag's middle lies 340 + 370 = 710 from the centre, so it reaches from 110 to 1310.
        return new SceneObject(name, Place.Center(0, 0).Offset(side * 340, 50)) { flag, figure };
    }

    /// <summary>Both rush in; where they meet, it rings.</summary>
    static Clip Meet() => new Clip("Meet")
        .Child("Left").Ease(Ease.OutBack).Position((0, -1100, 50), (0.35f, -340, 50))
        .Child("Right").Position((0, 1100, 50), (0.35f, 340, 50))
        .Child("Versus").Scale((0, 0), (0.28f, 0), (0.3f, 2.6f), (0.46f, 0.9f), (0.56f, 1));
}
