using Newtonsoft.Json;

namespace Tools.Sounds;

/// <summary>A sound as it is written down: content/sounds/README.md tells how.</summary>
sealed record Score
{
    /// <summary>In a second.</summary>
    public required float Steps { get; init; }

    /// <summary>What rings on after the end comes back at the start.</summary>
    public bool Loops { get; init; }

    /// <summary>How loud each echo is in relation to what it repeats.</summary>
    public float Echo { get; init; }

    public required Track[] Tracks { get; init; }

    public static Score Read(string file) =>
        JsonConvert.DeserializeObject<Score>(File.ReadAllText(file)) ?? throw new FormatException("there is nothing in it.");
}

/// <summary>What one instrument plays.</summary>
sealed record Track
{
    public required string Voice { get; init; }
    public required string Notes { get; init; }
    public float Volume { get; init; } = 0.5f;

    /// <summary>The step that it begins with.</summary>
    public int Start { get; init; }

    /// <summary>So often the notes are played.</summary>
    public int Repeat { get; init; } = 1;

    /// <summary>By so many semitones the pitch has changed when a note ends.</summary>
    public float Slide { get; init; }
}

/// <param name="At">The step that it begins with.</param>
/// <param name="Steps">How long it is held.</param>
readonly record struct Note(int At, int Steps, float Frequency)
{
    const string Letters = "C D EF G A B";

    /// <summary>The notes of a track in their order, and how many steps all of it takes.</summary>
    public static List<Note> Read(Track track, out int length)
    {
        var notes = new List<Note>();
        var words = track.Notes.Split([' ', '\n', '|'], StringSplitOptions.RemoveEmptyEntries);
        length = track.Start + words.Length * track.Repeat;
        var held = 0;
        for (var at = track.Start; at < length; at++)
        {
            var word = words[(at - track.Start) % words.Length];
            if (word == "-")
            {
                for (var i = notes.Count - held; i < notes.Count; i++) notes[i] = notes[i] with { Steps = notes[i].Steps + 1 };
                continue;
            }
            held = 0;
            if (word == ".") continue;
            foreach (var name in word.Split('+'))
            {
                notes.Add(new Note(at, 1, FrequencyOf(name)));
                held++;
            }
        }
        return notes;
    }

    /// <summary>"A4" is 440 Hz; "F#4" lies a semitone above F4 and "Bb3" one below B3.</summary>
    static float FrequencyOf(string name)
    {
        var step = name.Length > 1 ? Letters.IndexOf(name[0]) : -1;
        var shift = step < 0 ? 0 : name[1] switch { '#' => 1, 'b' => -1, _ => 0 };
        if (step < 0 || !int.TryParse(name.AsSpan(shift == 0 ? 1 : 2), out var octave)) throw new FormatException($"\"{name}\" is no note such as A4, F#4 or Bb3.");
        return 440 * MathF.Pow(2, (step + shift - 9) / 12f + octave - 4);
    }
}
