/*
 * Shows how two number types are written out, and a purse whose total rolls up to each new amount.
 * Table builds both panels from a list of values and a list of named formatting functions, one row
 * for each format and one column for each value. Purse lays out two labels and leaves them to
 * Fills, whose endless routine adds a find every two seconds and lets a tween call Show with the
 * values in between.
 */
using System.Globalization;
using Vantor;
using Amount = Vantor.BigNum;
using Exact = KOL.Base.BigNum;

namespace Gallery;

public class NumbersPage : GalleryPage
{
    static readonly char[] letters = [.. "abcdefghijklmnopqrstuvwxyz"];

    public override string Hint => "Amounts as the player reads them, exact numbers in every format, and a counter that rolls to each new total.";

    public override void Open(SceneObject stage, SceneObject canvas)
    {
        Amount[] amounts = [new(999.0), new(123456.0), new("4.567e10")];
        canvas.Add(Table("Amounts", Place.Center(600, 330).Offset(-314, 82), amounts,
            ("usual", amount => amount.ToString()),
            ("Stat", amount => amount.ToString(BigFormat.Stat)),
            ("Currency", amount => amount.ToString(BigFormat.Currency)),
            ("CombatPower", amount => amount.ToString(BigFormat.CombatPower)),
            ("a unit lower", amount => amount.ToStringUpperDigit()),
            ("all digits", amount => amount.ToStringFull())));

        // A fixed culture, so that currency signs and separators don't depend on the machine's
        // settings.
        var culture = CultureInfo.GetCultureInfo("en-US");
        Exact[] numbers = [new(0.125), new(-1234.5), new(98765432L)];
        canvas.Add(Table("Exact numbers", Place.Center(600, 330).Offset(314, 82), numbers,
            ("plain", number => number.ToString()),
            ("C", number => number.ToString("C", culture)),
            ("E2", number => number.ToString("E2", culture)),
            ("F1", number => number.ToString("F1", culture)),
            ("P0", number => number.ToString("P0", culture)),
            ("letters", number => number.ToAlphabeticNotationString(3, 2, letters))));
        canvas.Add(Purse(Place.Bottom(560, 150).Offset(0, 36)));
    }

    /// <summary>
    /// Generic, so that both number types can share it; the functions are called once, while the
    /// cells are built.
    /// </summary>
    static SceneObject Table<T>(string title, Place place, T[] values, params (string Name, Func<T, string> Write)[] formats)
    {
        var panel = Plain.Panel(place);
        panel.Add(new ColumnLayout { Padding = new Edges(28, 18, 28, 24), Spacing = 6 });
        panel.Add(Plain.Text(title, Place.TopStrip(34), 24, Align.Left, bold: true));
        foreach (var (name, write) in formats)
        {
            var row = new SceneObject(name, Place.TopStrip(34)) { Plain.Text(name, Place.Left(120, 34), 18, Align.Left) };
            for (var i = 0; i < values.Length; i++) row.Add(Cell(write(values[i]), i));
            panel.Add(row);
        }
        return panel;
    }

    static SceneObject Cell(string text, int column)
    {
        // Three columns end at 116 + 3 * 142 = 542, just inside the 544 that the panel's width of
        // 600 leaves after its padding. A fourth value would not fit.
        const float Names = 116, Width = 142;
        var cell = Plain.Text(text, Place.LeftStrip(Width).Offset(Names + Width * column, 0), 18, Align.Right);
        // Long numbers stay on one line, since a row is only 34 high.
        cell.Get<Label>().Wraps = false;
        return cell;
    }

    static SceneObject Purse(Place place)
    {
        var panel = Plain.Panel(place);
        var total = Plain.Text("", Place.Fill.Inset(30, 16, 250, 22), 52, Align.Left, bold: true);
        var found = Plain.Text("", Place.RightStrip(220).Offset(-30, 2), 26, Align.Right, bold: true);
        found.Get<Label>().Tint = Color.Hex("#d0622f");
        panel.Add(total);
        panel.Add(found);
        panel.Add(new Fills { Total = total.Get<Label>(), Found = found.Get<Label>() });
        return panel;
    }

    /// <summary>Each find is larger than the last, until the purse is emptied.</summary>
    class Fills : Component
    {
        public Label Total, Found;
        /// <summary>
        /// The first is what the label says at the moment, the second is what it rolls towards.
        /// </summary>
        Amount shown = Amount.Zero, total = Amount.Zero;

        protected override void WhenStarted() => StartRoutine(Fill());

        IEnumerator<Wait> Fill()
        {
            while (true)
            {
                // An empty purse gets 250. After that a find is 2 to 12 times the total, so 250
                // grows to between 750 and 3250 in the next step. Above 1e18 the find is the
                // negative total, which brings the purse to zero and starts the round again.
                Amount find = total.IsZero ? 250 : total > new Amount("1e18") ? -total : total * RandomSource.Looks.Range(2f, 12f);
                total += find;
                // Only the emptying step is negative, so the sign is enough to choose the words.
                Found.Text = find.IsNegative ? "all spent" : "+ " + find.ToString(BigFormat.Currency);
                Found.Transform.PunchScale(new Vector3(0.15f, 0.15f, 0), 0.3f);
                // Starts from what is shown and takes 1.2 seconds, which is less than the wait
                // below, so a roll is over before the next begins.
                BigNumTween.To(() => shown, Show, total, 1.2f, "gallery purse");
                yield return Wait.Seconds(2);
            }
        }

        /// <summary>
        /// Keeps the value as well as writing it, because the tween reads it back as its starting
        /// point.
        /// </summary>
        void Show(Amount amount)
        {
            shown = amount;
            Total.Text = amount.ToString(BigFormat.Currency);
        }
    }
}
