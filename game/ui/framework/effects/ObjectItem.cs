using Vantor;

/// <summary>A reward that pops out of something, lies there for a moment and then flies to the tamer.</summary>
public partial class ObjectItem : Component
{
    const float SecondsOnGround = 1;

    public SceneObject goName;
    public SpriteRenderer spriteIcon;
    public UIText textName;

    /// <summary>Of each flight, in seconds.</summary>
    public float duration = 1;
    /// <summary>The height of the arc.</summary>
    public float up = 3;
    /// <summary>It lands no farther away than this.</summary>
    public float endDistance = 2;

    Vector3 m_StartPos;
    Vector3 m_EndPos;
    Vector3 m_MidPos;

    public RewardData RewardData { get; private set; }

    /// <param name="path">A template of the item pool.</param>
    /// <param name="count">So many of each reward.</param>
    public static void Create(string path, int count, Vector3 position, IReadOnlyList<RewardData> rewardDatas)
    {
        foreach (var reward in rewardDatas) Create(path, count, position, reward);
    }

    public static void Create(string path, int count, Vector3 position, RewardData rewardData)
    {
        for (var i = 0; i < count; i++) Create(path).SetRewardData(rewardData).SetPosition(position + UtilRandom.GetOnUnitCircle(0, 1)).Build();
    }

    public static ObjectItem Create(string path) => ObjectManager.Item.Spawn<ObjectItem>(path);

    public ObjectItem SetRewardData(RewardData rewardData)
    {
        RewardData = rewardData;
        spriteIcon.Sprite = ResourceManager.GetSprite(rewardData.Icon);
        goName.Active = rewardData.TableItemData.showNameInField;
        if (goName.Active) textName.text = Localize.Get(rewardData.Name);
        return this;
    }

    /// <summary>Where it pops out.</summary>
    public ObjectItem SetPosition(Vector3 position)
    {
        m_StartPos = position;
        m_EndPos = position + UtilRandom.GetOnUnitCircle(0, endDistance);
        m_MidPos = (m_StartPos + m_EndPos) / 2 + new Vector3(0, up, 0);
        Transform.Position = position;
        return this;
    }

    public ObjectItem Build()
    {
        StartRoutine(Fly());
        return this;
    }

    IEnumerator<Wait> Fly()
    {
        Transform.LocalScale = Vector3.One;
        for (var t = 0f; t < duration;)
        {
            t += App.DeltaTime;
            Transform.Position = Util.Bezier(m_StartPos.XY(), m_MidPos.XY(), m_EndPos.XY(), t / duration).WithZ();
            yield return Wait.Frame;
        }
        yield return Wait.Seconds(SecondsOnGround);
        // Nobody is there to take it.
        if (UnitManager.Instance.LocalPlayer is not { } tamer || tamer.IsAllCreatureDead()) yield break;
        for (var t = 0f; t < duration;)
        {
            t += App.DeltaTime;
            Transform.Position = Vector3.Lerp(Transform.Position, tamer.Position, Math.Min(t / duration, 1));
            yield return Wait.Frame;
        }
        ObjectManager.Item.Despawn(this);
    }
}
