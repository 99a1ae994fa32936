/*
 * Reads the command line into an immutable record. Parse goes through the arguments from the
 * front, and each option replaces the record by a copy with one property changed; Value takes the
 * argument that follows, and Count, Shape and LanguageOf check and convert it. Whatever doesn't
 * fit ends in a FormatException, which Launch.Run shows above Usage. InGallery and Records are
 * derived from the other properties and steer the choice of the data folder and between playing
 * and recording.
 */
using System.Globalization;

/// <summary>What the program was asked for on the command line.</summary>
sealed record Options
{
    /// <summary>
    /// Shown by --help and below each refused argument. Nothing ties it to the switch in Parse or
    /// to the default size in Launch.Open, so change them together.
    /// </summary>
    public const string Usage = """
        vantor [options]
          --gallery        open the gallery; Page Up and Page Down step through its pages
          --show PAGE      open this page of the gallery; "all" records every page and takes a folder for --shot
                           and PAGE:THING at one thing: creatures:Fernip, range:Skill_1000211, "battle:Fernip,Cindle Plimp"
          --frames N       stop after so many frames, each counted as 1/60 second
          --shot FILE.png  write the last frame
          --every N        write each Nth frame too, with its number after the file's name
          --press A,B,C    press these buttons with the pointer, each as soon as it can be touched, then stop;
                           with "?" behind its name a button is only waited for, with "+" it is
                           pressed again and again until the next one can be;
                           D*60 holds the key D for 60 frames, Shift+S*5 two keys; =Mira writes Mira;
                           A>B drags A onto B
          --data DIR       keep the player's data in this folder
          --size WxH       size of the window; 1280x720 unless given
          --language LANG  "en" or "ko", for this run alone
          --no-events      don't write what happens into the player's events.log
          --help           show this list
        """;

    /// <summary>In place of a page.</summary>
    public const string AllPages = "all";

    /// <summary>
    /// Stays false when only --show is given; InGallery covers both.
    /// </summary>
    public bool Gallery { get; private init; }
    public string? Page { get; private init; }
    /// <summary>
    /// When null, a recording takes 90 frames, or with Press runs until the pretended player is
    /// done.
    /// </summary>
    public int? Frames { get; private init; }
    /// <summary>
    /// A file for a single page, but a folder when Page is AllPages.
    /// </summary>
    public string? Shot { get; private init; }
    /// <summary>
    /// With 30 and a.png, frame 30 goes to a.0030.png. Null never matches a frame, and without Shot
    /// nothing is written.
    /// </summary>
    public int? Every { get; private init; }
    /// <summary>The names of their objects.</summary>
    public string[]? Press { get; private init; }
    public string? Data { get; private init; }
    /// <summary>
    /// Null also lets the window fit the display, unless there is a Shot.
    /// </summary>
    public (int Width, int Height)? Size { get; private init; }
    public SystemLanguage? Language { get; private init; }
    public bool Events { get; private init; } = true;
    public bool Help { get; private init; }

    /// <summary>What happens there is none of the player's.</summary>
    public bool InGallery => Gallery || Page is not null;

    /// <summary>A run for pictures, without a player.</summary>
    public bool Records => Frames is not null || Press is not null || Page == AllPages || (Page is not null && Shot is not null);

    /// <summary>Throws a FormatException that names the wrong argument.</summary>
    public static Options Parse(ReadOnlySpan<string> arguments)
    {
        var options = new Options();
        while (arguments.Length > 0)
        {
            // For "--frames 60 --help" the name is cut off first, then Value cuts off 60, and the
            // next round starts at --help.
            var name = arguments[0];
            arguments = arguments[1..];
            // An option given twice keeps its later value. Parsing goes on after --help, so a
            // wrong argument behind it still throws.
            options = name switch
            {
                "--gallery" => options with { Gallery = true },
                "--no-events" => options with { Events = false },
                "--help" => options with { Help = true },
                "--show" => options with { Page = Value(name, ref arguments) },
                "--frames" => options with { Frames = Count(name, Value(name, ref arguments)) },
                "--shot" => options with { Shot = Value(name, ref arguments) },
                "--every" => options with { Every = Count(name, Value(name, ref arguments)) },
                "--press" => options with { Press = Value(name, ref arguments).Split(',') },
                "--data" => options with { Data = Value(name, ref arguments) },
                "--size" => options with { Size = Shape(Value(name, ref arguments)) },
                "--language" => options with { Language = LanguageOf(Value(name, ref arguments)) },
                _ => throw new FormatException($"There is no argument {name}."),
            };
        }
        return options;
    }

    static string Value(string name, ref ReadOnlySpan<string> rest)
    {
        // In "--shot --help" the second is no file name: a value can't begin with two dashes.
        if (rest.Length == 0 || rest[0].StartsWith("--")) throw new FormatException($"{name} needs a value.");
        var value = rest[0];
        rest = rest[1..];
        return value;
    }

    /// <summary>
    /// NumberStyles.None takes digits alone, so "-5", "+5" and " 5" are refused, as are "0" and
    /// numbers too large for an int.
    /// </summary>
    static int Count(string name, string text) =>
        int.TryParse(text, NumberStyles.None, CultureInfo.InvariantCulture, out var count) && count > 0
            ? count
            : throw new FormatException($"{name} needs a whole number above 0, not \"{text}\".");

    static SystemLanguage LanguageOf(string text) => text switch
    {
        "en" => SystemLanguage.English,
        "ko" => SystemLanguage.Korean,
        _ => throw new FormatException($"--language is en or ko, not \"{text}\"."),
    };

    /// <summary>
    /// "1280x720" splits into two parts. "1280" and "1x2x3" don't match and throw here; "0x720"
    /// matches, but then Count throws.
    /// </summary>
    static (int, int) Shape(string text) =>
        text.Split('x') is [var width, var height]
            ? (Count("--size", width), Count("--size", height))
            : throw new FormatException($"--size needs a width and a height such as 1280x720, not \"{text}\".");
}
