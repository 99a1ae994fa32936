using Newtonsoft.Json;

/// <summary>A value that remembers what it was, and how much came and went.</summary>
public class ValueProperty<T>
{
    [JsonProperty] protected T m_Value;

    public T Aggregate { get; set; }
    public T Spending { get; set; }
    [JsonIgnore] public T PreviousValue { get; set; }
    [JsonIgnore] public virtual T Balance { get; set; }
    [JsonIgnore] public virtual T Delta { get; }

    [JsonIgnore]
    public virtual T Value
    {
        get => m_Value;
        set
        {
            PreviousValue = m_Value;
            m_Value = value;
            OnCompared(Comparer<T>.Default.Compare(PreviousValue, value));
        }
    }

    /// <param name="comparison">The old value compared with the new one: above 0 when it went down.</param>
    public virtual void OnCompared(int comparison) { }
}
