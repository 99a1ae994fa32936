/*
 * Puts the building blocks of Look side by side: currency slots at the top right, a dialog above a
 * box of controls at the left, and a list with tabs at the right. Texts are mostly localization
 * keys, and the numbers are made up. Apart from the switch and the tabs, nothing is wired to a
 * result, so the page needs no sample player.
 */
namespace Gallery;

public class LookPage : GalleryPage
{
    public override string Hint => "What all screens are made of.";

    public override void Open(SceneObject stage, SceneObject canvas)
    {
        // The slots and two gaps take 180 + 200 + 170 + 2 * 28 = 606 of 620 units. The last two
        // slots are also given an action, an empty one, to show that variant.
        canvas.Add(new SceneObject("Currencies", Place.TopRight(620, 46).Offset(-24, -16))
        {
            new RowLayout { Spacing = 28, Align = Align.Right },
            Look.CurrencySlot(Place.Left(180, 46), "Currency_Energy", "45 / 60"),
            Look.CurrencySlot(Place.Left(200, 46), "Currency_Gold", "1,284,050", () => { }),
            Look.CurrencySlot(Place.Left(170, 46), "Currency_Gem", "3,120", () => { }),
        });
        canvas.Add(Dialog(Place.Center(560, 316).Offset(-330, 92)));
        canvas.Add(Controls(Place.Center(560, 250).Offset(-330, -218)));
        canvas.Add(List(Place.Center(600, 553).Offset(300, -34)));
    }

    static SceneObject Dialog(Place place) => new("Dialog", place)
    {
        Look.Panel(),
        Look.Header("Localize_Common_Giveup"),
        Look.Title(Place.TopStrip(40).Inset(36, 0).Offset(0, -84), "Localize_Common_QuitBattle_Name"),
        Look.Body(Place.TopStrip(76).Inset(36, 0).Offset(0, -126), "Localize_Common_QuitBattle_Desc"),
        new SceneObject("Buttons", Place.BottomStrip(72).Inset(32, 0).Offset(0, 28))
        {
            new RowLayout { Spacing = 20, Widths = Sizing.Fill },
            Look.QuietButton(Place.Left(200, 72), "Localize_Common_Giveup"),
            Look.MainButton(Place.Left(200, 72), "Localize_Common_Continue"),
        },
        Look.Close(),
    };

    /// <summary>
    /// The switch comes out of the tree as a variable, so the tree has to be built before it can be
    /// initialized.
    /// </summary>
    static SceneObject Controls(Place place)
    {
        var panel = new SceneObject("Controls", place)
        {
            Look.Panel(),
            Look.Number(Place.TopLeft(150, 44).Offset(32, -26), "Localize_Setting_1", Align.Left),
            Look.Switch(Place.TopLeft(96, 44).Offset(180, -26)).As(out UIToggleButton toggle),
            Look.Slider(Place.TopRight(220, 36).Offset(-32, -30), new Slider { Value = 0.6f }),
            Look.Field(Place.TopLeft(244, 52).Offset(32, -84), new TextInput { Placeholder = "이름 / name" }),
            Look.Choice(Place.TopRight(220, 52).Offset(-32, -84), new Dropdown { Options = ["English", "한국어"] }),
            Look.IconButton(Place.BottomLeft(64, 64).Offset(32, 28), "Star"),
            new SceneObject("Toast", Place.BottomRight(408, 66).Offset(-32, 28)) { Look.Toast(), Look.Body(Place.Fill.Inset(20, 4, 20, 6), "Localize_Common_RewardToMail", color: Look.LightText) },
        };
        // Starts switched on. The callback hands the new state back to the switch, with instant
        // off, as there is no setting here that would do so.
        toggle.Initialize(true, on => toggle.SetToggle(on, instant: false));
        return panel;
    }

    /// <summary>
    /// One value for each tab, in the order in which List passes them.
    /// </summary>
    enum Topic { Growth, Skill, Runestone }

    class Topics : UINavSwitch<Topic>;

    /// <summary>
    /// The tabs use this same panel, but with an instance each, since a component belongs to one
    /// object.
    /// </summary>
    class Stats : UINavPanel
    {
        public override SceneObject Layout() => new("Stats", Place.Fill)
        {
            this,
            Look.Scroll(Place.Fill.Inset(20, 22, 20, 28),
                Row("Img_Icon_RoleType_Attack", "Localize_Stat_Atk", Look.Cell(), 0.6f, "12 / 20"),
                Row("Img_Icon_Tribe_Plant", "Localize_Stat_Hp", Look.ChosenCell(), 1, "20 / 20"),
                Row("Img_Icon_RoleType_Defense", "Localize_Stat_Def", Look.Cell(), 0.1f, "2 / 20"),
                Row("Currency_Energy", "Localize_Stat_Aspd", Look.Cell(), 0.3f, "6 / 20")),
        };
    }

    /// <summary>
    /// Look.Tabs gets the switch and its panels first, and OnInitialize runs once they are joined.
    /// </summary>
    static SceneObject List(Place place)
    {
        var topics = new Topics();
        var view = Look.Tabs(place, topics, ("Localize_Common_Growth", new Stats()), ("Localize_Common_Skill", new Stats()), ("Localize_Common_Runestone", new Stats()));
        topics.OnInitialize(null);
        return view;
    }

    /// <summary>
    /// One line of the list. A part below 1 gives a gauge in the Good colour; at 1, as with "20 /
    /// 20", it turns to Accent and a badge is added, otherwise that entry is null. Part and
    /// progress aren't derived from each other: for "12 / 20" the caller has to pass 0.6 itself.
    /// The gauge stops 186 units before the right edge, 20 short of the price button, which takes
    /// 150 + 16.
    /// </summary>
    static SceneObject Row(string icon, string name, Image look, float part, string progress) => new("Row", Place.TopStrip(98))
    {
        look,
        Look.Icon(Place.Left(64, 64).Offset(16, 2), icon),
        Look.Number(Place.TopStrip(36).Inset(96, 0, 180, 0).Offset(0, -12), name, Align.Left),
        Look.Gauge(Place.BottomStrip(30).Inset(96, 0, 186, 0).Offset(0, 16), part < 1 ? Look.Good : Look.Accent, part, progress),
        Look.PriceButton(Place.Right(150, 66).Offset(-16, 1), "Currency_Gold", "500"),
        part < 1 ? null : Look.Badge(),
    };
}
