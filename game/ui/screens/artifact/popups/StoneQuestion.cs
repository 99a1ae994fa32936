/*
 * Builds the parts from which popups about stones put their Layout together. Layout frames the
 * content between a header and a close button, and the other methods make that content: rows of
 * stones, amounts, requirements and buttons. Their out parameters give the popup the widgets that
 * it fills later, for example in Refresh. Nothing is remembered here between calls.
 */
using KOL.Vantor.Table;

/// <summary>How all questions about stones look.</summary>
static class StoneQuestion
{
    /// <summary>
    /// An element 108 high grows to about 124 at this scale and still fits the row of 136.
    /// </summary>
    const float StoneHeight = 136, StoneScale = 1.15f, ButtonHeight = 92;

    /// <summary>Low enough that the player's gold stays in sight.</summary>
    public static SceneObject[] Layout(string title, Action close, params IEnumerable<SceneObject> content)
    {
        // Parts that are null are left out, so a popup can pass an optional one straight on, as
        // Refusal does with its requirement.
        var dialog = Look.Dialog(600, [Look.Header(title), .. content.Where(static part => part is not null), Look.Close(close)], spacing: 20);
        dialog.RectTransform.Place = dialog.RectTransform.Place.Offset(0, -32);
        return [Look.Shade(), dialog];
    }

    /// <summary>Why a stone can't be worn.</summary>
    public static SceneObject[] Refusal(Action close, out UIText title, out UIArtifactElement stone, out UIText reason, SceneObject requirement = null) => Layout(LocalizeKey.Localize_ArtifactEquipment_17, close,
        Look.Title(Place.TopStrip(40)).As(out title),
        Stone(out stone),
        requirement,
        Look.Body(Place.TopStrip(0)).As(out reason),
        Look.Buttons(Look.MainButton(Place.Left(230, 72), LocalizeKey.Localize_Common_Confirm, close)));

    public static SceneObject Stone(out UIArtifactElement stone) => Row(StoneHeight, Look.Element(Place.Center(104, 108), out stone).Scaled(StoneScale));

    /// <summary>What is worn, and what comes in its place.</summary>
    public static SceneObject Swap(out UIArtifactElement before, out UIArtifactElement after) => Row(StoneHeight,
        Look.Element(Place.Center(104, 108).Offset(-110, 0), out before).Scaled(StoneScale),
        UICreatureGrowthNavPanelAscend.Arrow(48),
        Look.Element(Place.Center(104, 108).Offset(110, 0), out after).Scaled(StoneScale));

    /// <summary>All that a creature wears.</summary>
    public static SceneObject Worn(out UISetterCreatureArtifacts stones)
    {
        var row = Row(220, Look.Element(Place.Fill, out stones));
        // Changes the grid that the element brings along to fit this dialog. Five cells of 92 with
        // gaps of 12 take 508 of the 600 in width, and two rows of 96 with 18 between them take
        // 210 of the 220 in height.
        var grid = stones.Get<GridLayout>();
        (grid.CellSize, grid.Spacing, grid.Columns) = (new Vector2(92, 96), new Vector2(12, 18), 5);
        return row;
    }

    /// <summary>Everything about one stone.</summary>
    public static SceneObject Details(out UISetterArtifactDetail stone) => Row(376, Look.Element(Place.Center(440, 370), out stone));

    /// <summary>So much is paid to the player.</summary>
    public static SceneObject Gold(out UIText amount) => new("Gold", Place.TopStrip(46))
    {
        new RowLayout { Spacing = 8, Align = Align.Center, Widths = Sizing.Preferred },
        Look.Icon(Place.Left(42, 42), Table.Currency.GetData(CurrencyKey.Currency_Gold).icon).Wide(42),
        Look.Title(Place.Left(0, 46)).As(out amount),
    };

    /// <summary>A star for ascensions or for ranks beside how many it takes.</summary>
    public static SceneObject Requirement(out SpriteToggler star, out UIText text)
    {
        // One image serves both cases. The toggler swaps its sprite: on shows the star for
        // ascensions, off the one for ranks.
        var icon = Look.Icon(Place.Left(36, 36), "Icon_CreStar02").Wide(36).As(out Image image);
        icon.Add(star = new SpriteToggler { image = image, spriteOn = ResourceManager.GetAscendStarSprite(), spriteOff = ResourceManager.GetRankStarSprite() });
        return new("Requirement", Place.TopStrip(40)) { new RowLayout { Spacing = 8, Align = Align.Center, Widths = Sizing.Preferred }, icon, Look.Title(Place.Left(0, 40)).As(out text) };
    }

    /// <summary>
    /// As high as the buttons with a price, so that they line up in one row. Two of 230 fit side by
    /// side in the dialog.
    /// </summary>
    public static SceneObject Main(string key, Action clicked) => Look.MainButton(Place.Left(230, ButtonHeight), key, clicked);

    public static SceneObject Quiet(string key, Action clicked) => Look.QuietButton(Place.Left(230, ButtonHeight), key, clicked);

    public static SceneObject Cancel(Action clicked) => Quiet(LocalizeKey.Localize_Common_Cancel, clicked);

    /// <summary>What is done, with its price below.</summary>
    public static SceneObject Paid(string key, out UIPrice price, Action clicked, Place? place = null)
    {
        var button = Look.PriceButton(place ?? Place.Left(230, ButtonHeight), out price, clicked);
        // Moves the first child of the price button down to make room for the label above it. This
        // relies on the order in which Look.PriceButton adds its children.
        button.Children[0].RectTransform.Place = Place.Fill.Inset(16, 36, 16, 12);
        button.Add(Look.Number(Place.TopStrip(34).Inset(14, 0).Offset(0, -7), key));
        return button;
    }

    /// <summary>The same for what the player is paid for, however much gold there is.</summary>
    public static SceneObject Earned(string key, out UIPrice price, Action clicked, Place? place = null)
    {
        var button = Paid(key, out price, clicked, place);
        // The sprite is set before the reference is dropped. Without the reference the price can't
        // change the look of the button later, whatever the player could afford.
        price.imageButton.Sprite = Look.Art("ButtonQuiet");
        price.imageButton = null;
        return button;
    }

    /// <summary>They are only looked at.</summary>
    static SceneObject Row(float height, params SceneObject[] stones) => new("Stones", Place.TopStrip(height)) { new CanvasGroup { TakesInput = false }, stones };
}
