namespace Vantor;

public static partial class Util
{
    /// <summary>The next index of a text that is shown letter by letter: a whole tag is passed at once.</summary>
    public static int Jump(string text, char startChar, char endChar, int startIndex)
    {
        var end = text[startIndex] == startChar ? text.IndexOf(endChar, startIndex) : -1;
        return (end < 0 ? startIndex : end) + 1;
    }
}
