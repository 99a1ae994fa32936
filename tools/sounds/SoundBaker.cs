/*
 * Renders each score to samples and saves them as a .wav named after its file. Bake works on the
 * files in parallel; for each, Play mixes the notes of all tracks into one array, Repeat adds the
 * echo and Finish settles length and loudness. That order matters, since echoes belong to what
 * rings on and the peak is known only at the end.
 */
using Newtonsoft.Json;

namespace Tools.Sounds;

/// <summary>Plays written sounds into sound files.</summary>
static class SoundBaker
{
    const int Rate = 32000;
    const float EchoAfter = 0.27f, Loudest = 0.9f;

    public static void Bake(string source, string target, List<string> problems)
    {
        Directory.CreateDirectory(target);
        var files = Directory.GetFiles(source, "*.json", SearchOption.AllDirectories);
        // Each file has a slot of its own, so the threads need no lock and the problems come out
        // in the order of the files.
        var wrong = new string?[files.Length];
        Parallel.For(0, files.Length, i =>
        {
            var name = Path.GetFileNameWithoutExtension(files[i]);
            try
            {
                File.WriteAllBytes(Path.Combine(target, name + ".wav"), SoundClip.FromSamples(name, Rate, Play(Score.Read(files[i]))).Data);
            }
            catch (Exception error) when (error is FormatException or JsonException)
            {
                wrong[i] = $"{files[i]}: {error.Message}";
            }
        });
        problems.AddRange(wrong.OfType<string>());
    }

    static float[] Play(Score score)
    {
        // The Select raises this to the longest track as a side effect, so ToList has to run it
        // before the end is worked out.
        var length = 0;
        var parts = score.Tracks.Select(track => (Track: track, Notes: Note.Read(track, out var steps), length = Math.Max(length, steps))).ToList();
        var end = (int)(length / score.Steps * Rate);
        // Four more seconds take in what rings on. 16 steps at 8 a second end at sample 64000 in
        // an array of 192000.
        var samples = new float[end + Rate * 4];
        foreach (var (track, notes, _) in parts)
            foreach (var note in notes) Play(samples, track, note, score.Steps);

        if (score.Echo > 0) Repeat(samples, score.Echo);
        return Finish(samples, end, score.Loops);
    }

    static void Play(float[] samples, Track track, in Note note, float stepsInSecond)
    {
        if (!Voice.All.TryGetValue(track.Voice, out var voice)) throw new FormatException($"there is no voice \"{track.Voice}\"; there are {string.Join(", ", Voice.All.Keys)}.");
        var start = (int)(note.At / stepsInSecond * Rate);
        var length = note.Steps / stepsInSecond;
        var count = Math.Min((int)(voice.Lasts(length) * Rate), samples.Length - start);
        // The turns are summed sample by sample because the pitch may slide; multiplying time by
        // the current frequency would make the wave jump. With a Slide of 12 the factor is 1.41
        // halfway and 2 at the note's end, where it stays while the tone fades.
        var turns = 0.0;
        for (var i = 0; i < count; i++)
        {
            var time = (float)i / Rate;
            samples[start + i] += voice.Wave((float)turns, time) * voice.Loudness(time, length) * track.Volume;
            turns += note.Frequency * MathF.Pow(2, track.Slide * MathF.Min(1, time / length) / 12) / Rate;
        }
    }

    static void Repeat(float[] samples, float echo)
    {
        var shift = (int)(EchoAfter * Rate);
        // Going forward in place picks up echoes already added, so they repeat: an echo of 0.5
        // gives 0.5 after 0.27 seconds and 0.25 after 0.54.
        for (var i = shift; i < samples.Length; i++) samples[i] += samples[i - shift] * echo;
    }

    static float[] Finish(float[] samples, int end, bool loops)
    {
        // A loop keeps its exact length and folds the rest onto its start. Other sounds grow in
        // steps of 20 milliseconds until nothing louder than 0.002 is left behind the end.
        if (loops)
            for (var i = end; i < samples.Length; i++) samples[i % end] += samples[i];
        else
            while (end < samples.Length && samples.AsSpan(end).ContainsAnyExceptInRange(-0.002f, 0.002f)) end = Math.Min(samples.Length, end + Rate / 50);
        var made = samples[..end];
        var peak = made.Max(MathF.Abs);
        // Scales down only, so quiet sounds stay quiet: a peak of 1.8 halves all samples.
        if (peak > Loudest)
            for (var i = 0; i < made.Length; i++) made[i] *= Loudest / peak;
        return made;
    }
}
