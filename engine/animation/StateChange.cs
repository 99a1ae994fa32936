namespace Engine;

/// <summary>A way from one state of an animator to another: <c>StateChange.To("Closed").On("Close").Blend(0.1f)</c>. All its conditions must hold.</summary>
public sealed class StateChange
{
    enum Test : byte { Fired, On, Off, Equal }

    readonly record struct Condition(int Parameter, string Name, Test Test, float Value = 0);

    readonly List<Condition> conditions = [];

    StateChange(string target) => Target = target;

    internal string Target { get; }
    internal float BlendSeconds { get; private set; }
    internal float Part { get; private set; }

    public static StateChange To(string state) => new(state);

    /// <summary>When the trigger has been fired; the change uses it up.</summary>
    public StateChange On(string trigger) => With(trigger, Test.Fired);

    /// <summary>While the flag is set.</summary>
    public StateChange When(string flag) => With(flag, Test.On);
    public StateChange Unless(string flag) => With(flag, Test.Off);

    public StateChange WhenIs(string number, float value) => With(number, Test.Equal, value);

    /// <summary>Once the clip of the state has been played through.</summary>
    public StateChange AtEnd() => After(1);

    /// <summary>Once this part of the clip has been played, from 0 to 1.</summary>
    public StateChange After(float part)
    {
        Part = part;
        return this;
    }

    /// <summary>Takes so long to go over from the pose of the moment; without it the new clip cuts in.</summary>
    public StateChange Blend(float seconds)
    {
        BlendSeconds = seconds;
        return this;
    }

    internal bool NeedsTrigger
    {
        get
        {
            foreach (var condition in conditions)
                if (condition.Test == Test.Fired) return true;
            return false;
        }
    }

    internal void Declare(Animator animator)
    {
        foreach (var condition in conditions) animator.Declare(condition.Name).IsTrigger |= condition.Test == Test.Fired;
    }

    internal bool IsDue(Animator animator, float progress)
    {
        if (progress < Part) return false;
        foreach (var condition in conditions)
            if (!Holds(condition, animator.Number(condition.Parameter))) return false;
        return true;
    }

    internal void UseTriggers(Animator animator)
    {
        foreach (var condition in conditions)
            if (condition.Test == Test.Fired) animator.Set(condition.Parameter, false);
    }

    static bool Holds(in Condition condition, float value) => condition.Test switch
    {
        Test.Off => value == 0,
        Test.Equal => value == condition.Value,
        _ => value != 0,
    };

    StateChange With(string parameter, Test test, float value = 0)
    {
        conditions.Add(new Condition(Animator.IdOf(parameter), parameter, test, value));
        return this;
    }
}
