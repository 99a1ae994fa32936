/*
 * Keeps a bounded history of health changes in static state that all callers share. BeginSample
 * opens a sample for a source, AddSample attaches details and EndSample sets the final health, in
 * that order. The same object sits in the queue and among the open samples, so an entry can be
 * listed before it is finished.
 */
namespace Devtools;

/// <summary>Remembers what lowered and raised the health of creatures, blow by blow.</summary>
public static class DamageProfiler
{
    public sealed record Data(float damage, string label);

    public sealed class SampleData(string identifier, float hp, Creature source, Creature target)
    {
        public readonly long m_Frame = Time.Frame;
        public readonly string m_Identifier = identifier;
        public readonly float m_SrcHp = hp;
        public readonly Creature m_Source = source, m_Target = target;
        public readonly List<Data> m_Datas = [];
        /// <summary>
        /// Stays 0 until EndSample, so Delta means something only afterwards.
        /// </summary>
        public float m_DstHp;

        public float Delta => m_DstHp - m_SrcHp;
    }

    static readonly Queue<SampleData> s_SampleDatas = [];
    /// <summary>
    /// One open sample per source, at most.
    /// </summary>
    static readonly Dictionary<Creature, SampleData> s_ProgressSamples = [];

    /// <summary>How many are kept.</summary>
    public static int Length { get; set; } = 1024;

    /// <summary>The oldest first.</summary>
    public static IReadOnlyCollection<SampleData> SampleDatas => s_SampleDatas;

    /// <summary>Until its end, all that the source does belongs to it.</summary>
    public static void BeginSample(string identifier, float hp, Creature source, Creature target)
    {
        var sample = s_ProgressSamples[source] = new SampleData(identifier, hp, source, target);
        // Makes room before adding, so the count doesn't grow past Length.
        if (s_SampleDatas.Count >= Length) s_SampleDatas.Dequeue();
        s_SampleDatas.Enqueue(sample);
    }

    /// <summary>
    /// Throws when the source has no open sample.
    /// </summary>
    public static void AddSample(Creature source, float damage, string label) => s_ProgressSamples[source].m_Datas.Add(new Data(damage, label));

    public static void EndSample(Creature source, float hp)
    {
        if (s_ProgressSamples.Remove(source, out var sample)) sample.m_DstHp = hp;
        else EngineLog.Warning("BeginSample과 EndSample이 번갈아서 호출되지 않았음.");
    }

    /// <summary>
    /// Open samples stay open and can still be ended, but are no longer listed.
    /// </summary>
    public static void Clear() => s_SampleDatas.Clear();
}
