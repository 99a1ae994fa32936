/*
 * Makes its own sounds from sine waves and plays them to bouncing balls. Open computes a looping
 * chord and one note for each ball, then adds a pad and a ball per note. Each ball runs on its own
 * clock in Bounces and plays its note through one shared source whenever a bounce is complete.
 * Picture and sound stay together because the same value, way, decides both the height and the
 * moment of the note.
 */
namespace Gallery;

public class SoundPage : GalleryPage
{
    /// <summary>
    /// Semitones above the base pitch, one for each ball. colors must have at least as many
    /// entries, as both are read with the same index.
    /// </summary>
    static readonly int[] steps = [0, 3, 5, 7, 10, 12, 15];
    static readonly string[] colors = ["#ff6b6b", "#ff9f5a", "#ffd166", "#7bd88f", "#4ecdc4", "#6ea8ff", "#b08cff"];

    public override string Hint => "Each ball plays its note when it lands, over a soft chord that repeats.";

    public override void Open(SceneObject stage, SceneObject canvas)
    {
        var sounds = new SoundSource { Volume = 0.5f };
        stage.Add(new SceneObject("Sounds") { sounds });
        var music = new SoundSource { Clip = SoundClip.FromSamples("chord", Rate, Chord()), Loops = true, Volume = 0.3f };
        stage.Add(new SceneObject("Music") { music });
        music.Play();

        for (var i = 0; i < steps.Length; i++)
        {
            var x = (i - 3) * 1.6f;
            var color = Color.Hex(colors[i]);
            stage.Add(Shape("Pad", new Vector2(x, -2.2f), new Vector2(1.2f, 0.3f), color));
            var ball = Shape("Ball", new Vector2(x, 0), new Vector2(0.8f, 0.8f), color);
            // Bounces last from 1.2 to 1.8 seconds, longer for higher notes, so the balls drift
            // apart and the tune keeps changing.
            ball.Add(new Bounces { Sounds = sounds, Note = SoundClip.FromSamples("note " + i, Rate, Note(steps[i])), Seconds = 1.2f + i * 0.1f });
            stage.Add(ball);
        }
    }

    static SceneObject Shape(string name, Vector2 at, Vector2 size, Color color)
    {
        var made = new SceneObject(name) { new ShapeRenderer { Size = size, Fill = color, Outline = Color.Hex("#3a2f4b"), OutlineWidth = 0.07f } };
        made.Transform.LocalPosition = at.WithZ();
        return made;
    }

    const int Rate = 22050;

    /// <summary>
    /// Twelve steps double the frequency: step 12 gives about 523 Hz, step -12 about 131 Hz.
    /// </summary>
    static float Pitch(int step) => 261.63f * MathF.Pow(2, step / 12f);

    /// <summary>Like a small bell: a clear tone and its octave, fading.</summary>
    static float[] Note(int step)
    {
        var samples = new float[Rate];
        for (var i = 0; i < samples.Length; i++)
        {
            var t = (float)i / Rate;
            var angle = t * Pitch(step) * MathF.Tau;
            // The rise over the first 5 milliseconds avoids a click at the start, and the decay
            // leaves under one percent after the full second. Tone and octave reach at most 1.3,
            // halved to 0.65, so the samples stay within -1 to 1.
            samples[i] = (MathF.Sin(angle) + 0.3f * MathF.Sin(angle * 2)) * MathF.Exp(-t * 5) * MathF.Min(1, t * 200) * 0.5f;
        }
        return samples;
    }

    /// <summary>Two chords that swell and fade, four seconds each.</summary>
    static float[] Chord()
    {
        var samples = new float[Rate * 8];
        for (var i = 0; i < samples.Length; i++)
        {
            var t = (float)i / Rate;
            ReadOnlySpan<int> chord = t < 4 ? [-12, -5, 0, 3] : [-16, -9, -4, 3];
            // The swell is zero at the start and end of each four seconds, which hides both the
            // change of chord and the seam of the loop. Four voices at 0.2 add up to 0.8 at most.
            foreach (var step in chord) samples[i] += MathF.Sin(t * Pitch(step) * MathF.Tau) * MathF.Sin(t % 4 / 4 * MathF.PI) * 0.2f;
        }
        return samples;
    }

    class Bounces : Component
    {
        public SoundSource Sounds;
        public SoundClip Note;
        public float Seconds;
        /// <summary>
        /// How far the present bounce has come, from 0 at one landing to 1 at the next.
        /// </summary>
        float way;

        protected override void EachFrame()
        {
            way += Time.Step / Seconds;
            if (way >= 1)
            {
                // Takes off one instead of setting zero, so the overshoot counts towards the next
                // bounce and the rhythm does not lag.
                way -= 1;
                Sounds.PlayOver(Note);
            }
            // A parabola that is 0 at both landings and 1 halfway, like a thrown ball.
            var height = 4 * way * (1 - way);
            // Only the lowest 0.15 of the height squashes the ball, up to 0.3 at the landing: 1.3
            // wide and 0.7 high. The position sinks a little with it, so the flattened ball still
            // rests on its pad.
            var squash = MathF.Max(0, 0.15f - height) * 2;
            Transform.LocalPosition = new Vector3(Transform.LocalPosition.X, -1.65f + height * 3.2f - squash * 0.3f, 0);
            Transform.LocalScale = new Vector3(1 + squash, 1 - squash, 1);
        }
    }
}
