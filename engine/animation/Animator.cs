using System.Collections;

namespace Engine;

/// <summary>Leads its object through states, each with a clip, by parameters that the game sets.</summary>
/// <remarks>
/// <code>
/// new Animator
/// {
///     new AnimatorState("Open", open) { StateChange.To("Idle").AtEnd() },
///     new AnimatorState("Idle"),
///     new AnimatorState("Closed", close),
///     StateChange.To("Closed").On("Close"),
/// }
/// </code>
/// Each time it or its object is switched on it starts with the first state; parameters keep their values, unused triggers don't.
/// It writes to its object only while something moves.
/// </remarks>
public sealed class Animator : Component, IAnimated, IEnumerable<AnimatorState>
{
    static readonly Dictionary<string, int> ids = [];

    readonly List<AnimatorLayer> layers = [new()];
    readonly List<AnimatorParameter> parameters = [];
    readonly List<Clip> clips = [];
    float speed = 1;
    bool isStill;
    int slot = -1;

    /// <summary>The state and progress of the first layer, which most animators are content with.</summary>
    public AnimatorState? State => layers[0].State;
    public float Progress => layers[0].Progress;

    public IReadOnlyList<AnimatorLayer> Layers => layers;
    public IReadOnlyList<Clip> Clips => clips;

    /// <summary>Those that changes of state ask for, and others that were set.</summary>
    public IReadOnlyList<AnimatorParameter> Parameters => parameters;

    /// <summary>Runs on unscaled time.</summary>
    public bool Unscaled { get; set; }

    /// <summary>0 holds the clips; changes of state go on.</summary>
    public float Speed
    {
        get => speed;
        set
        {
            speed = value;
            isStill = false;
        }
    }

    /// <summary>A number that stands for the name of a parameter until the program ends.</summary>
    public static int IdOf(string parameter)
    {
        if (!ids.TryGetValue(parameter, out var id)) ids[parameter] = id = ids.Count + 1;
        return id;
    }

    public void Add(AnimatorState state)
    {
        layers[0].Add(state);
        Take(state);
    }

    /// <summary>A way that can be taken from every state of the first layer.</summary>
    public void Add(StateChange change)
    {
        layers[0].Add(change);
        change.Declare(this);
    }

    public void Add(AnimatorLayer layer)
    {
        layers.Add(layer);
        foreach (var state in layer.States) Take(state);
        foreach (var change in layer.AllChanges) change.Declare(this);
    }

    public Clip? Clip(string name) => clips.Find(clip => clip.Name == name);

    /// <summary>The first behaviour of the type on any state.</summary>
    public T? Behaviour<T>() where T : StateBehaviour =>
        layers.SelectMany(layer => layer.States).SelectMany(state => state.Behaviours).OfType<T>().FirstOrDefault();

    /// <summary>Cuts to a state, whatever the changes say.</summary>
    public void Play(string state)
    {
        isStill = false;
        foreach (var layer in layers)
        {
            if (layer.Find(state) is not { } found) continue;
            layer.Play(this, found);
            return;
        }
        EngineLog.Warning($"{this} has no state \"{state}\" to play.");
    }

    /// <summary>Takes the next change of state that waits for the trigger.</summary>
    public void Fire(string trigger) => Set(trigger, true);
    public void Fire(int trigger) => Set(trigger, true);

    public void Set(string parameter, bool on) => Set(parameter, on ? 1 : 0);
    public void Set(int parameter, bool on) => Set(parameter, on ? 1 : 0);
    public void Set(string parameter, float value) => Change(Declare(parameter), value);
    public void Set(int parameter, float value) => Change(Find(parameter), value);

    public bool Flag(string parameter) => Number(parameter) != 0;
    public float Number(string parameter) => Number(IdOf(parameter));
    public float Number(int parameter) => Find(parameter)?.Value ?? 0;

    internal AnimatorParameter Declare(string name)
    {
        if (Find(IdOf(name)) is { } known) return known;
        var made = new AnimatorParameter(name, IdOf(name));
        parameters.Add(made);
        return made;
    }

    ref int IAnimated.Slot => ref slot;

    void IAnimated.Step()
    {
        var seconds = Unscaled ? Time.UnscaledStep : Time.Step;
        if (isStill || seconds <= 0) return;
        isStill = true;
        var moves = false;
        foreach (var layer in layers) moves |= IsRunning && layer.Step(this, seconds * speed);
        if (moves) isStill = false;
    }

    protected internal override void WhenCreated()
    {
        foreach (var layer in layers) layer.DropLostWays(this);
    }

    protected internal override void WhenEnabled()
    {
        isStill = false;
        Animations.Join(this);
        foreach (var layer in layers) layer.Start(this);
    }

    protected internal override void WhenDisabled()
    {
        Animations.Leave(this);
        foreach (var layer in layers) layer.Forget();
        foreach (var parameter in parameters)
            if (parameter.IsTrigger) parameter.Value = 0;
    }

    void Change(AnimatorParameter? parameter, float value)
    {
        if (parameter is null || parameter.Value == value) return;
        parameter.Value = value;
        isStill = false;
    }

    AnimatorParameter? Find(int id)
    {
        foreach (var parameter in parameters)
            if (parameter.Id == id) return parameter;
        return null;
    }

    void Take(AnimatorState state)
    {
        foreach (var change in state.Changes) change.Declare(this);
        if (state.Clip is not { } clip) return;
        state.Clip = clip.For(this);
        if (!clips.Contains(state.Clip)) clips.Add(state.Clip);
    }

    IEnumerator<AnimatorState> IEnumerable<AnimatorState>.GetEnumerator() => layers[0].States.GetEnumerator();
    IEnumerator IEnumerable.GetEnumerator() => layers[0].States.GetEnumerator();
}
