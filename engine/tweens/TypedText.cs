using System.Text;

namespace Engine;

/// <summary>What flickers in the places of letters that are still to come.</summary>
public enum Scramble { None, Letters, Digits, Custom }

public static class LabelTweens
{
    /// <summary>Types a text letter by letter, tags at once. Killed early, the rest appears.</summary>
    /// <param name="characters">What a custom scramble draws from.</param>
    public static Tween<float> TypeTo(this Label label, string text, float seconds, Scramble scramble = Scramble.None, string characters = "")
    {
        var typed = new TypedText(label, text, scramble switch
        {
            Scramble.Letters => "ABCDEFGHIJKLMNOPQRSTUVWXYZabcdefghijklmnopqrstuvwxyz",
            Scramble.Digits => "0123456789",
            Scramble.Custom => characters,
            _ => "",
        });
        return Tween.Value(0, 1, seconds, typed.Show).Ease(Ease.Linear).On(label).OnKill(() => typed.Show(1));
    }
}

sealed class TypedText(Label label, string text, string scramble)
{
    readonly StringBuilder mixed = new();
    int count = -1;

    public void Show(float part)
    {
        if (count < 0 || part == 0)
        {
            label.Text = text;
            count = label.CharacterCount;
        }
        var typed = (int)(count * part);
        if (scramble.Length > 0) label.Text = part < 1 ? Mix(typed) : text;
        label.VisibleCharacters = part < 1 && scramble.Length == 0 ? typed : int.MaxValue;
    }

    /// <summary>Letters that are not typed yet are drawn by lot; spaces and tags stay.</summary>
    string Mix(int typed)
    {
        mixed.Clear();
        for (var at = 0; at < text.Length; at++)
        {
            var tagEnd = label.Markup && text[at] == '<' ? text.IndexOf('>', at) : -1;
            if (tagEnd > 0)
            {
                mixed.Append(text, at, tagEnd - at + 1);
                at = tagEnd;
                continue;
            }
            var isKnown = typed-- > 0 || char.IsWhiteSpace(text[at]);
            mixed.Append(isKnown ? text[at] : scramble[RandomSource.Looks.Range(0, scramble.Length)]);
        }
        return mixed.ToString();
    }
}
