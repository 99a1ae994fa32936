using KOL.Vantor.Table;

/// <summary>
/// What a step does besides showing something. A class here is all that a new one needs: steps of the table name it. Its work may
/// wait and use real time; it ends with the step, so whatever it changes belongs in a finally block.
/// </summary>
public abstract class TutoImpl(TableTutorialData row)
{
    static readonly Dictionary<string, Type> actions = typeof(TutoImpl).Assembly.GetTypes().Where(static type => type.IsSubclassOf(typeof(TutoImpl))).ToDictionary(static type => type.Name);

    Routine work;

    public TableTutorialData TableTutorialData { get; } = row;

    /// <summary>How the lesson goes on when the work is done.</summary>
    protected Action Then { get; set; } = static () => TutorialManager.Instance.SetNext();

    public static bool IsKnown(string name) => actions.ContainsKey(name);

    public static TutoImpl Create(TableTutorialData row) => (TutoImpl)Activator.CreateInstance(actions[row.impl], row);

    public virtual void OnEnter() => work = Scheduler.Run(Work(), unscaled: true);

    public virtual void OnExit() => Scheduler.Stop(work);

    public abstract IEnumerator<Wait> OnExecute();

    IEnumerator<Wait> Work()
    {
        // The step has to stand before it can end.
        yield return Wait.Frame;
        yield return Wait.For(OnExecute());
        Then();
    }
}
