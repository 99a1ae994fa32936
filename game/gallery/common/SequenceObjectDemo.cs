/*
 * Binds each button to its flight while enabled; a click starts a routine that sends ten icons
 * from the button to the target, which bounces as each arrives.
 */
namespace Vantor;

/// <summary>Each button lets its own kind of icon fly to the target.</summary>
public class SequenceObjectDemo : Component
{
    const int Icons = 10;
    const float Interval = 0.1f;

    public (Button Button, Template Template, bool IsVolley)[] flights;
    public Transform target;
    public Transform holder;

    Routine spawning;

    protected override void WhenEnabled()
    {
        foreach (var flight in flights) flight.Button.Clicked = () => Fly(flight.Button.Transform.Position, flight.Template, flight.IsVolley);
    }

    protected override void WhenDisabled()
    {
        foreach (var flight in flights) flight.Button.Clicked = null;
    }

    void Fly(Vector3 from, Template template, bool isVolley)
    {
        // Ends only the sending of the earlier click; icons already on their way still arrive.
        StopRoutine(spawning);
        spawning = StartRoutine(Spawn(from, template, isVolley));
    }

    IEnumerator<Wait> Spawn(Vector3 from, Template template, bool isVolley)
    {
        for (var i = 0; i < Icons; i++)
        {
            template.Copy(holder).Get<SequenceObject>().Play(from, target.Position, Arrive);
            // A volley sends one icon per frame, the others are 0.1 seconds apart.
            yield return isVolley ? Wait.Frame : Wait.Seconds(Interval);
        }
    }

    void Arrive(SequenceObject icon)
    {
        // Finishes the last bounce first: arrivals can come faster than its 0.2 seconds, and a new
        // punch should start from the resting scale.
        target.CompleteTweens();
        target.PunchScale(new Vector3(0.3f, 0.3f, 0), 0.2f, vibrations: 5, elasticity: 0.4f);
        World.Destroy(icon.SceneObject);
    }
}
