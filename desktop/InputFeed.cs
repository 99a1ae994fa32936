/*
 * Moves one pass of window input into Input and reports through the return value whether another
 * pass is wanted. Pass empties the character queue, then lets PassKeys empty the key queue, then
 * sends the wheel, and leaves the pointer to HostSystem.Current, whose answer it returns. The
 * library only tells which keys went down and which are down now, so held remembers between passes
 * which presses still need a release. The table in keys is built once, from Map.
 */
using Raylib_cs;

/// <summary>Hands pointer and keys of the window to the engine.</summary>
static class InputFeed
{
    /// <summary>
    /// ToDictionary throws on a repeated raylib key, so Map may name each one once, the host's
    /// CommandKeys included. Several of them may lead to the same Key.
    /// </summary>
    static readonly Dictionary<KeyboardKey, Key> keys = Map().ToDictionary();
    static readonly List<KeyboardKey> held = [];

    /// <summary>True when there is more, which needs another look at the library.</summary>
    public static bool Pass()
    {
        // First, because a text can come together with the key that ends it.
        while (Raylib.GetCharPressed() is var letter and not 0) Input.Type(char.ConvertFromUtf32(letter));
        PassKeys();
        if (Raylib.GetMouseWheelMove() is var notches && notches != 0) Input.TurnWheel(notches);
        return HostSystem.Current.PassPointer();
    }

    static void PassKeys()
    {
        // A queue: however short, no press is missing in it. Releases come later: Control may be let go together with the key that it was held for.
        while ((KeyboardKey)Raylib.GetKeyPressed() is var key and not KeyboardKey.Null)
        {
            // Keys outside the table are dropped, but the letters they type still arrive as
            // characters.
            if (!keys.TryGetValue(key, out var known)) continue;
            // A held key in the queue again was let go and pressed in between. Two presses of A in
            // one pass become press, release, press, and held keeps A once.
            if (held.Contains(key)) Input.ReleaseKey(known);
            else held.Add(key);
            Input.PressKey(known);
        }
        // Backwards, because RemoveAt moves the later entries down.
        for (var i = held.Count - 1; i >= 0; i--)
        {
            // A repeat is passed as a further press without a release.
            if (Raylib.IsKeyPressedRepeat(held[i])) Input.PressKey(keys[held[i]]);
            if (Raylib.IsKeyDown(held[i])) continue;
            Input.ReleaseKey(keys[held[i]]);
            held.RemoveAt(i);
        }
    }

    static IEnumerable<(KeyboardKey From, Key To)> Map()
    {
        for (var i = 0; i < 26; i++) yield return (KeyboardKey.A + i, Key.A + i);
        for (var i = 0; i < 10; i++) yield return (KeyboardKey.Zero + i, Key.D0 + i);
        for (var i = 0; i < 10; i++) yield return (KeyboardKey.Kp0 + i, Key.D0 + i);
        for (var i = 0; i < 12; i++) yield return (KeyboardKey.F1 + i, Key.F1 + i);
        yield return (KeyboardKey.Escape, Key.Escape);
        yield return (KeyboardKey.Enter, Key.Enter);
        yield return (KeyboardKey.KpEnter, Key.Enter);
        yield return (KeyboardKey.Space, Key.Space);
        yield return (KeyboardKey.Tab, Key.Tab);
        yield return (KeyboardKey.Backspace, Key.Backspace);
        yield return (KeyboardKey.Delete, Key.Delete);
        yield return (KeyboardKey.Insert, Key.Insert);
        yield return (KeyboardKey.Home, Key.Home);
        yield return (KeyboardKey.End, Key.End);
        yield return (KeyboardKey.PageUp, Key.PageUp);
        yield return (KeyboardKey.PageDown, Key.PageDown);
        yield return (KeyboardKey.Left, Key.Left);
        yield return (KeyboardKey.Right, Key.Right);
        yield return (KeyboardKey.Up, Key.Up);
        yield return (KeyboardKey.Down, Key.Down);
        yield return (KeyboardKey.LeftShift, Key.Shift);
        yield return (KeyboardKey.RightShift, Key.Shift);
        // The host decides which keys act as Control.
        foreach (var key in HostSystem.Current.CommandKeys) yield return (key, Key.Control);
        yield return (KeyboardKey.LeftAlt, Key.Alt);
        yield return (KeyboardKey.RightAlt, Key.Alt);
        yield return (KeyboardKey.Minus, Key.Minus);
        yield return (KeyboardKey.KpSubtract, Key.Minus);
        yield return (KeyboardKey.Equal, Key.Plus);
        yield return (KeyboardKey.KpAdd, Key.Plus);
        yield return (KeyboardKey.Comma, Key.Comma);
        yield return (KeyboardKey.Period, Key.Period);
        yield return (KeyboardKey.Slash, Key.Slash);
        yield return (KeyboardKey.Grave, Key.Grave);
    }
}
